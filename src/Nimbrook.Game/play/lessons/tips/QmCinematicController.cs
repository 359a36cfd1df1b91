namespace Nimbrook;

/// <summary>For a moment there is only the land, between two dark bars: the interface steps back and the view comes closer.</summary>
public sealed class QmCinematicController : Component
{
    const float BarSeconds = 0.3f, SecondsToZoomBack = 1;
    const float SecondsToComeNear = 1, SecondsOfJoy = 1.5f, FireworksAbove = 1.6f;
    const float StillThere = 1;                         // unless the player has moved the view himself
    const int Fireworks = 2;

    public Node TopBlackBar = null!, BottomBlackBar = null!;

    float barHeight;
    float? zoomBefore;
    (Vector2 Before, Vector2 Joy)? places;              // where the view came from, and what it was shown
    Routine? ending;

    public bool IsInCinematic { get; private set; }

    protected override void OnCreated() => barHeight = TopBlackBar.Get<Widget>()!.Size.Y;

    /// <summary>What has just happened is worth a look, unless there is something to look at already.</summary>
    public static void Celebrate(float zoom)
    {
        if (InLevel_UIEventHandler.Instance.QmCinematicController is { } cinema && cinema.TryStartCinematic(SecondsToComeNear, zoom)) cinema.EndCinematic(SecondsOfJoy);
    }

    /// <summary>The same, with all that shines and rumbles.</summary>
    public static void CelebrateLoudly(Vector2 place, float zoom)
    {
        BrevinTween.ShakeCamera_VerticalImpact();
        if (CameraManager.Instance.Alive() is { } camera)
        {
            if (InLevel_UIEventHandler.Instance.QmCinematicController is { IsInCinematic: false } cinema) cinema.places = (camera.Position2D, place);
            camera.SwoopTo(place);
        }
        Celebrate(zoom);
        Globals.Instance.WaitThenDo(SecondsToComeNear, () => Globals.Instance.PlayFireworksAt(Fireworks, place + new Vector2(0, FireworksAbove)), abortIfSceneChanges: true);
    }

    /// <summary>False while it is on already. It stays on until somebody ends it.</summary>
    public bool TryStartCinematic(float transitionTime, float zoom)
    {
        if (IsInCinematic) return false;

        IsInCinematic = InputManager.IsZoomDisabled = Node.IsOn = true;
        UIPanel_MainPanel.Current?.HideMainPanelAnimation();
        Slide(0, 1);
        if (CameraManager.Instance.Alive() is { } camera)
        {
            zoomBefore = camera.Zoom;
            camera.CameraView(zoom, transitionTime);
        }
        return true;
    }

    public void EndCinematic(float delay)
    {
        ending?.Stop();
        ending = DelayInvoke.DelayDo(() => Slide(1, 0).Then(End), delay);
    }

    /// <summary>At once, for the place is left.</summary>
    public void End()
    {
        if (!IsInCinematic) return;

        ending?.Stop();
        IsInCinematic = InputManager.IsZoomDisabled = Node.IsOn = false;
        if (Game.Instance.CurrentLevel is not { m_state: LevelStateID.Complete }) UIPanel_MainPanel.Current?.ShowMainPanelAnimation();
        if (zoomBefore is { } zoom && CameraManager.Instance.Alive() is { } camera)
        {
            if (places is { } view && Vector2.Distance(camera.Position2D, camera.Reachable(view.Joy)) < StillThere) camera.OfferView(view.Before, zoom);
            else camera.CameraView(zoom, SecondsToZoomBack);
        }
        (zoomBefore, places) = (null, null);
    }

    Tween Slide(float from, float to) => Tween.Value(from, to, BarSeconds, share =>
    {
        if (!this) return;

        TopBlackBar.Position = new(0, barHeight * (1 - share), 0);
        BottomBlackBar.Position = new(0, -barHeight * (1 - share), 0);
    });
}
