namespace Nimbrook;

// What the HUD does when a place has loaded, in this order. Whoever builds a step writes its method where it belongs.
public sealed partial class CommonUISystem
{
    const int Steps = 27;

    /// <summary>Shows what belongs to the place. A step that fails does not keep the player out.</summary>
    public void ResetMainPanel_ForLevelOrHome(LevelData level)
    {
        for (int step = 1; step <= Steps; step++)
            try { Reset(step, level); }
            catch (Exception error) { Log.Error(error, $"step {step} of the HUD for {level.LevelID}"); }
    }

    void Reset(int step, LevelData level)
    {
        switch (step)
        {
            case 1: StopCheckingTutorials(); break;
            case 2: PreparePayments(); break;
            case 3: ShowMainPanel(); break;
            case 4: ShowButtons(); break;
            case 5: ShowNextSign(level); break;
            case 6: BeginRun(); break;
            case 7: CloseStartScreen(); break;
            case 8: LiftCurtain(); break;
            case 9: TellOfSubscription(); break;
            case 10: RefreshCurrencyBars(); break;
            case 11: ShowPoints(); break;
            case 12: ShowOrHide_CommonBtn(); break;
            case 13: ShowLock(); break;
            case 14: ClearObjectInfoBar(); break;
            case 15: RememberStars(); break;
            case 16: GiveWhatWaited(); break;
            case 17: CheckVideosOfToday(); break;
            case 18: CheckTutorials(); break;
            case 19: ShowArea(level); break;
            case 20: CheckEvents(); break;
            case 21: AskForFriends(); break;
            case 22: CheckAndRemoveTapArrow(level); break;
            case 23: StampTime(); break;
            case 24: CheckCampName(); break;
            case 25: AskForPurchases(level); break;
            case 26: AllowSaving(); break;
            case 27: ShowWaitingPanels(); break;
        }
    }

    partial void StopCheckingTutorials();
    partial void PreparePayments();
    partial void ShowMainPanel();
    partial void ShowButtons();
    partial void ShowNextSign(LevelData level);
    partial void BeginRun();
    partial void CloseStartScreen();
    partial void LiftCurtain();
    partial void TellOfSubscription();
    partial void RefreshCurrencyBars();
    partial void ShowPoints();
    partial void ShowOrHide_CommonBtn();
    partial void ShowLock();
    partial void ClearObjectInfoBar();
    partial void RememberStars();
    partial void GiveWhatWaited();
    partial void CheckVideosOfToday();
    partial void CheckTutorials();
    partial void ShowArea(LevelData level);
    partial void CheckEvents();
    partial void AskForFriends();
    partial void CheckAndRemoveTapArrow(LevelData level);
    partial void StampTime();
    partial void CheckCampName();
    partial void AskForPurchases(LevelData level);
    partial void AllowSaving();
    partial void ShowWaitingPanels();
}
