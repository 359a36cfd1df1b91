namespace Nimbrook;

/// <summary>Five merged into two: beside them may land a glass case with one more.</summary>
public static class QmProgressionDupeController
{
    const string VideoCase = "ProgressionDupe_Case_Video", GemCase = "ProgressionDupe_Case_Gem";
    const int GemDupeCountOnceMergeLimit = 2;
    const float SecondsOfOneMerge = 0.5f;               // with all that it sets off

    static double mergeBegan = double.NegativeInfinity;
    static int GemDupeCountOnceMerge;

    /// <summary>Whether one more is offered of what has just been made, and whether for films or for gems.</summary>
    public static bool ShouldDupe(DrawnObject made, out bool isVideo)
    {
        bool inEvent = Game.InAnEventArea;
        var kind = made.Definition!;
        isVideo = !Game.InDemonIsland && kind.IsVideoDupe(inEvent);
        if (isVideo) return AdManager.CanShowAD() && VideoDupeController.Instance.ShouldDupe(made, inEvent);

        return !Game.InDemonIsland && kind.HasDupeChance(inEvent) && (!inEvent || Globals.Chance(kind.GetDupeChance(inEvent)));
    }

    /// <summary>For gems only in events, up to two for one merge: at home they are sold from a balloon.</summary>
    public static async Task CreateCase(DrawnObject made)
    {
        if (!AdManager.CanShowAD() || !Game.InAnEventArea && !Game.InAHomeArea || !ShouldDupe(made, out bool isVideo)) return;

        string name = isVideo ? VideoCase : GemCase;
        if (!MatchObjectDefinition.TryGetValue(name, out var kind) || Board.Instance.BoardTooFullFor(kind)) return;
        if (!isVideo && (Game.InAHomeArea || !LimitGemDupeCountOnceMerge())) return;

        if (await DrawnObject.CreateAndSwoopAndSetCustomLootBundle(name, Globals.Vec2(made.DrawnCenter), made.Definition!.PrefabName) != null && isVideo) VideoDupeController.Instance.CountOffer();
    }

    /// <summary>False after two offers for the same merge.</summary>
    public static bool LimitGemDupeCountOnceMerge()
    {
        if (Time.Now - mergeBegan > SecondsOfOneMerge) (mergeBegan, GemDupeCountOnceMerge) = (Time.Now, 0);
        return GemDupeCountOnceMerge++ < GemDupeCountOnceMergeLimit;
    }
}
