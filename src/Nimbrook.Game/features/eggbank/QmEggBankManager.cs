namespace Nimbrook;

/// <summary>Whether the egg bank is open, and whether its price is one for all.</summary>
public sealed record QmEggBankVariant(bool isEnabled, QmEggBankVariant.Pricing pricing)
{
    public readonly record struct Pricing(bool isFlat, int value);
}

/// <summary>Six places for jewelled eggs. Opened ones are bought out together, and six of them bring a surprise.</summary>
public static partial class QmEggBankManager
{
    public const int MaxEggs = 6;
    public const string InitialEgg = "JeweledEggNormal", DecisionEgg = PrefabDB.kPrefabName_DecisionEgg;

    const int FirstDay = 5;                 // before, a camp has enough that is new

    /// <summary>By their names, in the order in which they came.</summary>
    public static readonly List<string> CollectedEggs = [];

    public static event Action? Updated;

    static readonly PackConfig<QmEggBankVariant> settings = new(OvConsts.AB_TEST_KEY__EGG_BANK);

    public static bool IsFeatureActive => settings.Value?.isEnabled == true && LocalDB.GetLoginDayCount() >= FirstDay;

    public static bool IsFull => CollectedEggs.Count >= MaxEggs;
    public static bool CanOpen => CollectedEggs.Count > 0 && !CollectedEggs.Contains(InitialEgg) && !CollectedEggs.Contains(DecisionEgg);
    public static int Cost => settings.Value?.pricing is not { } price ? 0 : price.isFlat ? price.value : price.value * CollectedEggs.Count;

    public static bool AddEgg()
    {
        if (IsFull) return false;

        CollectedEggs.Add(InitialEgg);
        Keep();
        return true;
    }

    /// <summary>Some days there is one under the chest, and it rolls off to the others.</summary>
    public static void LookUnderChest(DrawnObject chest)
    {
        if (!IsFeatureActive) return;

        for (int eggs = EggBankSheets.DrawFromDailyChest(); eggs > 0 && AddEgg(); eggs--) ShowArrival(chest);
    }

    static void ShowArrival(DrawnObject chest)
    {
        if (UIPanel_MainPanel.Current?.Button("CampBtn") is not { } burrow) return;

        AudioPlayer.PlaySound("JeweledEggAppears");
        UICollectEffect.StartPlay(
            InitialEgg, new(GuiManager.GetUIPositionOfWorld(chest.DrawnObjectPosition2D), 0), burrow.WorldPosition,
            static () => TomeTip.Tell(nameof(GameTipTypeID.Tip_EggBank), static () => UIPanel_MainPanel.Press("EggBankBtn")));
    }

    /// <summary>What was unknown until now is this egg.</summary>
    public static void Open(int place, string egg)
    {
        CollectedEggs[place] = egg;
        Keep();
    }

    /// <summary>The price goes, the bank is empty and its eggs lie in a bubble in the camp, all in one step. False while nothing can be stored, or with too few gems.</summary>
    public static bool TryBuy()
    {
        if (!CanOpen || !Currencies.CanAfford(CurrencyID.Premium, Cost)) return false;

        return Trade.Pay(CurrencyID.Premium, Cost, null, static () =>
        {
            var loot = new LootBundle();
            foreach (string egg in CollectedEggs) loot.AddLoot(egg);
            if (IsFull && EggBankSheets.DrawSurprise() is var (thing, count) && thing != "")
                for (int i = 0; i < count; i++) loot.AddLoot(thing);
            CollectedEggs.Clear();
            Keep();
            DrawnObject.PutIntoOrb(loot, Globals.Vec2(CameraManager.ScreenCenterWorldCoords)).Forget();
        });
    }

    static void Keep()
    {
        QmSaveLoad.SaveEggBank(new SaveData_EggBank { eggs = [.. CollectedEggs] });
        Updated?.Invoke();
    }
}
