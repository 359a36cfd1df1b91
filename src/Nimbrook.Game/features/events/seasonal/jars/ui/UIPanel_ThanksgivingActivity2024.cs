/*
 * Plays back draws that the manager has already made, given and saved. Run puts the prizes into
 * toVisit, RunTo counts the steps to the next one, and OnFrame calls Step until the light arrives.
 * A queue that is not empty means that a run is on: it bars new draws and holds back the numbers
 * and gifts. Arrive takes the light from prize to prize and, after the last, ends the run and
 * refreshes the panel.
 */
namespace Nimbrook;

/// <summary>The Harvest Feast: a light runs round the pots and stops where a gift waits. All that was drawn is the player's before it begins to run.</summary>
public sealed class UIPanel_ThanksgivingActivity2024 : JarPanel
{
    const float StepSeconds = 0.045f, QuickStepSeconds = 0.025f, LastStepSeconds = 0.3f, SecondsAtStop = 0.26f;
    const int StepsThatSlow = 7;
    const float ChanceOfSecondLap = 0.5f;

    public Label _lable_nextElfRewardLeftLotteryTimes = null!, _lable_lotteryTimes = null!;
    public Node resting = null!;                        // over the buttons that rest while the light runs
    public ScrollView gifts = null!;
    public Node _grid = null!;
    public UI_T2024_CountRewardItem _countRewardItemPrefab = null!;
    public List<UI_T2024_JarItem> _jarList = [];

    readonly List<UI_T2024_CountRewardItem> _countRewardItems = [];
    readonly Queue<JarPrize> toVisit = [];

    int currentSelectedIndex = -1, stepsLeft;
    bool isTen;
    float untilStep;

    static Thanksgiving2024Manager Feast => Thanksgiving2024Manager.Instance;
    protected override JarActivity Party => Feast;

    public override void InitPanel()
    {
        base.InitPanel();
        _bgMaskBtn!.On().Tapped = null;                  // a tap beside the pots closes nothing
        // Pots are filled by their place in the prize list, but RunTo finds them by ID minus one.
        // The list must therefore stand in the order of its IDs, starting at 1, or the light stops
        // at a pot that shows another prize.
        foreach (var (jar, prize) in _jarList.Zip(Feast.GetAllPrizeList)) jar.SetInfo(prize.Goods);
        for (int i = 0; i < Thanksgiving2024Manager.CountRewards; i++)
        {
            _countRewardItems.Add(_countRewardItemPrefab.Node.Copy(_grid).Get<UI_T2024_CountRewardItem>()!);
            _countRewardItems[i].SetInfo(i, GetReward);
        }
    }

    public override void OnShowBegin()
    {
        _panel_rule.IsOn = false;
        // A run cut short by closing is dropped before the refresh, which would otherwise hold
        // back the numbers. No prize is lost, as all were given before the light began.
        EndRun();
        base.OnShowBegin();
        int next = _countRewardItems.FindIndex(static item => !item.IsTaken);
        // The index is -1 when all gifts are taken and 0 when the first is still there; both show
        // the list from its start.
        if (next > 0) gifts.GlideTo(_countRewardItems[next].Node);
        else gifts.ToStart();
    }

    protected override void RefreshThis()
    {
        base.RefreshThis();
        if (toVisit.Count > 0) return;                  // what the light will find is not told before

        _lable_nextElfRewardLeftLotteryTimes.Text = LanguageManager.GetText("ThanksgivingActivity/guest").With(Feast.DrawsUntilGuest);
        _lable_lotteryTimes.Text = $"{Feast.GetLotteryNum}";
        foreach (var item in _countRewardItems) item.Refresh();
    }

    public void LotteryOnce() => Draw(1, Feast.SmashingJar);
    public void LotteryTen() => Draw(Thanksgiving2024Manager.Draws, Feast.SmashingJarTen);

    void Draw(int hammers, Action<Action<IReadOnlyList<JarPrize>>> draw)
    {
        if (toVisit.Count > 0) return;

        if (Feast.GetHammerAmount < hammers) PointToHammers();
        // Asked even with too few hammers: the manager checks for itself and then does not call
        // Run.
        draw(Run);
    }

    void Run(IReadOnlyList<JarPrize> drawn)
    {
        foreach (var prize in drawn) toVisit.Enqueue(prize);
        isTen = drawn.Count > 1;
        resting.IsOn = true;
        foreach (var jar in _jarList) jar.ForgetWins();
        // Only the base part, so that the spent hammers show at once while the draws and gifts
        // wait for the light.
        base.RefreshThis();
        int laps = !isTen && Globals.Random(0f, 1f) > ChanceOfSecondLap ? 2 : 1;
        RunTo(toVisit.Peek(), laps);
    }

    /// <summary>At least one step, whatever is lit.</summary>
    void RunTo(JarPrize prize, int laps)
    {
        // With 14 pots, from index 9 to ID 3: (3 - 1 - 9 + 14) % 14 = 7 steps, past the end to
        // index 2. Before the first run the index is -1, and ID 1 is one step away.
        int way = (prize.ID - 1 - currentSelectedIndex + _jarList.Count) % _jarList.Count;
        stepsLeft = (way == 0 ? _jarList.Count : way) + laps * _jarList.Count;
        untilStep = 0;
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (toVisit.Count == 0) return;

        // Steps add to what is left of the time, so a long frame makes up for it: 0.05 seconds
        // hold two quick steps.
        untilStep -= Time.Delta;
        while (untilStep <= 0 && toVisit.Count > 0) Step();
    }

    /// <summary>It races, and alone it slows down where one hopes. Ten are over before it bores.</summary>
    void Step()
    {
        if (stepsLeft == 0)
        {
            // The stop is over and the next prize waits. RunTo sets the time to 0, so the loop in
            // OnFrame takes the first step in the same frame.
            RunTo(toVisit.Peek(), laps: 0);
            return;
        }

        currentSelectedIndex = (currentSelectedIndex + 1) % _jarList.Count;
        for (int i = 0; i < _jarList.Count; i++) _jarList[i].ShowSelected(i == currentSelectedIndex);
        AudioPlayer.PlaySound("SFX_WheelTick");
        if (--stepsLeft == 0) Arrive(toVisit.Dequeue());
        else if (isTen) untilStep += QuickStepSeconds;
        else
        {
            // Slowing begins within the last steps: with 8 left slow is 0 and the wait 0.045
            // seconds, with 4 left about 0.13, and with 1 left the full 0.3.
            float slow = Math.Max(0, 1 - (stepsLeft - 1) / (float)StepsThatSlow);
            untilStep += StepSeconds + (LastStepSeconds - StepSeconds) * slow * slow;
        }
    }

    void Arrive(JarPrize prize)
    {
        var jar = _jarList[currentSelectedIndex];
        jar.Win();
        Fly(prize.Goods, jar.Node);
        AudioPlayer.PlaySound(Thanksgiving2024Manager.IsGuest(prize) ? "SFX_WheelCollectPremiumReward" : "SFX_WheelCollectNormalReward");
        untilStep = SecondsAtStop;
        // The prize was dequeued before this call, so an empty queue means it was the last, and
        // RefreshThis no longer holds anything back.
        if (toVisit.Count > 0) return;

        EndRun();
        RefreshThis();
    }

    void EndRun()
    {
        toVisit.Clear();
        resting.IsOn = false;
    }

    void GetReward(int index)
    {
        if (Feast.GetLotteryCountReward(index) is not { } goods) return;

        Fly(goods, _countRewardItems[index].Node);
        _countRewardItems[index].Refresh();
    }
}
