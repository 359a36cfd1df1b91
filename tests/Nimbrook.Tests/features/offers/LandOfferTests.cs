using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class LandOfferTests
{
    [Fact]
    public void Chests_keep_their_time_over_a_restart_and_leave_when_it_is_over_but_a_gift_waits()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = PlayedStart.Begin(folder);
            PlayedStart.PlayUntilHome(game);
            PlayedStart.SkipLessons(game);
            Assert.True(game.Until(static () => !QmSaveLoad.BlockSave(true)));
            foreach (var land in new[] { FogGroupID.A0, FogGroupID.A, FogGroupID.C }) Board.Instance.OpenLand(land);
            Board.Instance.UncoverAll();
            Assert.Equal("Customized_1", There());      // the newcomers' chest lies farther out
            game.Seconds(5);
            Assert.False(UIManager.HasUI());            // nothing is sold to him yet
        });
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = PlayedStart.Begin(folder);
            PlayedStart.PlayUntilHome(game);
            game.Seconds(5);
            LocalDB.SetFirstLoginTime(TimeC.Cn.Now.AddDays(-3));
            Board.Instance.OpenLand(FogGroupID.E);
            Board.Instance.UncoverAll();
            Put("Element_GiftChestOrb");
            Assert.True(game.Until(static () => Find<ChestAutomaticRegister>() is { BirthLandIndex: (int)FogGroupID.C, IsOffered: true }));
            Assert.Equal("Novice Orb Customized_1", There());

            // A bubble keeps no chest, and takes no time from the one on the land.
            var loot = new LootBundle();
            loot.AddLoot("Element_GiftChest_Customized_1");
            loot.AddLoot("Dreamflower_2");
            var bubble = LootOrb.Create(loot).Result!;
            bubble.SetRootPosition(new(Board.Instance.CenterX, Board.Instance.CenterY));
            game.Seconds(2);
            Assert.Equal(["Dreamflower_2"], bubble.CustomLootBundle.GetAllListPrefabNames());
            Assert.True(Find<ChestAutomaticRegister>()!.IsOffered);
            Assert.True(OfferClaim.Run(static () => { }));
            Assert.Empty(game.Errors);
        });
        Fresh.Start(folder.Path, static folder =>
        {
            Time.Ahead = TimeSpan.FromMinutes(20);
            using var game = PlayedStart.Begin(folder);
            PlayedStart.PlayUntilHome(game);
            foreach (var chest in new LandOffer[] { Find<DeluxeNewbieChest>()!, Find<ChestAutomaticRegister>()! }) UIGlobal.GetPaymentDataByBillingId(chest.BillingID)!["price"] = "6 yuan";
            foreach (var (minutes, left) in new[] { (20, "Novice Orb Customized_1"), (32, "Orb Customized_1"), (24 * 60 - 5, "Orb Customized_1"), (24 * 60 + 2, "Orb") })
            {
                Time.Ahead = TimeSpan.FromMinutes(minutes);
                game.Seconds(2);
                Assert.Equal((minutes, left), (minutes, There()));
            }
            Assert.Empty(game.Errors);
        });

        static string There() => string.Join(' ', new[] { "Element_GiftChest_Novice", "Element_GiftChestOrb", "Element_GiftChest_Customized_1" }.Where(static name => DrawnObject.GetDefObject(name) is { Count: > 0 })
            .Select(static name => name.Replace("Element_GiftChest", "").TrimStart('_')));
    }

    static void Put(string name) => DrawnObject.CreateInFreeCell(name).Forget();
    static T? Find<T>() where T : LandOffer => DrawnObject.GetAllDrawnObjects().Select(static thing => thing.Node.Get<T>()).FirstOrDefault(static offer => offer != null);
}
