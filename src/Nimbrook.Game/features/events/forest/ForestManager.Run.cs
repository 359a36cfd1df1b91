namespace Nimbrook;

// The run. Each call is one step: what was drawn is won, and where the player goes on is stored, before anything is shown.
public sealed partial class ForestManager
{
    /// <summary>Values of <see cref="SafeLevelCount"/>: the hushling is there; the player has come past it and picks anew.</summary>
    public const int Met = 3, Revived = 2;

    /// <summary>Answers of a pick.</summary>
    public const int Passed = 0, Hushling = 1, FirstOfTwo = 2, SecondChest = 3;

    const int GemCostOfRun = 10;
    const int FirstReviveCost = 10, DoublingRevives = 6, LastReviveCost = 1000;

    bool isCalled;                                          // the hushling, by a developer

    /// <summary>The level that the player sees.</summary>
    public ForestLevelData? CurLevelData { get; private set; }
    public (string Name, int Count)? LastRewardData { get; private set; }
    public bool IsCurlevelSafe { get; private set; }        // no hushling sits on the level that he sees
    public bool HasGetLuckyReward { get; private set; }

    public bool IsFinalLevel => CurForestLevel == ForestConfig.LastLevel;
    public bool IsExtraRewardInCurLevel => GetOpenIndexByLevel(CurForestLevel) is { Count: > 0 };

    ForestLevelData Level => ForestConfig.GetForestDataByIndex(CurForestLevel)!;

    public static bool Hits(int chance) => chance >= Globals.RandomInt(0, 999);

    public List<int>? GetOpenIndexByLevel(int level) => OpenIndexDic.GetValueOrDefault(level);

    public int GetCurLevelLuckyChance() => Math.Clamp(Level.IsSafeLevel ? SafeLuckyRewardChance : NormalLuckyRewardChance, 0, Level.LuckyRewardMaxChance);
    public int GetMonsterChance() => isCalled ? 1000 : Math.Clamp(MonsterChance, 0, IsFirstPlayToday ? Level.MonsterMaxChance1 : Level.MonsterMaxChance2);

    /// <summary>A new run. What an earlier one has won and nobody took yet is not lost.</summary>
    public void StarGame()
    {
        if (CurForestEvent is not { } wood) return;

        App.Settings.Transaction(() =>
        {
            HandOver();
            (lastForestInfo, CurForestLevel) = (wood, 1);
            ModifyLuckyChance(true);
            ModifyMonsterChance(true);
            PlayTimesToday++;
            SaveCurForestInfo();
        });
        ContinueGame();
    }

    public void ContinueGame() => GotoNextLevel();

    /// <summary>The player looks at the level at which his run is.</summary>
    public void GotoNextLevel()
    {
        CurLevelData = Level;
        IsCurlevelSafe = SafeLevelCount > 0;
        HasGetLuckyReward = false;
    }

    /// <param name="second">Paid for, or after a hushling.</param>
    /// <returns>Passed, Hushling, FirstOfTwo or SecondChest.</returns>
    public int CompleteCurLevel(bool second)
    {
        int answer = Pick(second);
        SaveCurForestInfo();
        return answer;
    }

    int Pick(bool second)
    {
        if (!Level.DuJie())
        {
            isCalled = false;
            SafeLevelCount = Met;
            IsCurlevelSafe = true;
            ModifyMonsterChance(false);
            return Hushling;
        }

        bool isSafe = Level.IsSafeLevel;
        if (second && isSafe) ModifyLuckyChance(true);
        var opened = GetOpenIndexByLevel(CurForestLevel) ?? [];
        LastRewardData = Level.GetReward(opened.Count > 0 ? opened[0] : -1, out int idx, out bool isLucky);
        OpenIndexDic[CurForestLevel] = [.. opened, idx];
        if (isLucky) ModifyLuckyChance(false);
        HasGetLuckyReward = isLucky;
        if (LastRewardData is { } won) AddReward(won.Name, won.Count);
        if (SafeLevelCount > 0 && !isSafe) SafeLevelCount--;
        if (isSafe && !second) return FirstOfTwo;

        GoOn();
        return second ? SecondChest : Passed;
    }

    /// <summary>No second chest from the safe level.</summary>
    public void LeaveSafeLevel()
    {
        GoOn();
        SaveCurForestInfo();
    }

    void GoOn()
    {
        CurForestLevel++;
        ModifyLuckyChance(true);
        ModifyMonsterChance(true);
    }

    public int GetReviveCost() => ReviveTimes <= DoublingRevives ? FirstReviveCost << ReviveTimes : LastReviveCost;

    /// <summary>The hushling lets him pass: he picks anew, and the next level is safe, too.</summary>
    public void Revive(bool video)
    {
        SafeLevelCount = Revived;
        IsCurlevelSafe = true;
        ReviveTimes++;
        if (video) VideoReviveTimesToday++;
        ModifyLuckyChance(true);
        SaveCurForestInfo();
    }

    void AddReward(string name, int count)
    {
        string thing = ForestPrefabConfig.GetForestObjPrefabName(Theme, name);
        RewardDic[thing] = RewardDic.GetValueOrDefault(thing) + count;
    }

    void ModifyLuckyChance(bool add)
    {
        int change = add ? Level.LuckyRewardChanceUp : -Level.LuckyRewardChanceDown;
        if (Level.IsSafeLevel) SafeLuckyRewardChance = Math.Clamp(SafeLuckyRewardChance + change, 0, 1000);
        else NormalLuckyRewardChance = Math.Clamp(NormalLuckyRewardChance + change, 0, 1000);
    }

    void ModifyMonsterChance(bool add)
    {
        int up = IsFirstPlayToday ? Level.MonsterChanceUp1 : Level.MonsterChanceUp2, down = IsFirstPlayToday ? Level.MonsterChanceDown1 : Level.MonsterChanceDown2;
        MonsterChance = Math.Clamp(MonsterChance + (add ? up : -down), 0, 1000);
    }
}
