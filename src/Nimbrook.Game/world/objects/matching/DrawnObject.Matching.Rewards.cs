namespace Nimbrook;

// What a merge is worth beyond the things that it gives. Merges that follow by themselves are worth more.
public partial class DrawnObject
{
    const float MorePointsEachStep = 0.8f;
    const float BonusChance = 0.05f, MoreBonusChanceEachStep = 0.25f;

    void GiveMergeRewards(bool isMainOutput)
    {
        if (CurrentLevel is not { Data.IsEventLevel: false } place) return;

        int score = Definition!.CreationScore;
        if (score > 0)
        {
            place.UpdatePointsCount(score + (int)((ChainReactionDepth - 1) * MorePointsEachStep * score));
            if (Globals.Chance(BonusChance + ChainReactionDepth * MoreBonusChanceEachStep)) DropBonusPoints();
        }
        if (isMainOutput && ChainReactionDepth > 1 && Board.Instance.HasDeadCells) GiveLightForChain().Forget();
    }

    /// <summary>A small thing besides, for kinds that name one.</summary>
    void DropBonusPoints()
    {
        bool isAllowed = Game.InAHomeArea ? Globals.DropBonusPoints_InHomeLevels : Globals.DropBonusPoints_InAwayLevels;
        if (isAllowed && LevelDataManager.TotalLevelStarsEarned >= Globals.DropBonusPoints_MinStars && Definition!.ChainBonusLootTable?.DropPrefab() is { } bonus)
            CreateAtPointAndSwoopToFreeCell(bonus, DrawnObjectPosition2D).Forget();
    }

    /// <summary>An orb full of light for the land that still needs it.</summary>
    async Task GiveLightForChain()
    {
        var (light, least, most) = ChainReactionDepth switch { 2 => (0, 2, 5), 3 => (0, 6, 9), 4 => (1, 1, 1), _ => (1, 2, 3) };
        var loot = new LootBundle();
        for (int left = Globals.RandomInt(least, most); left > 0; left--) loot.AddLoot(PrefabDB.kPrefabNames_LifeParticles[light]);
        if (await PutIntoOrb(loot, Position2D) is { } orb) orb.SetLabel("Script/ComboBonus");
    }
}
