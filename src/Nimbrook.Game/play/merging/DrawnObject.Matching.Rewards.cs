namespace Nimbrook;

// What a merge is worth beyond the things that it gives. Merges that follow by themselves are worth more.
public partial class DrawnObject
{
    const float MorePointsEachStep = 0.8f;
    const float BonusChance = 0.05f, MoreBonusChanceEachStep = 0.25f;
    const float SecondsOfPraise = 2;                    // "Triple!" stands there first

    void TryGiveCreationPoints()
    {
        int score = Definition!.CreationScore;
        if (score <= 0 || CurrentLevel is not { Data.IsEventLevel: false } place) return;

        place.UpdatePointsCount(score + (int)((ChainReactionDepth - 1) * MorePointsEachStep * score));
        if (Globals.Chance(BonusChance + ChainReactionDepth * MoreBonusChanceEachStep)) DropBonusPoints();
    }

    /// <summary>A small thing besides, for kinds that name one.</summary>
    void DropBonusPoints()
    {
        bool isAllowed = Game.InAHomeArea ? Globals.DropBonusPoints_InHomeLevels : Globals.DropBonusPoints_InAwayLevels;
        if (isAllowed && LevelDataManager.TotalLevelStarsEarned >= Globals.DropBonusPoints_MinStars && Definition!.ChainBonusLootTable?.DropPrefab() is { } bonus)
            CreateAtPointAndSwoopToFreeCell(bonus, DrawnObjectPosition2D).Forget();
    }

    /// <summary>When a merge has followed by itself: an orb full of light for the land that still needs it.</summary>
    async Task TryCreateChainBonusEssence()
    {
        if (ChainReactionDepth < 2 || !Board.Instance.HasDeadCells || Game.InAnEventArea_Type2_ScorePuzzle) return;

        var (light, least, most) = ChainReactionDepth switch { 2 => (0, 2, 5), 3 => (0, 6, 9), 4 => (1, 1, 1), _ => (1, 2, 3) };
        var loot = new LootBundle();
        loot.AddLoot(PrefabDB.kPrefabNames_LifeParticles[light], Globals.RandomInt(least, most));
        if (await PutIntoOrb(loot, Position2D) is not { } orb) return;

        LootOrb.BeTheOnly(orb, LootOrb.ForCombo);
        orb.ObjectLabel.Alive()?.ShowAfter(SecondsOfPraise);
    }
}
