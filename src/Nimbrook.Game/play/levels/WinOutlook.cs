namespace Nimbrook;

/// <summary>
/// Whether what is on an islet can still become what wins it. It hopes for more than can happen: for every chance and every copy, and
/// for whatever may lie under mist. So its no is certain.
/// </summary>
sealed class WinOutlook
{
    /// <summary>Calls that pay, tell, heal or lead somewhere. Nobody can say what others bring.</summary>
    static readonly string[] bringNothing =
    [
        "CustomCall_EmblemTapped", "CustomCall_StoneTapped", "CustomCall_PremiumTapped", "CustomCall_EnergyTapped", "CustomCall_MonsterHomeTapped",
        "CustomCall_TomeTipTapped", "CustomCall_KeyTapped_CloudDungeon", "CustomCall_NeighborHealerActivate",
    ];

    readonly HashSet<string> known = [], endless = [];      // all that may ever be here; and of it what may come again and again
    readonly Stack<string> toLookAt = [];
    bool isCertain = Board.Instance.AllCells.TrueForAll(static cell => !cell.Fogged);

    public static bool IsOpen(LevelData level)
    {
        var outlook = new WinOutlook();
        if (outlook.isCertain) outlook.LookAt(level);
        return !outlook.isCertain || outlook.Most(level.LevelCompletion_PrefabName) >= level.LevelCompletion_PrefabAmount;
    }

    void LookAt(LevelData level)
    {
        foreach (var (kind, things) in DrawnObject.DrawnObjectLists)
        {
            if (things.Count > 0) toLookAt.Push(kind.PrefabName);
            foreach (var thing in things)
                if (thing.HasCustomLoot) thing.CustomLootBundle.GetAllListPrefabNames().ForEach(MayCome);
        }
        MayCome(level.WindLootData?.Loot);
        if (level.EnemyScenario != null)
            foreach (var kind in MatchObjectDefinition.Definitions.Values)
                if (kind.OnDefeated_Loot1 != null) toLookAt.Push(kind.PrefabName);

        while (isCertain && toLookAt.TryPop(out string? name))
            if (known.Add(name) && MatchObjectDefinition.GetDefinition(name) is { } kind) LookAt(kind);
    }

    void LookAt(MatchObjectDefinition kind)
    {
        var tap = kind.TapBehavior;
        isCertain &= !kind.IsSoulEgg && (tap is not { CreateOnTap: null, Event_CustomTapFunction: not "" and var call } || bringNothing.Contains(call));

        if (kind.MatchRecipe is { } recipe)
        {
            string made = recipe.m_defaultOutput.m_outputPrefabName;
            if (recipe.HasInputCategory || !MatchObjectDefinition.ContainsKey(made)) MayCome(made);
            else toLookAt.Push(made);
            foreach (var chance in recipe.m_additionalChanceOutputs?.Elements ?? []) MayCome(chance.Element.m_outputPrefabName);
        }
        foreach (var loot in new[] { kind.HarvestLoot, kind.BreaksInto, kind.OnDefeated_Loot1, kind.OnDefeated_Loot2, kind.DeathLootTable, kind.ChainBonusLootTable,
            kind.SpawnDefinition?.SpawnNearby_LootTable, tap?.CreateOnTap, tap?.BonusLoot, tap?.BonusLoot_2 }) MayCome(loot);
        tap?.BonusLootList?.Items.ForEach(item => MayCome(item.ItemID));
        if (kind.DelayFinishTo != "") MayCome(kind.DelayFinishTo);
    }

    void MayCome(string name) => MayCome(LootTable.GetLoot_CreateIfNecessary(name));

    void MayCome(LootTable? loot)
    {
        foreach (var (name, _) in loot?.Outcomes() ?? [])
            if (endless.Add(name)) toLookAt.Push(name);
    }

    /// <summary>How many there are once all has become one that can.</summary>
    double Most(string name)
    {
        if (endless.Contains(name)) return double.PositiveInfinity;

        double made = MatchRecipe.MatchRecipes.Values
            .Where(recipe => recipe.m_defaultOutput.m_outputPrefabName == name && known.Contains(recipe.m_inputPrefabName))
            .Sum(recipe => MadeOf(Most(recipe.m_inputPrefabName)));
        bool isCopied = made > 0 && MatchObjectDefinition.GetDefinition(name)!.HasDupeChance(isEvent: false);
        return isCopied ? double.PositiveInfinity : made + (DrawnObject.GetDefObject(name)?.Count ?? 0);
    }

    /// <summary>Two of five, and one of three or four.</summary>
    static double MadeOf(double things) => things is 3 or 4 ? 1 : Math.Floor(things * 2 / 5);
}
