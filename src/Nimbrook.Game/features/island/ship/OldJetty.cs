namespace Nimbrook;

/// <summary>
/// The corner of the camp where the way to the island begins: three pieces of a rudder mend the wreck, and six cells make room for the boat.
/// </summary>
static class OldJetty
{
    internal const string Piece = Consts.JettyPiece;
    const string Rudder = "DI_Tut_Rudder_2";
    const int Left = 38, Right = 39, Bottom = 2, Top = 4;

    // One is moved beside the two others.
    static readonly (int X, int Y)[] places = [(38, 3), (39, 2), (39, 4)];
    static readonly (int X, int Y) beside = (36, 5);

    // Steps of the lesson that are over once its things have become others.
    const int StepsUntilRudder = 3, StepsUntilHorn = 6, StepsUntilFall = 9;

    static bool Has(string kind) => DrawnObject.GetDefObject(kind)?.Exists(static one => one is { Dead: false, InFog: false }) == true;
    static bool IsWreckMended => !Has(Piece) && !Has(Rudder) && (HasHorn || Currencies.IslandPower > 0);     // no horn comes from anywhere else before
    static bool HasHorn => Has(DemonIslandManager.HornPrefabName);

    static IEnumerable<Cell> Cells()
    {
        for (int x = Left; x <= Right; x++)
            for (int y = Bottom; y <= Top; y++)
                if (Board.Instance.GetCell(x, y) is { } cell) yield return cell;
    }

    /// <summary>The boat that lies there while the land is being found.</summary>
    internal static void Begin()
    {
        if (IsWreckMended) DemonIslandManager.Instance.OnEnterCampHome();
        else DemonIslandManager.Instance.StartBrokenShip();
    }

    /// <summary>The lesson goes on where the player left it.</summary>
    internal static void Teach()
    {
        Prepare();
        Begin();
        UI_TutorManager.Instance.RunTutorWithTutorStep(TutorStep.Tip_DemonIsland2);
        int over = IsWreckMended ? HasHorn ? StepsUntilHorn : StepsUntilFall : Has(Rudder) ? StepsUntilRudder : 0;
        if (over > 0) SkipTo(over).Forget();
    }

    /// <summary>Its first step shows the place, and that takes a moment.</summary>
    static async Task SkipTo(int step)
    {
        var lessons = UI_TutorManager.Instance;
        await Wait.Until(() => lessons.CurrentRunningDataIndex_ > 0 || !lessons.IsTutoring(TutorStep.Tip_DemonIsland2));
        while (lessons.IsTutoring(TutorStep.Tip_DemonIsland2) && lessons.CurrentRunningDataIndex_ < step) lessons.GoNextTutor();
    }

    /// <summary>What the player had put there lies beside it now, and no piece is missing.</summary>
    internal static void Prepare()
    {
        if (Has(Rudder) || IsWreckMended) return;

        var others = TakeUp();
        var pieces = DrawnObject.GetDefObject(Piece)?.FindAll(static one => one is { Dead: false, InFog: false }) ?? [];
        foreach (var (x, y) in places)
        {
            if (Board.Instance.GetMetaCell(x, y, 1, 1) is not { } place) continue;
            if (pieces.Count == 0) MatchObjectDefinition.GetDefinition(Piece)?.PlaceIn(place);
            else
            {
                pieces[^1].SetRootPosition(place.Center);
                pieces[^1].OccupyMetaCell(place);
                pieces.RemoveAt(pieces.Count - 1);
            }
        }
        LayBeside(others);
        Game.Instance.SaveLevelOrCamp(0, force: true);
    }

    static List<DrawnObject> TakeUp()
    {
        var things = Cells().Select(static cell => cell.Occupant.Alive()).OfType<DrawnObject>().Where(static thing => !thing.IsDying).Distinct().ToList();
        foreach (var thing in things) thing.VacateMetaCell();
        return things;
    }

    static void LayBeside(List<DrawnObject> things)
    {
        foreach (var thing in things)
            if (thing.m_metaCell is null) thing.ForcePushHomelessObjectToNewLocationOrOrb(Board.Instance.GetMetaCell(beside.X, beside.Y, 1, 1)!);
    }

    /// <summary>The lesson is over in the same step in which the land goes: the boat lies there from now on.</summary>
    internal static void Fall()
    {
        var things = TakeUp();
        Board.Instance.RemoveIslandStartLandCell();
        LayBeside(things);
        UI_TutorManager.Instance.UpdateTutorState(TutorStep.Tip_DemonIsland2, false);
        UIPanel_MainPanel.Current?.RefreshButtons();
        DemonIslandManager.SailIntoBerth();
    }
}
