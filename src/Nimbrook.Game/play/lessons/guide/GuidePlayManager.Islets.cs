namespace Nimbrook;

// On the first islets a hand shows each merge that the islet is about. It locks nothing: whoever merges in another way has understood.
public sealed partial class GuidePlayManager
{
    /// <summary>Merging things of one kind until there is one of another. The first move may be a chosen one, from cell to cell.</summary>
    sealed record Part(string Kind, string Result, (int X, int Y)? From = null, (int X, int Y) To = default);

    static readonly Part keeper = new("GaiaStatue_Broken_Root", "GaiaStatue_Fixed_Root");

    static readonly Dictionary<string, (int Step, Part[] Parts)> islets = new()
    {
        [Consts.LEVEL_START_1] = (GUIDE_LEVEL_START_1, [keeper]),
        [Consts.LEVEL_START_2] = (GUIDE_LEVEL_START_2, [new("Dreamflower_1", PrefabDB.kPrefabName_LifeFlower2, (0, 3), (3, 2)), keeper]),
        [Consts.LEVEL_START_3] = (GUIDE_LEVEL_START_3, [new(Globals.k_DEFAULT_EGG, Consts.ElfPath_Dragon_Crimson_1)]),
    };

    const float SecondsToTry = 20;                      // before the hand comes: most find it themselves

    int done;                                           // parts of the present islet
    float hesitated;

    /// <summary>A place can be played. The hand comes until its islet was won or lost once.</summary>
    public void EnterPlace(LevelData place)
    {
        (done, hesitated) = (0, 0);
        if (place.TimesPlayed == 0 && islets.TryGetValue(place.LevelID, out var islet)) SetStep(islet.Step);
    }

    /// <summary>One frame. True when something plays.</summary>
    public Task<bool> UpdatePlaying()
    {
        if (GuideStep is > GUIDE_START_PLAYANIMATION and < GUIDE_INTERRUPT)     // a step that belongs to no place ends at once
        {
            if (Present is not { } part) EndOfIslet();
            else if (DrawnObject.GetDefObject(part.Result) is { Count: > 0 })
            {
                (done, hesitated) = (done + 1, 0);
                BouncingArrow.Disable(HelpArrowTypeID.InWorld_Generic);
            }
            else if (MasterObjectMover.IsDraggingObject) hesitated = 0;
            else if ((hesitated += Time.Delta) > SecondsToTry) BouncingArrow.Enable(HelpArrowTypeID.InWorld_Generic);
        }
        return Task.FromResult(!IsNoPlay);
    }

    /// <summary>Null when all is done, and in any other place.</summary>
    Part? Present => islets.TryGetValue(Game.CurrentLevelID, out var islet) && islet.Step == GuideStep ? islet.Parts.ElementAtOrDefault(done) : null;

    void EndOfIslet()
    {
        FinishStep(0);
        BouncingArrow.Disable(HelpArrowTypeID.InWorld_Generic);
    }

    /// <summary>What the hand shows now. Null when nothing can be brought together.</summary>
    internal MergeMove? NextMove()
    {
        if (Present is not { } part) return null;
        if (part.From is var (x, y) && MergeMove.Between(Board.Instance.GetCell(x, y), Board.Instance.GetCell(part.To.X, part.To.Y), part.Kind) is { } chosen) return chosen;

        return MergeMove.ToMerge(part.Kind);
    }
}
