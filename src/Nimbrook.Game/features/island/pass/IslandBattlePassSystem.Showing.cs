namespace Nimbrook;

// What the pass shows of itself. It decides nothing.
public sealed partial class IslandBattlePassSystem
{
    /// <summary>The panel still shows the half that is over.</summary>
    internal bool IsShowingEnd;

    static UI_IslandBattlePass_Btn? Button => UIPanel_MainPanel.Current?.Button("IslandBattlePassBtn").Alive()?.Get<UI_IslandBattlePass_Btn>();

    public string Title => LanguageManager.GetText(IslandBattlePassDataGroup!.Key_Title);
    public string Tip => LanguageManager.GetText(IslandBattlePassDataGroup!.Key_Title + "_1");

    /// <summary>What it is about, as in its pictures.</summary>
    (string Name, string Picture) Kind => IslandBattlePassDataGroup?.TargetCategory switch
    {
        CategoryID.obstacle => ("Dig", "drift_pile_1"),
        CategoryID.building => ("Build", "harbour_6"),
        CategoryID.IntegralCategories => ("Chest", "sea_chest_3"),
        _ => ("Merge", "harbour_3"),
    };

    internal string Picture => Kind.Picture;

    /// <param name="pictures">Their names are what it can be about.</param>
    public void ShowKind(Node pictures)
    {
        foreach (var picture in pictures.Children) picture.IsOn = picture.Name == Kind.Name;
    }

    /// <summary>To the pass, or to what is told about it before its next half begins.</summary>
    public void Open()
    {
        CheckReclaim();
        if (UIIsOpen) UIManager.Instance.OpenUIPanel(IsSoon ? Consts.UIPanel_DI_MergeChallenge_Notice : Consts.UIPanel_IslandBattlePass);
    }

    internal void Leave() => IsShowingEnd = false;

    public void OfferVip(string how)
    {
        UIManager.Instance.OpenUIPanel(Consts.UIPanel_BuyIslandBP_Tips, UILayer.MostTop, hideOpenUI: false);
        TellEvent($"{how},1");
    }

    /// <summary>In the step in which billing gives what was paid for.</summary>
    public void BuySucceed()
    {
        isBuyVip = true;
        Endings.NoteBought(BillingId, Consts.IBP_VIPBuy);
        LocalSaveManager.SetInt(Consts.IBP_VIPBuy, 1);
        Changes++;
        TellEvent("purchase_vip,1");
        DelayInvoke.DelayDo(static () =>
        {
            AudioPlayer.PlaySound("SFX_BuyFromShop");
            Once.Call(ref UIPanel_BuyIslandBP_Tips.BuyIslandBPTipsCallBack);
        }, 0);
    }

    void TellEvent(string what) => QmAnalyticsHelper.TrackEvent(
        "demonisland_bp",
        $"theme_id,{config.GroupOf(IslandBattlePassIndex)}{PlusIndex},{what},{QmAnalyticsHelper.premiumUser}{(InnerMetrics.NumPurchasesMade > 0 ? "1" : "0")}");
}
