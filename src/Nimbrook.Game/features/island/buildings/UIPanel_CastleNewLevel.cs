namespace Nimbrook;

/// <summary>A castle has one more star.</summary>
public sealed class UIPanel_CastleNewLevel : Celebration
{
    sealed class Data(CastleObject castle) : PopupUIBaseData
    {
        public readonly MatchObjectDefinition Castle = castle.Definition!;
        public readonly int Level = castle.CurentLevel;
        public readonly PiecesMakingDefinition? Gives = castle.GetPieceDefinition();
    }

    const float SizeOfNewStar = 1.5f;

    public Label castleName = null!, gives = null!;     // filled by the template
    public List<Node> stars = [], fullStars = [];

    protected override string Sound => "CastleNewLevel";

    public static void Open(CastleObject castle) => UIManager.Instance.Alive()?.OpenUIPanel(Consts.UIPanel_CastleNewLevel, UILayer.Popup, afferentData: new Data(castle));

    public override void InitFromAfferentData(PopupUIBaseData data)
    {
        var news = (Data)data;
        CommonIconItem.InitIconAsync(news.Castle.PrefabName, 0);
        castleName.Text = news.Castle.Name;
        gives.Text = news.Gives is { } row ? CastleRewardsInfo.InWords(row) : "";
        for (int i = 0; i < stars.Count; i++)
        {
            fullStars[i].IsOn = i < news.Level;
            if (i == news.Level - 1) stars[i].Scale = new(SizeOfNewStar, SizeOfNewStar, 1);
        }
        QmAnalyticsHelper.SendPlain("max_build", ($"build_{news.Castle.PrefabName}", news.Level));
    }
}

/// <summary>A castle stands. What it brought is the player's already.</summary>
public sealed class UIPanel_CastleUpgrade : Celebration
{
    sealed class Data(string castle) : PopupUIBaseData
    {
        public readonly string Castle = castle;
    }

    // filled by the template
    public Label castleNameText = null!, coinsRewardCount = null!, gemsRewardCount = null!;
    public Node coins = null!, gems = null!;

    int coinCount, gemCount;

    protected override string Sound => "CastleUpgrade";

    public static void Open(string castle) => UIManager.Instance.Alive()?.TryShowTipActionWithoutUI(
        false, () => UIManager.Instance.OpenUIPanel(Consts.UIPanel_CastleUpgrade, UILayer.Popup, afferentData: new Data(castle)));

    public override void InitFromAfferentData(PopupUIBaseData data)
    {
        string castle = ((Data)data).Castle;
        CommonIconItem.InitIconAsync(castle, 0);
        castleNameText.Text = MatchObjectDefinition.GetDefinition(castle)?.Name ?? "";
        coinCount = Show(coins, coinsRewardCount, nameof(RewardItemSystem.RewardType.Emblems));
        gemCount = Show(gems, gemsRewardCount, nameof(RewardItemSystem.RewardType.Premium));
        QmAnalyticsHelper.SendPlain("max_build", ("id", castle));
        QmAnalyticsHelper.SendPlain("max_build", ($"build_{castle}", 1));

        int Show(Node place, Label number, string kind)
        {
            int sum = DemonIslandManager.Instance.GetCastleUnlockReward(castle)?.groupData.Where(reward => reward.type == kind).Sum(static reward => reward.count) ?? 0;
            place.IsOn = sum > 0;
            number.Text = sum.ToString("n0");
            return sum;
        }
    }

    public override void OnHideBegin()
    {
        base.OnHideBegin();
        if (UIPanel_MainPanel.Current is not { } main) return;

        if (coinCount > 0) UICollectEffect.StartPlay(UICollectEffectType.sell, coinsRewardCount.Node, main.Bar_Coins.Node, coinCount);
        if (gemCount > 0) UICollectEffect.StartPlay(UICollectEffectType.Premium, gemsRewardCount.Node, main.Bar_Premium.Node, gemCount);
    }
}
