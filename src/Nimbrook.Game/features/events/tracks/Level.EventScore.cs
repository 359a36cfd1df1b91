using CorvaneGames.Nimbrook.Goals;
using MyGame.Task;

namespace Nimbrook;

public sealed partial class Level
{
    const float SecondsUntilSaved = 0.3f, SecondsBetweenVolleys = 1.5f;
    const int Volleys = 3, FireworksOfVolley = 4;

    /// <summary>The only writer of the points of a driftland.</summary>
    public void UpdateEventLevelScore(int delta, bool autoSave)
    {
        if (EventArea.Here is not { } area) return;

        if (Array.Exists(Features.All, static feature => feature.PointsAreVoid?.Invoke() == true)) (Points, Data!.HighScore) = (0, -1);
        else
        {
            Points = Math.Max(0, Points + delta);
            Data!.HighScore = Math.Max(Data.HighScore, Points);
        }
        int before = area.Track.ReachedSteps;
        bool isNewStep = area.Track.ScoreUpdated(Points);
        foreach (var activity in new[] { TaskActivity.Event, area.IsFestival ? TaskActivity.FestivalEvent : TaskActivity.CommonEvent })
        {
            GameTaskHandler.TryTriggerAction(GameActionTypeID.ActivityReachScore, activity, Points, isTotal: true);
            if (!isNewStep) continue;

            GameTaskHandler.TryTriggerAction(GameActionTypeID.ActivityReachLevel, activity, area.Track.ReachedSteps, isTotal: true);
            GameTaskHandler.TryTriggerAction(GameActionTypeID.ActivityFinishTask, activity, area.Track.ReachedSteps - before, isTotal: false);
        }
        EventLevelScoreRewardPanel.Refresh();
        LevelSky.Current.Alive()?.Warm(area.Track.ReachedSteps / (float)Math.Max(1, area.Track.Steps.Count), isSeen: isNewStep && autoSave);
        SkyLanterns.Show(area.Track.ReachedSteps, isSeen: isNewStep && autoSave);
        if (isNewStep && autoSave) LanternIsLit(area);
        if (isNewStep && area.Track.IsFullLevel) UIManager.Instance.Alive()?.TryShowTipActionWithoutUI(canChangeScene: false, Feast);   // a box of the shop may have lit it
        if (autoSave && delta > 0) Game.Instance.SaveLevelOrCamp(SecondsUntilSaved, force: false);
    }

    /// <summary>The land has been waiting for it, too.</summary>
    static void LanternIsLit(EventArea area)
    {
        AudioPlayer.PlaySound("SFX_FogAreaCompleted");
        foreach (var festling in Monster.ActiveMonsters) MonsterAnim.Play(festling, "happy");
        FrozenLake.FreezeOver();
        Toast.ShowTip(LanguageManager.GetText("Event/LanternLit").With(area.Track.ReachedSteps, area.Track.Steps.Count), InfoTextColorID.Yellow, Toast.TextTypeID.Text);
    }

    /// <summary>All lanterns burn. The sky has its feast, and nobody has to stop for it.</summary>
    static void Feast()
    {
        SkyLanterns.Feast();
        for (int i = 0; i < Volleys; i++)
            Globals.Instance.WaitThenDo(i * SecondsBetweenVolleys, static () => Globals.Instance.PlayFireworksAt(FireworksOfVolley, Globals.Vec2(CameraManager.ScreenCenterWorldCoords)), abortIfSceneChanges: true);
        Globals.Instance.WaitThenDo(Volleys * SecondsBetweenVolleys, static () => UIPanel_MainPanel.Current?.ShowBanner(LanguageManager.GetText("Event/WhatALight")), abortIfSceneChanges: true);
    }
}
