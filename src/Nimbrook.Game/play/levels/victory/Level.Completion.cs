/*
 * Plays the end of a won level as a chain of timed parts. BeginVictory marks the win and has it
 * written, or GoOnWithVictory takes up a written one; both set m_completedState to the part before
 * the one to start with. UpdateVictory then counts down untilNextStep, takes the next step of the
 * running iterator, and asks StepsOf for another part when that one is used up. The chain stops at
 * BringHomeMenu, and BringHomeMenuDone counts the win. Until then TimesWon and HighScore keep
 * their old values, which NewWin and the tally of points rely on.
 */
namespace Nimbrook;

/// <summary>The parts of a victory, in their order.</summary>
public enum LevelCompleteStateID { NONE, PauseBeforeHealDeadLand, HealDeadLand, BringDeadThingsToLife, CreateLifeOnEmptyTiles, UnSummon, LevelWinBanner, StarTally, PointsTally, BringHomeMenu, ReturnToWorldMap }

// What happens between the last merge and the way home. The win is written first; what follows only shows it.
public sealed partial class Level
{
    const float SecondsBeforeHealing = 2, SecondsBetweenRevivals = 0.2f, SecondsBeforeBanner = 2.5f, SecondsBeforeStars = 0.7f, SecondsBetweenStars = 0.3f;
    const float SecondsBeforePoints = 0.2f, SecondsToCount = 0.5f, SecondsBeforeStamp = 0.15f, SecondsBeforeRecord = 0.2f, SecondsBeforePrize = 0.8f;
    const float Tolerance = 0.001f;                         // seconds, so that no frame is lost to rounding
    const float LongestRevival = 3;                         // of all land, or of all new life: where there is much of it, it comes faster
    const float BehindWinner = 0.01f;                       // but before all that lies farther back
    const int CellsThatMayStayEmpty = 5, FramesBetweenTicks = 20;

    /// <summary>
    /// While steps is null this names the part before the next one, since UpdateVictory raises it
    /// first. To skip parts, set it to the last one skipped.
    /// </summary>
    LevelCompleteStateID m_completedState;
    IEnumerator<float>? steps;                              // of this part; each says how many seconds the next one waits

    /// <summary>Null until the level is won.</summary>
    public LevelWin? Win { get; private set; }

    /// <summary>
    /// TimesWon does not include this win yet: after 4 wins the number is 5. CountVictory takes the
    /// larger of the two, so crediting the same record again adds nothing.
    /// </summary>
    LevelWin NewWin => new() { LevelId = ID, WinNumber = Data!.TimesWon + 1 };

    bool IsLeavingAfterVictory => m_completedState >= LevelCompleteStateID.BringHomeMenu;
    /// <summary>
    /// BeginFirstPart and GoOnWithVictory can set a part past the pause before anything runs; the
    /// test of steps keeps this false until then.
    /// </summary>
    bool IsHealingAfterVictory => steps != null && m_completedState > LevelCompleteStateID.PauseBeforeHealDeadLand;      // the merge that wins still counts

    /// <summary>
    /// Looked up anew at each use. When the window is gone the calls fall away and the tallies run
    /// on without it.
    /// </summary>
    static UIPanel_LevelComplete? Screen => CommonUISystem.Instance.Alive()?.uiPanel_LevelComplete;

    void BeginVictory()
    {
        LevelComplete = true;
        if (secondsStayed < SecondsToSettle) LetWinnersShine();
        Win ??= NewWin;
        KeepWin().Forget();

        CloseQuestions();
        if (InLevel_UIEventHandler.Exists) InLevel_UIEventHandler.Instance.HideNonLevelWinUI();
        TomeTip.ForceComplete();
        MusicManager.FadeOut(SecondsBeforeBanner);
        untilNextStep = 0;
        BeginFirstPart();
    }

    /// <summary>Whether to leave, for instance: it was asked during the last merge.</summary>
    static void CloseQuestions()
    {
        if (UIManager.HasUI()) UIManager.Instance.CloseAllUI(progressCB: false);
    }

    void BeginFirstPart()
    {
        // With nothing to revive, the chain starts at UnSummon: the pause, the healing and the new
        // life on empty tiles are passed over.
        bool isAllWell = Board.Instance.DeadCells.Count == 0 && !DrawnObject.GetAllDrawnObjects().Exists(IsDecayed);
        m_completedState = isAllWell ? LevelCompleteStateID.CreateLifeOnEmptyTiles : LevelCompleteStateID.NONE;     // the next part begins
    }

    /// <summary>What has won the level stands in its light, so that everybody sees it.</summary>
    void LetWinnersShine()
    {
        foreach (var thing in DrawnObject.GetDefObject(Data!.LevelCompletion_PrefabName) ?? [])
            if (!thing.Dead) thing.AttachParticles("ParticleRoot_LevelWon", BehindWinner);
    }

    /// <summary>When the merge that won has put everything in its place.</summary>
    async Task KeepWin()
    {
        await Wait.FrameEnd;
        var records = QmSaveLoad.MakeEssentials();
        records[QmSaveLoad.MONSTERS] = OwnedMonsterManager.GetSaveData();
        // Level and victory go into one save, so that a restart finds the won board and its record
        // together. Win is copied because it can change while the store is being written.
        records[QmSaveLoad.GetLevelFileName(ID)] = PlaceRecords.Copy(GetSaveDataObject);
        records[LevelWin.Key] = Win!.Copy();
        QmSaveLoad.SaveTogether(records);
    }

    /// <summary>The level was won before the program ended. Without a record of that victory only the way home is left.</summary>
    void GoOnWithVictory()
    {
        m_state = LevelStateID.Complete;
        Win = LevelWin.Load(ID);
        isWithoutRecord = Win == null;
        Win ??= new() { LevelId = ID, WinNumber = Data!.TimesWon + 1, MenuDone = true };
        if (InLevel_UIEventHandler.Exists) InLevel_UIEventHandler.Instance.HideNonLevelWinUI();
        Points = Math.Max(Points, Win.Points);
        // Once offers are drawn the show is over, and BringHomeMenu comes next; otherwise the
        // parts start again from the beginning.
        if (Win.MenuDone || Win.Offers.Count > 0) m_completedState = LevelCompleteStateID.PointsTally;
        else BeginFirstPart();
    }

    /// <summary>A part that fails is over: the next one begins. Whoever buys gems meanwhile misses nothing.</summary>
    void UpdateVictory()
    {
        // Returns before the countdown, so the wait stands still, too.
        if (UIManager.IsShown(Consts.UIPanel_UberShop)) return;

        untilNextStep -= Time.Delta;
        while (untilNextStep <= Tolerance)
            try
            {
                if (steps != null && steps.MoveNext())
                {
                    // At most one step a frame, even for a wait of 0. The wait is set, not added,
                    // so time overrun is not carried over.
                    untilNextStep = steps.Current;
                    return;
                }
                // ChooseRewards has run, and BringHomeMenuDone makes the last change of state.
                // Without this return the loop would count on through parts that have no steps,
                // and not end.
                if (IsLeavingAfterVictory) return;

                steps = null;
                // The new iterator has not run yet. The wait is still over, so the loop takes its
                // first step in this same frame, and a part with nothing to do costs no time.
                steps = StepsOf(++m_completedState);
            }
            catch (Exception error)
            {
                Log.Error(error, $"in a victory, at {m_completedState}");
                steps = null;
            }
    }

    IEnumerator<float>? StepsOf(LevelCompleteStateID part) => part switch
    {
        LevelCompleteStateID.PauseBeforeHealDeadLand => Pause(),
        LevelCompleteStateID.HealDeadLand => HealDeadLand(),
        LevelCompleteStateID.BringDeadThingsToLife => BringDeadThingsToLife(),
        LevelCompleteStateID.CreateLifeOnEmptyTiles => CreateLifeOnEmptyTiles(),
        LevelCompleteStateID.UnSummon => SayFarewell(),
        LevelCompleteStateID.LevelWinBanner => ShowBanner(),
        LevelCompleteStateID.StarTally => TallyStars(),
        LevelCompleteStateID.PointsTally => TallyPoints(),
        LevelCompleteStateID.BringHomeMenu => ChooseRewards(),
        _ => null,
    };

    static IEnumerator<float> Pause()
    {
        yield return SecondsBeforeHealing;
    }

    static IEnumerator<float> HealDeadLand()
    {
        var dead = Globals.RandomizedListCopy(Board.Instance.DeadCells);
        CorvaneGames.Nimbrook.LevelUtils.Stats.noOfTilesHealedByAutomaticallyAtEnd = dead.Count;
        foreach (var cell in dead)
        {
            yield return SecondsBetween(dead.Count);
            // The cell may have been healed or removed during the wait.
            if (cell && cell.Dead) cell.m_deathComponent!.InstantHeal(s_winDeadTileRestorePointsMult);
        }
    }

    /// <summary>
    /// Up to 15 revivals come 0.2 s apart; 60 come 0.05 s apart, 3 s in all.
    /// </summary>
    static float SecondsBetween(int revivals) => MathF.Min(SecondsBetweenRevivals, LongestRevival / revivals);

    static bool IsDecayed(DrawnObject thing) => thing.IsInAKillableState && thing.Definition is { IsDecayObject: true };

    static IEnumerator<float> BringDeadThingsToLife()
    {
        foreach (var thing in DrawnObject.GetAllDrawnObjects().FindAll(IsDecayed))
        {
            yield return SecondsBetweenRevivals;
            if (!thing.IsDestroyed && IsDecayed(thing) && thing.Definition!.TransformOnLevelWinLootTable!.DropPrefab() is { } fresh) thing.DestroyAndReplaceWith(fresh).Forget();
        }
    }

    static IEnumerator<float> CreateLifeOnEmptyTiles()
    {
        var empty = Board.Instance.EmptyLivingCells;
        if (empty.Count <= CellsThatMayStayEmpty || Globals.TryGetLoot(Globals.RandomElement(PrefabDB.kPrefabNames_DeathToLife)) is not { } life) yield break;

        // With 20 empty cells and 8 drawn to stay empty, 12 are filled, 0.2 s apart. The loop
        // counts on this list shrinking as the board fills.
        int stayEmpty = Globals.RandomInt(CellsThatMayStayEmpty, empty.Count), toFill = empty.Count - stayEmpty;
        while (empty.Count > stayEmpty)
        {
            yield return SecondsBetween(toFill);
            var made = DrawnObject.CreateInFreeCell(life.DropPrefab() ?? "", PrefabDB.Find(PrefabDB.kPrefabName_Particles_SpawnLife), allowLootOrb: false);
            // A creation that is not finished at once, or brings nothing, ends the part; otherwise
            // the loop might go on without ever reaching stayEmpty.
            if (made is not { IsCompletedSuccessfully: true, Result: not null }) yield break;
        }
    }

    /// <summary>Creatures from home go back there.</summary>
    static IEnumerator<float> SayFarewell()
    {
        if (InLevel_UIEventHandler.Exists) InLevel_UIEventHandler.Instance.PlayVezeFireworks();
        SendHelpersHome();
        yield return SecondsBeforeBanner;
    }

    static void SendHelpersHome()
    {
        foreach (var creature in Monster.Monsters.FindAll(static one => one.AwayFromHome)) OwnedMonsterManager.UnSummon(creature).Forget();
    }

    IEnumerator<float> ShowBanner()
    {
        if (!Data!.EverCompleted) Game.Instance.m_levelIDJustCompletedForFirstTime = ID;
        Game.Instance.m_levelJustWon = ID;
        BrevinTween.ShakeCamera_VerticalImpact();
        Data.PlayLevelCompleteSound();
        MusicManager.StartTrackOfVictory();
        Screen.Alive()?.ShowBanner();
        QmAnalyticsHelper.TrackSuccess(this);
        yield return SecondsBeforeStars;
    }

    IEnumerator<float> TallyStars()
    {
        // With 5 places and 3 earned, stars 1 to 3 slam as earned, 4 and 5 as missed.
        var (stars, earned) = Stars;
        Screen.Alive()?.ShowStarPlaces(stars);
        for (int star = 1; star <= stars; star++)
        {
            yield return SecondsBetweenStars;
            Screen.Alive()?.SlamStar(star, star <= earned);
        }
        // The first test keeps a level without stars silent, where 0 of 0 would pass.
        if (stars > 0 && earned >= stars) AudioPlayer.PlaySound("SFX_GotAllStarsOnWinScreen");
    }

    /// <summary>A challenge has one for each round: those that are still to come are no loss.</summary>
    (int Places, int Earned) Stars => Data!.IsChallenge ? (RoundsWon, RoundsWon) : (Data.ActiveStarGoals.Count, Data.GetNumStarGoalsComplete());

    /// <summary>
    /// This win is included: with 3 rounds, the second win gives 2 and a fifth still gives 3.
    /// </summary>
    int RoundsWon => Math.Min(Win!.WinNumber, Data!.ChallengeData.Count);

    /// <summary>Where a prize waits, its window is the only one.</summary>
    bool HasPrize => Data!.IsChallenge && ChallengePrize.Of(Data).Count > 0;

    IEnumerator<float> TallyPoints()
    {
        if (HasPrize)
        {
            yield return SecondsBeforePrize;
            yield break;
        }
        Screen.Alive()?.ShowPoints(Data!.HighScore);
        yield return SecondsBeforePoints;

        float counted = 0;
        for (int frame = 0; counted < SecondsToCount; frame++)
        {
            if (frame % FramesBetweenTicks == 0) AudioPlayer.PlaySound("SFX_WinScreenTickUps");
            // With 1000 points, 0.25 s gives 500. The loop ends before the full time is shown, so
            // the exact total is set after it.
            Screen.Alive()?.CountTo((int)(Points * counted / SecondsToCount));
            yield return 0;
            counted += Time.Delta;
        }
        Screen.Alive()?.CountTo(Points);

        if (ScoreStamp is var stamp and not WinStampTierID.NONE)
        {
            yield return SecondsBeforeStamp;
            Screen.Alive()?.ShowStamp(stamp);
        }
        // HighScore is still that of earlier wins; equalling it is no record.
        if (Points > Data!.HighScore)
        {
            yield return SecondsBeforeRecord;
            Screen.Alive()?.ShowRecord();
        }
        Screen.Alive()?.AskToContinue();
        while (Screen is { IsAsking: true }) yield return 0;
    }

    WinStampTierID ScoreStamp =>
        Points >= Data!.ScoreTarget_Epic ? WinStampTierID.Epic : Points >= Data.ScoreTarget_Great ? WinStampTierID.Great : Points >= Data.ScoreTarget_Good ? WinStampTierID.Good : WinStampTierID.NONE;

    IEnumerator<float> ChooseRewards()
    {
        Win!.Points = Points;
        // The window is off when the victory was taken up again past the tallies, so their results
        // are shown at once.
        if (Screen is { Node.IsOn: false } screen) screen.ShowAll(Stars.Places, Stars.Earned, Points, Data!.HighScore, ScoreStamp);
        if (Win.MenuDone || !InLevel_UIEventHandler.Exists) BringHomeMenuDone();
        else InLevel_UIEventHandler.Instance.SetUpBringHomeMenuState();
        // Makes the method an iterator: its work runs at the first MoveNext, within the try of
        // UpdateVictory.
        yield break;
    }
}
