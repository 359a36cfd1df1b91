using System.Globalization;

namespace Nimbrook;

/// <summary>Lantern Night: twelve jars, and in one of them somebody waits. Whoever is found makes room for a greater one, four times.</summary>
public sealed class Halloween2024Manager : JarActivity
{
    public const int LevelStayCost = 150;                               // gems
    const int Jars = 12, HighestLevel = 3;

    public static readonly Halloween2024Manager Instance = new();

    readonly List<int> _allJarState = [];                               // 0: closed; above: the prize that was in it; below: ~level of the great one
    int _jarLevel;

    Halloween2024Manager() : base(new("Halloween")
    {
        LastStartTime = Consts.CKey_Halloween_LastStartTime,
        LastEndTime = Consts.CKey_Halloween_LastEndTime,
        Task = Consts.CKey_Halloween_Task,
        TaskOther = Consts.CKey_Halloween_TaskOther,
        Pack = Consts.CKey_Halloween_Pack,
        Activity = Consts.CKey_Halloween_Activity, WaitingHammers = Consts.CKey_Halloween_Waiting, ActivityPanel = Consts.UIPanel_HalloweenActivity2024, HammerPanel = Consts.UIPanel_HalloweenGetHammer,
        TaskPanel = Consts.UIPanel_HalloweenTask2024, PackPanel = Consts.UIPanel_HalloweenPack2024, Prize = RewardFromType.Halloween, TaskReward = RewardFromType.SevenDayTaskProgress,
        TrackActivity = QmAnalyticsHelper.TrackHalloweenActivity, TrackTask = QmAnalyticsHelper.TrackHalloweenTask,
    }) { }

    public IReadOnlyList<int> GetJars => _allJarState;
    public int GetJarsLevel => _jarLevel;
    public bool IsMaxJarsLevel => _jarLevel >= HighestLevel;

    /// <summary>The great one of these jars was found.</summary>
    public bool IsBoardOver => _allJarState.Exists(static jar => jar < 0);

    public GoodsData GetCurLevelFinishReward => new($"Elf_Halloween_Pumpkin_{_jarLevel + 1}", 1);

    /// <summary>What was inside is the player's before one of the two is called. Each of the twelve smashes finds the great one with the same chance, but none during a lesson.</summary>
    public void SmashingJar(int pos, Action<GoodsData>? finalReward, Action<GoodsData>? successCall)
    {
        if (pos < 0 || pos >= _allJarState.Count || _allJarState[pos] != 0 || IsBoardOver || !HasHammers(1)) return;

        GoodsData? found = null;
        if (!OfferClaim.Run(() =>
        {
            found = Open(pos);
            SaveData_Activity();
            if (found != null) Give(found);
        }) || found == null) return;

        if (IsBoardOver) Names.TrackActivity("get_final", _allJarState.Count(static jar => jar != 0), "");
        (IsBoardOver ? finalReward : successCall)?.Invoke(found);
    }

    /// <summary>Costs a hammer. Null, and it stays closed, when there is nothing that could be inside.</summary>
    GoodsData? Open(int pos)
    {
        int closed = _allJarState.Count(static jar => jar == 0);
        bool isFinal = closed == 1 || Globals.RandomInt(1, closed) == 1 && !UI_TutorManager.Instance.IsTutoring();
        var prize = isFinal ? null : RandomOnePrize(_allPrizeList);
        if ((isFinal ? GetCurLevelFinishReward : prize?.Goods) is not { } goods) return null;

        GetHammerAmount--;
        _allJarState[pos] = prize?.ID ?? ~_jarLevel;
        return goods;
    }

    /// <summary>Jar after jar and board after board, the first one again after the last.</summary>
    protected override IEnumerable<GoodsData> SpendHammers()
    {
        while (GetHammerAmount > 0)
        {
            if (IsBoardOver) BeginBoard(IsMaxJarsLevel ? 0 : _jarLevel + 1);
            if (Open(_allJarState.IndexOf(0)) is not { } found) yield break;

            yield return found;
        }
    }

    /// <summary>Twelve new jars, with a greater one among them. There is none above the fourth.</summary>
    public void TryJarLevelUp() => BeginBoard(Math.Min(_jarLevel + 1, HighestLevel));

    /// <summary>Once more for the greatest. False when there are not enough gems.</summary>
    public bool TryStay() => IsBoardOver && Trade.Pay(CurrencyID.Premium, LevelStayCost, null, TryJarLevelUp);

    public void JarLevelReset() => BeginBoard(0);

    void BeginBoard(int level)
    {
        _jarLevel = level;
        ResetJar();
        SaveData_Activity();
    }

    void ResetJar()
    {
        _allJarState.Clear();
        _allJarState.AddRange(Enumerable.Repeat(0, Jars));
    }

    protected override string ActivityToSave => string.Create(
        CultureInfo.InvariantCulture,
        $"{GetHammerAmount};{_jarLevel};{DateToSave};{string.Concat(_allJarState.Select(static jar => string.Create(CultureInfo.InvariantCulture, $"{jar},")))}");

    protected override void LoadSaveData_Activity(string[] saved)
    {
        bool isSaved = saved.Length >= 3;
        (GetHammerAmount, _jarLevel) = isSaved ? (Number(saved, 0), Math.Clamp(Number(saved, 1), 0, HighestLevel)) : (0, 0);
        ReadDate(isSaved ? saved[2] : "");
        ResetJar();
        if (saved.Length < 4) return;

        string[] jars = saved[3].Split(',');
        for (int i = 0; i < Jars; i++) _allJarState[i] = Number(jars, i);
    }
}
