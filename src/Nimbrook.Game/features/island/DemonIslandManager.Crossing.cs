namespace Nimbrook;

// To the island and back, and what happens on arrival.
public sealed partial class DemonIslandManager
{
    const int HornsForFirstMist = 5, EnoughForSite = 3;
    const string MakesFirstSite = "DI_A_StormPort_2", WelcomedKey = "DemonIslandWelcomed";

    static readonly Vector2 overMist = new(44.99f, 11.6f);

    static bool IsPending(TutorStep step) => UI_TutorManager.Instance.GetTutorState(step);
    static void Finish(TutorStep step) { if (IsPending(step)) UI_TutorManager.Instance.UpdateTutorState(step, false); }

    /// <summary>The boat floats at the jetty.</summary>
    public bool CanCrossOver => !IsPending(TutorStep.Tip_DemonIsland2);

    static bool IsJettyFree => Board.Instance.m_fogMap?.Has(FogGroupID.Z3) == false;

    /// <summary>Notes the camp as it is left. A second press while the curtain closes does nothing.</summary>
    public void CrossOver()
    {
        if (Game.IsChangingScenes || Game.InDemonIsland) return;

        if (Game.Instance.CurrentLevel is { IsHomeLevel: true } home) home.NoteFigures();
        Finish(TutorStep.Tip_DemonIsland3);
        LevelManager.Instance.EnterIslandLevel();
    }

    /// <summary>The HUD is there, and nothing has been touched yet.</summary>
    internal void Arrive()
    {
        if (!Game.InDemonIsland) return;

        LocalDB.ResetIslandADRecord();
        Currencies.UpdateIslandEnergyFromAppointment();
        UI_EnergyShop_Btn.CheckStats();
        UberShopSystem.UpdateIslandItemsShop(force: false);
        if (IsPending(TutorStep.Tip_DemonIsland_Craftsman) && LocalSaveManager.GetInt(WelcomedKey, 0) == 0) Welcome();
        else Finish(TutorStep.Tip_DemonIsland_Horn);

        if (!IsPending(TutorStep.Tip_DemonIsland_DemonShip1))
        {
            Finish(TutorStep.Tip_DemonIsland_DemonShip2);
            Finish(TutorStep.Tip_DemonIsland_DemonShip3);
        }
        LocalDB.UpdateIslandTime();
    }

    /// <summary>The first time: the clouds part slowly, everybody is rested, and there are horns for the first mist. The first lesson waits until the player has looked around.</summary>
    static void Welcome()
    {
        LocalSaveManager.SetWithPlace(WelcomedKey, 1);
        Currencies.IslandPower = Math.Max(HornsForFirstMist, Currencies.IslandPower);
        if (!Currencies.IsFull(CurrencyID.IslandEnergy)) Currencies.Fill(CurrencyID.IslandEnergy);
        CommonUISystem.Instance.OpeningCloud.Alive()?.PlayForDemonIslandTutor();
    }

    /// <summary>The place is played. On the island what the land has woken is the player's; at home a sign over the mist tells of it.</summary>
    internal void Begin()
    {
        if (Game.InDemonIsland)
        {
            CheckIslandCellState();
            TryCheckDiscoveryItem();
        }
        else if (Game.InHomeCampArea && !CanCrossOver && !IsJettyFree) Place(Consts.SceneHome_DemonIslandTip, overMist);
    }

    static void Place(string template, Vector2 at)
    {
        if (PrefabDB.Find(template).Alive()?.Create() is { } ship) ship.WorldPosition = new(at, at.Y);
    }

    /// <summary>The site of a castle never stays half dead beside living land.</summary>
    static void CheckIslandCellState()
    {
        foreach (var site in DrawnObject.GetDrawnObjectsByCategoryID(CategoryID.building))
            if (MatchObjectDefinition.TryGetValue(site.Definition?.DelayFinishTo, out var result)
                && result.HasCategory(CategoryID.castle)
                && site.m_metaCell is { } place
                && IsHalfDead(place))
                Array.ForEach(place.Cells, static cell => cell.ForceReturnedToLife());
    }

    static bool IsHalfDead(MetaCell place) => Array.Exists(place.Cells, static cell => cell.Dead || cell.Fogged) && Array.Exists(place.Cells, static cell => cell.HasAnyLivingNeighbors());

    static void TryCheckDiscoveryItem()
    {
        foreach (var thing in DrawnObject.GetAllDrawnObjects())
            if (thing is { Dead: false, InFog: false } and not BuildObject) Menu_ItemsDiscovered.TryItemDiscovered(thing, isIslandForceLoad: true);
    }

    /// <summary>Other land is open now, or the last rock is gone: nobody is asked for what cannot be done here.</summary>
    internal static void ChooseTasksAnew()
    {
        if (Game.Instance.CurrentLevel?.Data is not { } shore) return;

        var before = shore.ActiveStarGoals.ToList();
        shore.TryUpdateActiveGoalSetIfChainsExist();
        if (!before.SequenceEqual(shore.ActiveStarGoals)) UIPanel_MainPanel.Current?.GoalContainer.SetGoals(GoalManager.StarGoals);
    }

    /// <summary>Until the first site stands, what makes it glows. Asked once a second.</summary>
    internal static void AddFlashToBuildTeach()
    {
        if (!Game.InDemonIsland || DrawnObject.GetDefObject(MakesFirstSite) is not { Count: > 0 } pieces) return;

        bool isWanted = pieces.Count >= EnoughForSite && IsPending(TutorStep.Tip_DemonIsland_Build);
        foreach (var piece in pieces)
            if (isWanted) piece.AddFlashToPotentialMatchObject();
            else piece.RemoveFlashFromPotentialMatchObject();
        if (isWanted && IsPending(TutorStep.Tip_DemonIsland_DemonShip1)) QmAnalyticsHelper.FirebaseTrackEventOnlyOnce("demonisland_step5-4");
    }
}
