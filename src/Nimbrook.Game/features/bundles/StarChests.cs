namespace Nimbrook;

/// <summary>
/// Chests that fall into the camp when it has earned enough stars. They open for gems and only for a while; afterwards for nothing, with little
/// in them. They are switched off in switches.json.
/// </summary>
public static class StarChests
{
    sealed record StarChest(string Id, int Stars, int Seconds, IReadOnlyList<RewardItemSystem.RewardID> Contents);

    static readonly List<StarChest> all = [];
    static int starsSeen = -1;

    static bool IsOn => !NimbrookAppConfig.TIMED_BUNDLE_CHESTS_ENABLED && NimbrookAppConfig.PREMIUM_TIMED_BUNDLE_CHESTS_STATE != 0;     // the first setting wants some for money, and there are none

    public static void Load()
    {
        all.Clear();
        foreach (var row in new ExcelTextDatabase().InitByResources(nameof(StarChests)).Rows)
            all.Add(new(row.Cell("Chest ID").String, row.Cell("Stars").Int32, row.Cell("Seconds").Int32, RewardItemSystem.ParseRewardGroup(row.Cell("Contents").String)?.groupData ?? []));
    }

    public static void Look()
    {
        if (Game.InHomeCampArea && Board.Instance.EmptyLivingCells.Count > 0 && !QmSaveLoad.BlockSave(true)) Look(LevelDataManager.TotalHomeStarsEarned);       // without room they wait, and while nothing is saved, as when the assistant merges
    }

    /// <summary>What lies between the last look and this one has just been earned.</summary>
    internal static void Look(int stars)
    {
        int before = starsSeen;
        starsSeen = stars;
        if (before < 0 || stars <= before || !IsOn) return;

        foreach (var chest in all)
            if (chest.Stars > before && chest.Stars <= stars && StatusOf(chest.Id) == BundleStatus.DEACTIVE) Fall(chest).Forget();
    }

    /// <summary>For developers: the first one that has not fallen yet.</summary>
    public static void LetFall()
    {
        if (all.Find(static chest => chest.Stars > 0 && StatusOf(chest.Id) == BundleStatus.DEACTIVE) is { } next) Fall(next).Forget();
    }

    /// <summary>Each falls once.</summary>
    static async Task Fall(StarChest chest)
    {
        if (await DrawnObject.CreateInFreeCell(chest.Id, PrefabDB.Find(PrefabDB.kPrefabName_Particles_EarthImpact), shakeCameraVerticalImpact: true, allowLootOrb: false) is not { } fallen) return;

        Fill(fallen);
        OfferClaim.Run(() => Begin(chest.Id));
        AudioPlayer.PlaySound("SFX_StarImpact");
    }

    internal static void Begin(string id)
    {
        Mark(id, BundleStatus.ACTIVE);
        TimerService.Instance.AddTimer(new(TimerOf(id), TimeC.Cn.Now, Seconds(id)), i_start: true);
    }

    internal static void Fill(DrawnObject chest)
    {
        foreach (var item in all.Find(one => one.Id == chest.Definition!.PrefabName)?.Contents ?? []) chest.CustomLootBundle.AddLoot(item.name, item.count);
    }

    public static bool IsOne(string id) => all.Exists(chest => chest.Id == id);
    public static double SecondsLeft(string id) => TimerService.Instance.GetTimer(TimerOf(id))?.RemainingTime ?? 0;
    public static double Seconds(string id) => all.Find(chest => chest.Id == id)?.Seconds ?? 1;

    /// <summary>Nobody bought it in time.</summary>
    public static void Expire(DrawnObject chest) => OfferClaim.Run(() =>
    {
        Mark(chest.Definition!.PrefabName, BundleStatus.EXPIRED);
        if (chest.HasCategory(CategoryID.StarterBundle_1)) Fill(chest);
        else chest.CustomLootBundle.Clear();
        chest.OpenForNothing();
    });

    /// <summary>In the step in which it is paid.</summary>
    public static void Paid(DrawnObject chest)
    {
        if (StatusOf(chest.Definition!.PrefabName) != BundleStatus.ACTIVE) return;

        Mark(chest.Definition.PrefabName, BundleStatus.PURCHASED);
        ShopSaveManager.PurchasedTimedBundleChest(TimerOf(chest.Definition.PrefabName));
    }

    public static BundleStatus StatusOf(string id) => (BundleStatus)LocalSaveManager.GetInt(TimerOf(id), 0);

    internal static void Mark(string id, BundleStatus status)
    {
        LocalSaveManager.SetInt(TimerOf(id), (int)status);
        if (status != BundleStatus.ACTIVE) TimerService.Instance.StopTimer(TimerOf(id));
    }

    static string TimerOf(string id) => id.ToLowerInvariant();
}
