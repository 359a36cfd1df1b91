namespace Nimbrook;

// On the first islets a hand shows each merge that the islet is about. It locks nothing: whoever merges in another way has understood.
public sealed partial class GuidePlayManager
{
    /// <summary>One merge of a kind. The move that is shown first may be a chosen one, from cell to cell.</summary>
    sealed record Part(string Kind, (int X, int Y)? From = null, (int X, int Y) To = default);

    const string Tuft = "PlainGrass", Seed = "Dreamflower_1";

    static readonly Part keeper = new("GaiaStatue_Broken_Root");

    static readonly Dictionary<string, (int Step, Part[] Parts)> islets = new()
    {
        [Consts.LEVEL_START_1] = (GUIDE_LEVEL_START_1, [keeper]),
        [Consts.LEVEL_START_2] = (GUIDE_LEVEL_START_2, [new(Seed, (0, 3), (3, 2)), keeper]),
        [Consts.LEVEL_START_3] = (GUIDE_LEVEL_START_3, [new(Globals.k_DEFAULT_EGG)]),
        [Consts.LEVEL_START_1B] = (GUIDE_LEVEL_START_1B, [new(Seed, (2, 0), (2, 1)), new(Seed, (2, 4), (2, 3)), keeper]),
        [Consts.LEVEL_START_2B] = (GUIDE_LEVEL_START_2B, [new(Tuft, (3, 0), (3, 1)), new(Seed, (3, 1), (1, 1)), new(Seed, (3, 2), (5, 1)), new(PrefabDB.kPrefabName_LifeFlower3), keeper]),
    };

    const float SecondsToTry = 20;                      // before the hand comes: most find it themselves
    const float SecondsToSettle = 3;                    // a row that still runs may bring the missing one

    int done, before;                                   // parts of the present islet; things of the next one's kind, when it began
    float hesitated;

    /// <summary>A place can be played. The hand comes until its islet was won or lost once.</summary>
    public void EnterPlace(LevelData place)
    {
        Begin(part: 0);
        if (place.TimesPlayed == 0 && islets.TryGetValue(place.LevelID, out var islet)) SetStep(islet.Step);
    }

    /// <summary>One frame. True when something plays.</summary>
    public Task<bool> UpdatePlaying()
    {
        if (GuideStep is > GUIDE_START_PLAYANIMATION and < GUIDE_INTERRUPT)     // a step that belongs to no place ends at once
        {
            if (Present is not { } part) EndOfIslet();
            else if (IsOver(part))
            {
                Begin(done + 1);
                BouncingArrow.Disable(HelpArrowTypeID.InWorld_Generic);
            }
            else if (MasterObjectMover.IsDraggingObject) hesitated = 0;
            else if ((hesitated += Time.Delta) > SecondsToTry) BouncingArrow.Enable(HelpArrowTypeID.InWorld_Generic);
        }
        return Task.FromResult(!IsNoPlay);
    }

    /// <summary>Null when all is done, and in any other place.</summary>
    Part? Present => islets.TryGetValue(Game.CurrentLevelID, out var islet) && islet.Step == GuideStep ? islet.Parts.ElementAtOrDefault(done) : null;

    void Begin(int part) => (done, before, hesitated) = (part, 0, 0);

    /// <summary>Some of them have merged, wherever that was, or too few are there.</summary>
    bool IsOver(Part part)
    {
        int there = DrawnObject.GetDefObject(part.Kind)?.Count ?? 0;
        before = Math.Max(before, there);
        return there < before || there <= DrawnObject.EnoughPartners && hesitated > SecondsToSettle;
    }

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
