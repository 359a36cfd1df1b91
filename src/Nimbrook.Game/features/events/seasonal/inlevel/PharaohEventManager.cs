namespace Nimbrook;

/// <summary>The Sun Dunes: an old tree pays for every phase.</summary>
public sealed class PharaohEventManager() : InLevelEvent(EventLevelID.Pharaoh, "Tip_Pharaoh_Tree")
{
    const string PharaohEventRewardReceives = "PharaohEventRewardReceives";
    const float SecondsToSpring = 1, Nearest = 1, Farthest = 2.5f;

    static readonly Vector2 withoutTree = new(6, 24.5f);

    public static PharaohEventManager Instance { get; } = new();

    PharaohTree? pharaohTree;
    Vector2 pharaohTreePos = withoutTree;

    internal UI_EventBar? Bar;

    protected override Node? Target => pharaohTree.Alive()?.Node;

    static int Received
    {
        get => LocalSaveManager.GetInt(PharaohEventRewardReceives, 0);
        set => LocalSaveManager.SetWithPlace(PharaohEventRewardReceives, value);
    }

    public override void OnEnterLevel()
    {
        var tree = Tools.GetDrawnObjectsByCategoryID(CategoryID.PharaohTree, OwnedOnly: false)?.Find(static tree => tree);
        pharaohTree = tree.Alive()?.Node.Get<PharaohTree>();
        pharaohTreePos = tree.Alive()?.Position2D ?? withoutTree;
        Pay();
    }

    protected override void Reach(int from, int to) => Pay();

    /// <summary>For every phase that is done and not paid yet. Count, goods and land are written together; then the barges spring from the tree.</summary>
    void Pay()
    {
        var ships = new List<GoodsShipData>();
        if (Received >= currentLevel || !OfferClaim.Run(() =>
            {
                for (; Received < currentLevel; Received++) ships.Add(Load(Phases[Received].rewards, Game.CurrentLevelID));
            })) return;

        LookAt(pharaohTreePos);
        foreach (var ship in ships) Spring(ship).Forget();
    }

    static GoodsShipData Load(List<GoodsData> rewards, string level)
    {
        var ship = GoodsShipManager.Instance.CreateShipData(RewardFromType.EventLevelScoreReward, GoodsShipType.World, generateSortOrderIdx: true, isGoldenBall: false);
        ship.CollectToOwnedLevel(
            level,
            [.. rewards
                .Where(static goods => goods.goodsType == GoodsType.Item)
                .SelectMany(static goods => Enumerable.Repeat(new ShipCollectData(goods.goodsName, "", false), goods.goodsCount))]);
        GoodsShipManager.Instance.AddGoodsShipData(ship);
        foreach (var goods in rewards.Where(static goods => goods.goodsType == GoodsType.Premium)) Currencies.Credit(CurrencyID.Premium, goods.goodsCount, false, "PharaohTree");
        return ship;
    }

    async Task Spring(GoodsShipData ship)
    {
        if (await GoodsShipManager.Instance.GenerateWorldShip(ship) is not { } ball) return;

        ball.SetRootPosition(pharaohTreePos);
        await Wait.Seconds(SecondsOfCamera);
        if (!ball) return;

        var place = pharaohTreePos + new Vector2(Aside(), -Globals.Random(Nearest, Farthest));
        _ = Tween.Move(ball.m_root!, new(place, ball.m_root!.WorldPosition.Z), SecondsToSpring, world: true).With(Ease.OutQuad);
        pharaohTree.Alive()?.Shine();

        static float Aside() => Globals.Random(Nearest, Farthest) * (Globals.RandomInt(0, 1) == 0 ? 1 : -1);
    }

    public override void RefreshUI() => Bar.Alive()?.Show();

    public static void ShowIconDetail() =>
        UIManager.Show(ModalGeneric1ButtonDefinition.Presets.Simple1Button(
            LanguageManager.GetText("UI/Main/NaturalEnergy"),
            LanguageManager.GetText("UI/Main/NaturalEnergy_Infor_1"),
            LanguageManager.GetText("Script/Button_Okay")));

    /// <summary>What nobody was there to take goes home.</summary>
    public override void ResetEventRecord()
    {
        for (int i = Received; i < currentLevel; i++) Load(Phases[i].rewards, Consts.LEVEL_HOME);
        LocalSaveManager.SetInt(PharaohEventRewardReceives, 0);
        base.ResetEventRecord();
    }
}

/// <summary>On the tree that pays.</summary>
public sealed class PharaohTree : Component
{
    public Node particle = null!;                           // from the template

    public void Shine()
    {
        particle.IsOn = false;
        particle.IsOn = true;
    }
}

/// <summary>How far it is to the next gift of the tree, beside the land.</summary>
public sealed class UI_EventBar : UI_HudButton
{
    // From the template.
    public Label barLabel = null!;
    public Slider barSlider = null!;

    public override void Refresh(HudButton button)
    {
        PharaohEventManager.Instance.Bar = this;
        Show();
    }

    public void Show() => PharaohEventManager.Instance.Write(barLabel, barSlider);
}

public sealed partial class Component_OnTapBehavior
{
    public bool CustomCall_PharaohCurrencyTapped() => CountFor(PharaohEventManager.Instance);
    public bool CustomCall_PharaohTreeTapped() => false;
}
