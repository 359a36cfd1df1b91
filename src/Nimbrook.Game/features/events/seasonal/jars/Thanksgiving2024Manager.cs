/*
 * Draws prizes for hammers, counts the draws towards the next guest and the gifts, and turns all
 * of this into a save and back. Both smashing methods go through Draw, which spends, gives and
 * saves inside one claim before the panel hears of it by callback. Hammers, the two counters and
 * the taken flags belong together: ActivityToSave writes them and LoadSaveData_Activity reads them
 * by position, so both must keep the same order. When the party is over, the base class loads that
 * state and enumerates SpendHammers to turn what is left into goods.
 */
using System.Globalization;

namespace Nimbrook;

/// <summary>The Harvest Feast: a light runs round fourteen pots. Never more than four draws without a guest, and gifts for those who draw often.</summary>
public sealed class Thanksgiving2024Manager : JarActivity
{
    public const int Draws = 10;
    const int DrawsWithoutGuest = 4;

    static readonly int[] guests = [1, 5, 8, 12];                       // in the pool
    /// <summary>
    /// The thresholds count all draws of the feast and must rise strictly, as WayTo divides by the
    /// distance between neighbours. A row's place is also the place of its flag in the save, so
    /// moving a row changes which gift counts as taken.
    /// </summary>
    static readonly (int Draws, string Reward)[] countRewards =
    [
        (5, "Turkey_1"), (10, "CornDoll_1"), (20, "Turkey_1"), (30, "CornDoll_2"), (40, "Turkey_2"), (50, "CornDoll_2"), (65, "Turkey_2"), (80, "CornDoll_3"), (100, "Turkey_3"), (120, "CornDoll_3"),
        (150, "Turkey_3"), (180, "CornDoll_3"), (210, "Turkey_3"), (240, "CornDoll_3"), (270, "Turkey_3"), (300, "CornDoll_4"), (350, "Turkey_4"), (400, "CornDoll_4"), (450, "Turkey_4"), (500, "CornDoll_4"),
    ];

    /// <summary>
    /// Static fields are set in the order in which they stand, and the new instance reads
    /// countRewards.Length for its flags: further up it would meet null.
    /// </summary>
    public static readonly Thanksgiving2024Manager Instance = new();    // below what it is made of

    readonly bool[] _lotteryCountRewardState = new bool[countRewards.Length];        // taken

    Thanksgiving2024Manager() : base(new("Thanksgiving")
    {
        LastStartTime = Consts.CKey_Thanksgiving_LastStartTime,
        LastEndTime = Consts.CKey_Thanksgiving_LastEndTime,
        Task = Consts.CKey_Thanksgiving_Task,
        TaskOther = Consts.CKey_Thanksgiving_TaskOther,
        Pack = Consts.CKey_Thanksgiving_Pack,
        Activity = Consts.CKey_Thanksgiving_Activity, WaitingHammers = Consts.CKey_Thanksgiving_Waiting, ActivityPanel = Consts.UIPanel_ThanksgivingActivity2024, HammerPanel = Consts.UIPanel_ThanksgivingGetHammer,
        TaskPanel = Consts.UIPanel_ThanksgivingTask2024, PackPanel = Consts.UIPanel_ThanksgivingPack2024, Prize = RewardFromType.Thanksgiving, TaskReward = RewardFromType.Thanksgiving,
        TrackActivity = QmAnalyticsHelper.TrackThanksgivingActivity, TrackTask = QmAnalyticsHelper.TrackThanksgivingTask,
    }) { }

    public int GetLotteryNum { get; private set; }                      // draws of this feast
    public int GetNoElfLotteryTimes { get; private set; }               // draws since the last guest
    public IReadOnlyList<JarPrize> GetAllPrizeList => _allPrizeList;
    public static int CountRewards => countRewards.Length;

    /// <summary>The next guest comes after so many draws at the latest.</summary>
    public int DrawsUntilGuest => DrawsWithoutGuest + 1 - GetNoElfLotteryTimes;

    public static bool IsGuest(JarPrize prize) => guests.Contains(prize.ID);

    public void SmashingJar(Action<IReadOnlyList<JarPrize>> successCall) => Draw(1, successCall);
    public void SmashingJarTen(Action<IReadOnlyList<JarPrize>> successCall) => Draw(Draws, successCall);

    /// <summary>All prizes are the player's before the light begins to run.</summary>
    void Draw(int count, Action<IReadOnlyList<JarPrize>> successCall)
    {
        if (_allPrizeList.Count == 0 || !HasHammers(count)) return;

        var drawn = new List<JarPrize>();
        // The panel is called back only if the claim returns true; otherwise the method ends here
        // and no light runs.
        if (!OfferClaim.Run(() =>
        {
            for (int i = 0; i < count; i++)
            {
                drawn.Add(DrawOne());
                Give(drawn[i].Goods);
            }
            // One save after the last draw, so that hammers and counters are written as they stand
            // together.
            SaveData_Activity();
        })) return;

        successCall(drawn);
    }

    /// <summary>Costs a hammer.</summary>
    JarPrize DrawOne()
    {
        GetHammerAmount--;
        GetLotteryNum++;
        var prize = RandomOnePrize(_allPrizeList)!;
        // With the counter at 4, a fifth prize that is no guest is exchanged for one drawn among
        // the guests. A guest that came by luck stays and sets the counter back to 0 just the
        // same. If no guest can be drawn, the first prize stands.
        if (!IsGuest(prize) && GetNoElfLotteryTimes >= DrawsWithoutGuest) prize = RandomOneElfPrize() ?? prize;
        GetNoElfLotteryTimes = IsGuest(prize) ? 0 : GetNoElfLotteryTimes + 1;
        return prize;
    }

    JarPrize? RandomOneElfPrize() => RandomOnePrize(_allPrizeList.Where(IsGuest));

    /// <summary>
    /// Nothing is spent until the caller enumerates. Hammers must go before gifts, since each one
    /// raises GetLotteryNum: 48 draws and 3 hammers make 51, so the gift at 50 is reached as well.
    /// The gifts are not marked as taken here; EndLast deletes the save afterwards.
    /// </summary>
    protected override IEnumerable<GoodsData> SpendHammers()
    {
        while (GetHammerAmount > 0 && _allPrizeList.Count > 0) yield return DrawOne().Goods;
        for (int i = 0; i < CountRewards; i++)
            if (IsCountRewardReached(i) && !IsCountRewardTaken(i)) yield return GetCurLevelFinishReward(i);
    }

    public static int GetLotteryCountRewardNeedCount(int index) => countRewards[index].Draws;
    public static GoodsData GetCurLevelFinishReward(int index) => new("Elf_Thanksgiving_" + countRewards[index].Reward, 1);
    public bool IsCountRewardTaken(int index) => _lotteryCountRewardState[index];
    public bool IsCountRewardReached(int index) => GetLotteryNum >= countRewards[index].Draws;

    /// <summary>How far the player has come from the gift before it: each has its own part, however many draws that takes.</summary>
    public float WayTo(int index)
    {
        int from = index == 0 ? 0 : countRewards[index - 1].Draws;
        // After 15 draws the gift at 20 counts from 10 and gives 5 / 10 = 0.5, while the one at 30
        // would give -0.5 and is held at 0.
        return Math.Clamp((GetLotteryNum - from) / (float)(countRewards[index].Draws - from), 0, 1);
    }

    /// <summary>Null when there is nothing to take.</summary>
    public GoodsData? GetLotteryCountReward(int index)
    {
        var goods = GetCurLevelFinishReward(index);
        // The flag is set within the claim, so asking again for the same gift ends at the first
        // check with null.
        return !IsCountRewardTaken(index) && IsCountRewardReached(index) && OfferClaim.Run(() =>
        {
            _lotteryCountRewardState[index] = true;
            SaveData_Activity();
            Give(goods);
        }) ? goods : null;
    }

    /// <summary>
    /// Three hammers, 12 draws and 2 since the last guest begin as "3;12;2;", then come the date
    /// and "1,1,0," and so on. The comma after the last flag makes one empty piece more when split,
    /// which the loader does not reach.
    /// </summary>
    protected override string ActivityToSave => string.Create(
        CultureInfo.InvariantCulture,
        $"{GetHammerAmount};{GetLotteryNum};{GetNoElfLotteryTimes};{DateToSave};{string.Concat(_lotteryCountRewardState.Select(static taken => taken ? "1," : "0,"))}");

    /// <summary>
    /// An empty save splits into a single empty piece, fewer than three, so the counters start at
    /// 0. Each flag is overwritten, so that none stays in this shared instance from an earlier
    /// load.
    /// </summary>
    protected override void LoadSaveData_Activity(string[] saved)
    {
        (GetHammerAmount, GetLotteryNum, GetNoElfLotteryTimes) = saved.Length < 3 ? (0, 0, 0) : (Number(saved, 0), Number(saved, 1), Number(saved, 2));
        ReadDate(saved.ElementAtOrDefault(3));
        string[] taken = saved.ElementAtOrDefault(4)?.Split(',') ?? [];
        for (int i = 0; i < _lotteryCountRewardState.Length; i++) _lotteryCountRewardState[i] = Number(taken, i) == 1;
    }
}
