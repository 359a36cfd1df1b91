namespace Nimbrook;

// The camp of a neighbour. It lies on the land of the player's own and is built like that, from the neighbour's records.
public sealed partial class Game
{
    ulong guidsAtHome;

    /// <summary>Not while he is on his way elsewhere, or his own place cannot be saved.</summary>
    public bool CanVisit => !isChangingPlace && !QmSaveLoad.BlockSave(true) && CurrentLevel is { m_state: LevelStateID.Playing };

    /// <summary>Takes the player to the camp of which <see cref="FirestoreSocialDataManager"/> has read everything else.</summary>
    public void LoadFriendCamp(SaveData_Level camp)
    {
        if (!CanVisit) return;

        FirestoreSocialDataManager.LastStateIn = InACommonEventArea ? LastState.InEvent : InAFestivalArea ? LastState.Infestival : InDemonIsland ? LastState.OnShore : LastState.InHome;
        if (InHomeCampArea) CurrentLevel!.NoteFigures();
        guidsAtHome = DrawnObject.s_guidCounter;
        ChangePlace($"the camp of {FirestoreSocialDataManager.VisitFirebaseId}", () => Visit(camp), RecoverFromVisit).Forget();
    }

    async Task<bool> Visit(SaveData_Level camp)
    {
        ShowScreenTransition(LanguageManager.GetText("Script/Load_EnteringFriendCamp").With(FirestoreSocialDataManager.VisitUserData?.gardenName));
        await Leave(GameStateID.LoadingFriendCamp, saves: true);
        await OpenLevelScene();
        GameState = GameStateID.InFriendCamp;
        var level = await Level.Load(Consts.LEVEL_HOME, camp);
        IsChangingScenes = false;
        level.m_state = LevelStateID.Playing;
        InputManager.allowDrag = true;
        CameraManager.Instance.PrepareForLevel(isLocked: false);
        LevelSky.Current.Alive()?.Show(level.Data!);
        MapElementsManager.LoadDailyQuestPrefab();
        QmDailyChestsManager.OnVisitCamp();
        UIPanel_FriendCamp.Show();
        MusicManager.StartTrack();
        HideScreenTransition();
        TryTrackPlayTime();
        return true;
    }

    void RecoverFromVisit()
    {
        CurrentLevel = null;
        nextRequest ??= Consts.LEVEL_HOME;
        UIManager.Instance.returnHomeCallBack ??= static () => UIManager.ShowUIFloatingText(LanguageManager.GetText("Dialogs/Friend_NoPlayerInformation"));
    }

    /// <summary>Back to where he came from, if that is still there.</summary>
    public void LeaveFriendCamp()
    {
        var area = FirestoreSocialDataManager.LastStateIn switch { LastState.InEvent => EventArea.Event, LastState.Infestival => EventArea.Festival, _ => null };
        if (area is { IsRunning: true }) EventVisit.Enter(area);
        else if (FirestoreSocialDataManager.LastStateIn == LastState.OnShore) LevelManager.Instance.EnterIslandLevel();
        else Request_LoadHome(false);
    }

    /// <summary>All that was made there has gone.</summary>
    partial void LookAfterVisit()
    {
        if (GameState == GameStateID.InFriendCamp && AndroidBackButtonOrESCPressed()) UIPanel_FriendCamp.TakeBackKey();
    }

    partial void EndVisit()
    {
        if (!isVisiting) return;

        isVisiting = false;
        DrawnObject.s_guidCounter = guidsAtHome;
        UIPanel_FriendCamp.Hide();
    }
}
