using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class FriendCardTests
{
    [Theory]
    [InlineData("", true, true)]
    [InlineData("looked at", true, false)]
    [InlineData("hidden", false, true)]
    [InlineData("blocked", false, false)]
    [InlineData("disabled", false, false)]
    public void Who_is_in_which_list(string friend, bool inList, bool inEditor)
    {
        App.Settings = new MemoryStore();
        var card = new QmUserModel.Friend { ProfileType = friend == "looked at" ? 1 : 0, IsHidden = friend == "hidden", IsBlocked = friend == "blocked", Disabled = friend == "disabled" };
        Assert.Equal((inList, inEditor), (card.ShouldAppear(editMode: false), card.ShouldAppear(editMode: true)));
    }

    [Theory]
    [InlineData(0, "Dreamflower_3")]
    [InlineData(0.5f, "Life_Orb_1_Root")]
    [InlineData(0.99f, "Dragon_Friend_0_Fragment")]
    [InlineData(1, "Dreamflower_3")]
    public void Gifts_are_drawn_by_their_weight(float drawn, string gift) => Assert.Equal(gift, QmGiftManager.GetRandomGift(drawn).rewardId);
}
