namespace Nimbrook;

// What the HUD does when a place has loaded, in this order. Whoever builds a step writes its method where it belongs.
public sealed partial class CommonUISystem
{
    const int Steps = 37;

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
            case 4: BeginRun(); break;
            case 5: CloseStartScreen(); break;
            case 6: LiftCurtain(); break;
            case 7: CheckShopLesson(); break;
            case 8: ShowSettingsAndMail(); break;
            case 9: ShowFriendsAndRanks(); break;
            case 10: ShowMergeAssistant(); break;
            case 11: TellOfSubscription(); break;
            case 12: ShowCurrencyBars(); break;
            case 13: RefreshCurrencyBars(level); break;
            case 14: ShowPoints(level); break;
            case 15: ShowBagAndVictoryChests(); break;
            case 16: ShowPass(); break;
            case 17: ShowLevelButtons(level); break;
            case 18: ShowShop(level); break;
            case 19: ShowBook(level); break;
            case 20: ShowOrHide_CommonBtn(level); break;
            case 21: ClearObjectInfoBar(); break;
            case 22: ShowLockButtons(level); break;
            case 23: RememberStars(); break;
            case 24: GiveWhatWaited(); break;
            case 25: CheckVideosOfToday(); break;
            case 26: CheckTutorials(); break;
            case 27: ShowArea(level); break;
            case 28: HideEvents(); break;
            case 29: CheckEvents(); break;
            case 30: CheckPacks(); break;
            case 31: AskForFriends(); break;
            case 32: CheckAndRemoveTapArrow(level); break;
            case 33: StampTime(); break;
            case 34: CheckCampName(); break;
            case 35: AskForPurchases(level); break;
            case 36: AllowSaving(); break;
            case 37: ShowWaitingPanels(); break;
        }
    }

    partial void StopCheckingTutorials();
    partial void PreparePayments();
    partial void ShowMainPanel();
    partial void BeginRun();
    partial void CloseStartScreen();
    partial void LiftCurtain();
    partial void CheckShopLesson();
    partial void ShowSettingsAndMail();
    partial void ShowFriendsAndRanks();
    partial void ShowMergeAssistant();
    partial void TellOfSubscription();
    partial void ShowCurrencyBars();
    partial void RefreshCurrencyBars(LevelData level);
    partial void ShowPoints(LevelData level);
    partial void ShowBagAndVictoryChests();
    partial void ShowPass();
    partial void ShowLevelButtons(LevelData level);
    partial void ShowShop(LevelData level);
    partial void ShowBook(LevelData level);
    partial void ShowOrHide_CommonBtn(LevelData level);
    partial void ClearObjectInfoBar();
    partial void ShowLockButtons(LevelData level);
    partial void RememberStars();
    partial void GiveWhatWaited();
    partial void CheckVideosOfToday();
    partial void CheckTutorials();
    partial void ShowArea(LevelData level);
    partial void HideEvents();
    partial void CheckEvents();
    partial void CheckPacks();
    partial void AskForFriends();
    partial void CheckAndRemoveTapArrow(LevelData level);
    partial void StampTime();
    partial void CheckCampName();
    partial void AskForPurchases(LevelData level);
    partial void AllowSaving();
    partial void ShowWaitingPanels();
}
