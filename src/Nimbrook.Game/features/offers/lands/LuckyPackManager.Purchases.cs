using System.Globalization;

namespace Nimbrook;

// What a purchase brings on a lucky day. It is promised when the player begins to pay, and kept also when the order is granted after a new start.
public sealed partial class LuckyPackManager
{
    const string SignSceneName = "Sign_LuckPack";

    /// <summary>Before the shop is asked for money.</summary>
    internal void StartPay(int billingId)
    {
        if (IsOpen) OfferNotes.Put(Promise + billingId, string.Create(CultureInfo.InvariantCulture, $"{PushFlag},{Addition},{TimeC.Cn.Now:yyyyMMdd}"));
        else OfferNotes.Take(Promise + billingId);
    }

    /// <summary>In the same step as the grant.</summary>
    internal void AnyPaySuccess(int billingId)
    {
        if (OfferNotes.Take(Promise + billingId)?.Split(',') is not [var offer, var percent, var date]) return;
        if (!int.TryParse(offer, CultureInfo.InvariantCulture, out int pushFlag) || !int.TryParse(percent, CultureInfo.InvariantCulture, out int addition)) return;

        var day = TimeC.Helper.ParseTime(date, Consts.TimeFormat_Day);
        if (today == null) Init();
        if (today!.LastPayDate.Date >= day) return;         // once a day

        if (pushFlag is > FirstLand and <= HighestLand && !ExLandC.Instance.IsNewPremiumLandBillingID(billingId)) return;
        if (pushFlag == FirstLand && billingId != ExLandC.Instance.GetBillingId(origin: false, ExLandC.LandId.PremiumLand0)) return;
        if (pushFlag > HighestLand && PriceOf(billingId) != pushFlag) return;

        int gems = GetRewardGemAmount(pushFlag, addition);
        if (gems > 0) Rewards.Give([new("gems", gems)], RewardFromType.Billing);
        Keep(today with { LastPayDate = day });
    }

    /// <summary>The gem land was sold, in the same step.</summary>
    internal void AnyPaySuccessWithGem()
    {
        if (today != null) Keep(today with { LastPayDate = TimeC.Cn.Now });
    }

    /// <summary>In whole yuan.</summary>
    static int PriceOf(int billingId) => (int)UIGlobal.YuanFor(billingId);

    /// <summary>Gems come on top of the first purchase at this price.</summary>
    internal bool AddsGemsTo(int yuan) => yuan > HighestLand && PushFlag == yuan;

    /// <summary>Puts a sign on a buy button when its purchase brings gems on top, or takes it off. Each time the button shows a price.</summary>
    public void CreateSign(Node button, int billingId)
    {
        if (PushFlag <= HighestLand || !AddsGemsTo(PriceOf(billingId))) { DestroySign(button); return; }
        if (button.Child(SignSceneName) || PrefabDB.Find(Consts.LuckyPackSign).Alive()?.Create(button) is not { } sign) return;

        sign.Name = SignSceneName;
        sign.Get<LuckyPackSign>()!.Yuan = PriceOf(billingId);
        sign.Position = new(-button.Get<Widget>()!.Size.X / 2, 0, 0);
    }

    /// <summary>The button shows no price any more.</summary>
    public void DestroySign(Node button) => button.Child(SignSceneName).Alive()?.Destroy();
}

/// <summary>On a buy button: there are gems on top. It goes with the offer.</summary>
public sealed class LuckyPackSign : Component
{
    internal int Yuan;

    int lastSecond = -1;

    protected override void OnFrame()
    {
        if (lastSecond == (int)Time.RealNow) return;

        lastSecond = (int)Time.RealNow;
        if (!LuckyPackManager.Instance.AddsGemsTo(Yuan)) Node.Destroy();
    }
}
