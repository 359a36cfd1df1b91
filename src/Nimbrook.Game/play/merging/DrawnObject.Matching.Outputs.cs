namespace Nimbrook;

// What a merge gives: the main output and its chance drops, a whole set for each further group, and the inputs that were too many.
public partial class DrawnObject
{
    const float FarthestLike = 8;                       // still on the screen

    enum OutputRole { Main, Further, Bonus, Celebration, GivenBack }

    readonly record struct MergeOutput(DrawnObject Thing, OutputRole Role);

    /// <summary>All of them, not on the board yet. Null when one cannot be made; then there is none.</summary>
    List<MergeOutput>? MakeMergeOutputs(MergeCount count)
    {
        var outputs = new List<MergeOutput>();
        if (mergesAs?.MatchRecipe is { } recipe && TryMakeMergeOutputs(recipe, count, outputs)) return outputs;

        foreach (var output in outputs) output.Thing.DestroyDrawnObject_Immediate(DeathReasonID.Error);
        return null;
    }

    bool TryMakeMergeOutputs(MatchRecipe recipe, MergeCount count, List<MergeOutput> outputs)
    {
        var first = recipe.GetPrefabsOfOutputs();
        if (first.Count == 0 || !Add(first[0], OutputRole.Main)) return false;
        if (!Game.InAnEventArea_Type2_ScorePuzzle)
            for (int i = 1; i < first.Count; i++)
                if (!Add(first[i], OutputRole.Further)) return false;

        var more = count.Outputs > 1 ? recipe.GetPrefabsOfOutputs() : [];
        for (int set = 1; set < count.Outputs; set++)
        {
            foreach (string name in more)
                if (!Add(name, OutputRole.Further)) return false;
            if (set >= count.Outputs - count.Bonuses) MarkBonus(outputs, more.Count);
        }

        for (int i = 0; i < CelebrationOutputs(outputs[0].Thing, count); i++)
            if (!Add(first[0], OutputRole.Celebration)) return false;

        var joker = IsJoker ? this : MatchPartners!.Find(static one => one.IsJoker);        // where there are enough without it, it comes back
        for (int i = 0; i < count.GivenBack; i++)
            if (!Add((i == 0 && joker ? joker!.Definition : mergesAs)!.PrefabName, OutputRole.GivenBack)) return false;

        foreach (var feature in Features.All)
            if (feature.MergeGift?.Invoke() is { } gift) Add(gift, OutputRole.Celebration);
        return true;

        bool Add(string name, OutputRole role)
        {
            if (Make(name) is not { } made) return false;

            outputs.Add(new(made, role));
            return true;
        }
    }

    /// <summary>One for each three while merges are celebrated, none for five that became two.</summary>
    static int CelebrationOutputs(DrawnObject main, MergeCount count) =>
        Component_Vexa_UI_BuffMonitor.IsOpenNow(Component_Vexa_UI_BuffMonitor.BuffType.CrazyMerge) && main is not Monster && !main.HasCategory(CategoryID.LimitMergeEgg) ? count.Outputs - 2 * count.Bonuses : 0;

    /// <summary>The last of the set that is no life particle.</summary>
    static void MarkBonus(List<MergeOutput> outputs, int setSize)
    {
        for (int i = outputs.Count - 1; i >= outputs.Count - setSize; i--)
            if (!outputs[i].Thing.HasCategory(CategoryID.LifeParticles))
            {
                outputs[i] = outputs[i] with { Role = OutputRole.Bonus };
                return;
            }
    }

    /// <summary>Presents of a feast and chests gather: the next comes to the last.</summary>
    internal static Vector2 BesideItsLike(DrawnObject thing, Vector2 place)
    {
        var likes = GetDefObject(thing.GetPrefabName!)?.FindAll(one => one != thing && one is { Idle: true, Dead: false, InFog: false } && Vector2.Distance(one.Position2D, place) < FarthestLike) ?? [];
        return likes.Count > 0 ? likes.MinBy(one => Vector2.DistanceSquared(one.Position2D, place))!.Position2D : place;
    }

    /// <summary>The main output lies where the leader was, the others near it. All that finds no room waits in one loot orb, with what was inside the inputs.</summary>
    void PlaceMergeOutputs(List<MergeOutput> outputs, Vector2 place, ChainMatchInfo chain, LootBundle noRoom)
    {
        foreach (var (thing, role) in outputs)
        {
            thing.SetRootPosition(role == OutputRole.Celebration ? BesideItsLike(thing, place) : place);
            thing.IsLeftoverFromMatch = role == OutputRole.GivenBack;
            thing.CreatedByMatch = role != OutputRole.GivenBack;
            thing.MasterCreatedByMatch = role is OutputRole.Main or OutputRole.Bonus;
            if (thing.CreatedByMatch) thing.ChainReactionDepth = ChainReactionDepth + 1;

            bool mayTakePlace = role == OutputRole.Main || !Board.Instance.BoardTooFullFor(thing.Definition!);
            if (!mayTakePlace || !Globals.MoveDropToFreeMetaCell(thing, ObjectPlacementMoveTypeID.Swoop, allowStickyCells: true))
            {
                noRoom.AddLoot(thing.Definition!.PrefabName);
                thing.DestroyDrawnObject_Immediate();
                continue;
            }

            if (role == OutputRole.Main && (thing, this) is (Monster grown, Monster leader)) grown.FirstName = leader.FirstName;
            thing.Initialize();
            if (thing.CreatedByMatch) thing.TryGiveCreationPoints();
            if (thing.CreatedByMatch) Features.Run(static feature => feature.MadeByMerge, thing);
            if (role == OutputRole.Main) thing.TryCreateChainBonusEssence().Forget();
            if (thing.Definition!.Matchable) chain.MatchOutputCreated(thing);
            if (role == OutputRole.Main) ObjectAnim.PlayLanding(thing);
            else ObjectAnim.PlayNewObjectAppear(thing);
            if (role == OutputRole.Main) thing.MatchCreated_HandleSpecialCelebrations();
            else if (role == OutputRole.Bonus)
            {
                thing.ShowTip("UI/MergeTips/Merge5", InfoTextColorID.Yellow);
                Features.Run(static feature => feature.BonusMade, thing);
            }
            else if (role == OutputRole.Celebration) thing.ShowTip("UI/MergeTips/BirthdayMerge3", InfoTextColorID.Yellow);
        }
        if (noRoom.Count > 0) PutIntoOrb(noRoom, place).Forget();
    }
}
