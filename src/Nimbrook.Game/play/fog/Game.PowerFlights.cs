namespace Nimbrook;

// The light of new creatures flies to the mist. When they glow brightly enough area after area opens: at home the HUD steps aside and the view follows; elsewhere the player plays on.
public sealed partial class Game
{
    const float k_zoomOnLight = 4, SecondsToTurnView = 0.5f;
    const float WiderForNewLand = 1.15f;                // than at the start: the land and the next sign
    const int FirstGlow = 1;                            // lifts the first mist; until then the whole valley was in view
    const float WidestForNewLand = 8.5f;
    static readonly Vector2 mostApart = new(8.5f, 3.6f);        // whoever has just hatched and the sign, to be seen in one picture
    const float SecondsBeforeLift = 0.6f, SecondsToLift = 0.3f, SecondsBeforeFlight = 0.3f, LiftsBy = 0.8f, HigherThanItsSource = 1;
    const float FlightSpeed = 2.8f, ShortestFlight = 0.5f, LongestFlight = 2, Hurry = 0.25f;
    const float SecondsOfJoy = 2.2f;                    // over who has come; then the view may leave
    const float SecondsBeforeMistLifts = 0.1f, SecondsUntilLook = 0.3f;
    const float Unhurried = 0.03f, BehindLight = 0.3f;  // share of the way in 1/60 s: under the hands of somebody who plays, and after a light

    /// <summary>Mist is about to open: the HUD steps aside, and things stand still.</summary>
    public static bool IsFlyDragonToUnFog { get; private set; }

    /// <summary>Or is about to, as soon as who has come was seen.</summary>
    public static bool IsMistOpening => Instance && Instance.isMistOpening;

    /// <summary>The camp glows enough for several areas: all goes faster.</summary>
    public static bool IsSpeedUpFlyAndUnfogTime { get; private set; }

    int CurFlyDragonPowerIconCount, FlyDragonIconDirect = 1;
    int CurWaitInQueueFlyPower;                         // until panels and lessons are over
    bool isMistOpening;
    double joyEnds;
    Routine? opening;

    /// <summary>After the total has risen. Only shows it.</summary>
    public void CheckToUnfogInHomeAreaAfterAddDragonPower(Vector3 from, int addPower)
    {
        if (Board.Instance.FindMinFirstFogAreaInAHomeArea() is not { } area) return;

        joyEnds = Time.Now + SecondsOfJoy;
        from += new Vector3(0, HigherThanItsSource, 0);
        if (isMistOpening || !area.HasEnough) Run(FlyDragonIconToFogArea(from, area, addPower, isWatched: false, showPower: true));
        else OpenWhenNothingIsInTheWay(from, addPower, showPower: true);
    }

    /// <summary>What the camp has gained while the player was away, or what was interrupted.</summary>
    public void CheckToUnfogInHomeAreaOnEnterHome()
    {
        if (CurrentLevel?.Data is not { } level) return;

        foreach (var (group, goal) in level.FogGoals)
            if (Board.Instance.m_fogMap?.Has(group) != true) goal.ForceComplete();
        Board.Instance.m_fogMap?.SetVisibilityOfFogUI();
        CloudDungeon.GoOnWithUnlocking();
        if (!GlowLiftsMist) return;

        FogUnlockPackManager.Instance.ForgetWhatIsStillUnderMist();
        DelayInvoke.DelayDo(() =>
        {
            if (CurrentLevel?.Data != level || Board.Instance.FindMinFirstFogAreaInAHomeArea() is not { HasEnough: true } area) return;

            area.ForceSetTextAndProgressMeter(0);
            OpenWhenNothingIsInTheWay(CameraManager.ScreenCenterWorldCoords, DrawnObject.TotalDragonPower, showPower: false);
        }, SecondsUntilLook);
    }

    void OpenWhenNothingIsInTheWay(Vector3 from, int power, bool showPower)
    {
        CurWaitInQueueFlyPower += power;
        if (CurWaitInQueueFlyPower > power) return;     // the others wait already

        Run(OpenWhenHandIsFree(from, showPower));
    }

    /// <summary>The view would move away below what the player holds.</summary>
    IEnumerator<Wait> OpenWhenHandIsFree(Vector3 from, bool showPower)
    {
        yield return Wait.Until(static () => !MasterObjectMover.IsDraggingObject);
        UIManager.Instance.TryShowTipActionWithoutUI(false, () =>
        {
            int waited = CurWaitInQueueFlyPower;
            CurWaitInQueueFlyPower = 0;
            if (!isMistOpening) opening = Run(OpenMist(from, waited, showPower));
        });
    }

    /// <summary>Goes on for as long as the camp's Glow is enough for the next one.</summary>
    IEnumerator<Wait> OpenMist(Vector3 from, int power, bool showPower)
    {
        if (Board.Instance.FindMinFirstFogAreaInAHomeArea() is not { HasEnough: true } area) yield break;

        bool isWatched = InAHomeArea, isFirst = area.m_fogGoal!.TimesToComplete == FirstGlow;
        float zoomAfter = CameraManager.Instance.Zoom;
        Vector2? newLand = null;
        isMistOpening = true;
        try
        {
            if (isWatched)
            {
                yield return Wait.Until(() => Time.Now >= joyEnds && !MasterObjectMover.IsDraggingObject && !UIManager.HasUI());
                zoomAfter = CameraManager.Instance.Zoom;
                StepAside(true);
                CameraManager.Instance.CameraView(k_zoomOnLight, SecondsToTurnView);
            }
            while (true)
            {
                if (!IsFlyDragonToUnFog) ComeIntoView(area);
                if (IsFlyDragonToUnFog && area.IsShownReady)     // its light was counted long ago
                {
                    CameraManager.Instance.MoveTo(area.m_drawnObject.Position2D, SecondsToTurnView);
                    yield return Wait.Seconds(SecondsToTurnView);
                }
                else yield return Wait.For(FlyDragonIconToFogArea(from, area, power, IsFlyDragonToUnFog, showPower));
                yield return Wait.Until(() => !area || CurFlyDragonPowerIconCount == 0 && !area.isAddingPower);
                if (!area || !area.HasEnough) break;

                IsSpeedUpFlyAndUnfogTime |= Board.Instance.FindMinThirdFogAreaInAHomeArea() is { m_fogGoal.TimesToComplete: var third } && third < DrawnObject.TotalDragonPower;
                yield return Wait.Seconds(SecondsBeforeMistLifts);
                from = area.DragonPowerIcon!.WorldPosition;
                int used = area.m_fogGoal!.TimesToComplete;
                area.Unfog();
                yield return Wait.Until(() => !area);
                newLand = Globals.Vec2(from);
                if (used >= DrawnObject.TotalDragonPower || Board.Instance.FindMinFirstFogAreaInAHomeArea() is not { } next) break;

                next.ForceSetTextAndProgressMeter(used);
                (area, power, showPower) = (next, Math.Min(next.m_fogGoal!.TimesToComplete, DrawnObject.TotalDragonPower) - used, false);
            }
            if (InAnEventArea) yield return Wait.For(GrowWithLand());
            else if (IsFlyDragonToUnFog && newLand is { } land)  // and not the mist beyond
            {
                var view = (land + CameraManager.MiddleOfCamp) / 2;
                var camera = CameraManager.Instance;
                zoomAfter = CommonUISystem.ZoomToNextSign(view, MathF.Max(isFirst ? 0 : zoomAfter, camera.StartingZoom * WiderForNewLand));
                camera.OfferView(CommonUISystem.ClearOfHud(view, zoomAfter), zoomAfter);     // he may take hold of something already
            }
        }
        finally
        {
            isMistOpening = IsSpeedUpFlyAndUnfogTime = false;
            if (IsFlyDragonToUnFog)
            {
                CameraManager.Instance.Alive()?.CameraView(zoomAfter, SecondsToTurnView);
                StepAside(false);
            }
        }
    }

    /// <summary>The view moves only for mist that lifts, and when it has to: somebody plays there.</summary>
    static void ComeIntoView(Component_FogArea area)
    {
        if (area.m_fogGoal!.TimesToComplete > DrawnObject.TotalDragonPower) return;

        var (camera, sign) = (CameraManager.Instance, area.m_drawnObject.Position2D);
        if (!camera.Shows(sign) && !MasterObjectMover.IsDraggingObject) camera.OfferView(CommonUISystem.ClearOfHud((sign + CameraManager.MiddleOfCamp) / 2, camera.Zoom), camera.Zoom);
    }

    /// <summary>The more land there is, the more of it is seen, as far as things can still be told apart. Without mist all of it lies in the middle.</summary>
    static IEnumerator<Wait> GrowWithLand()
    {
        yield return Wait.Until(static () => !MasterObjectMover.IsDraggingObject);
        var camera = CameraManager.Instance;
        float zoom = MathF.Max(camera.Zoom, MathF.Min(camera.Zoom * WiderForNewLand, WidestForNewLand));
        camera.OfferView(Board.Instance.FindMinFirstFogAreaInAHomeArea() ? CommonUISystem.ClearOfHud(camera.Position2D, zoom) : CommonUISystem.BelowTrack(CameraManager.MiddleOfCamp, zoom), zoom, Unhurried);
    }

    /// <summary>Somebody plays on: the land is his again, and the mist lifts without the view.</summary>
    internal static void StopWatchingMist()
    {
        CameraManager.Instance.HoldStill();
        StepAside(false);
    }

    static void StepAside(bool aside)
    {
        IsFlyDragonToUnFog = aside;
        CommonUISystem.Instance.BlockAllInputEvent(aside);
        if (UIPanel_MainPanel.Current is not { } hud || IsChangingScenes) return;

        if (aside) hud.HideMainPanelAnimation(by: Instance);
        else
        {
            hud.ShowMainPanelAnimation(by: Instance);
            UIManager.Instance.ProgressCallBack().Forget();     // what waited for the mist
        }
    }

    /// <summary>What it brings is counted on arrival; what never arrives is there all the same.</summary>
    IEnumerator<Wait> FlyDragonIconToFogArea(Vector3 start, Component_FogArea area, int addPower, bool isWatched, bool showPower)
    {
        var end = area.DragonPowerIcon!.WorldPosition;
        CurFlyDragonPowerIconCount++;
        try
        {
            if (PrefabDB.Find("SceneWorldUITitle_ElfPoweCollect").Alive()?.Create() is { } light) yield return Wait.For(Fly(light, start, end, showPower ? addPower : 0, isWatched));
        }
        finally { CurFlyDragonPowerIconCount--; }
        if (!area) yield break;

        area.AddDragonPower(addPower);
        if (CurFlyDragonPowerIconCount == 0) area.CountRest();
        AudioPlayer.PlaySound("add_elfpower");
        PrefabDB.Find("ParticleSystem_HomeLand_UnlockGlow").Alive()?.Create().WorldPosition = end;
    }

    /// <summary>It lifts off, waits for a breath, and goes on an arc, to alternating sides. The view only follows where it has to.</summary>
    IEnumerator<Wait> Fly(Node light, Vector3 start, Vector3 end, int number, bool isWatched)
    {
        float pace = IsSpeedUpFlyAndUnfogTime ? Hurry : 1, distance = Vector2.Distance(Globals.Vec2(start), Globals.Vec2(end));
        float height = distance / 6 * FlyDragonIconDirect, seconds = Math.Clamp(distance / FlightSpeed, ShortestFlight, LongestFlight) * pace;
        FlyDragonIconDirect = -FlyDragonIconDirect;

        (light.WorldPosition, light.Scale) = (start, default);
        var text = light.Child("Text")!;
        (text.IsOn, text.Get<Label>()!.Text) = (number > 0, $"+{number}");
        var way = Globals.Vec2(end - start);
        bool isFollowed = isWatched && (MathF.Abs(way.X) > mostApart.X || MathF.Abs(way.Y) > mostApart.Y);
        if (isWatched)
        {
            CameraManager.Instance.MoveTo(Globals.Vec2(start) + (isFollowed ? default : way / 2), SecondsToTurnView);
            yield return Wait.Seconds(SecondsBeforeLift * pace);
        }

        start += new Vector3(0, LiftsBy, 0);
        if (isFollowed && IsFlyDragonToUnFog) CameraManager.Instance.MoveTo(Globals.Vec2(start), SecondsToLift * pace);
        Tween.Scale(light, Vector3.One, SecondsToLift * pace).With(Ease.OutSine);
        Tween.Move(light, start, SecondsToLift * pace, world: true).With(Ease.OutSine);
        AudioPlayer.PlaySound("lotto_common");
        yield return Wait.Seconds((SecondsToLift + SecondsBeforeFlight) * pace);

        text.IsOn = false;
        for (float time = 0; time < seconds && light; time += Time.Delta)
        {
            float share = 1 - MathF.Cos(time / seconds * MathF.PI / 2);
            light.WorldPosition = MyMathFunc.Parabola(start, end, height, share) with { Z = 0 };
            if (isFollowed && IsFlyDragonToUnFog) CameraManager.Instance.SwoopTo(Globals.Vec2(light.WorldPosition), speed: BehindLight);
            yield return Wait.Frame;
        }
        light.Destroy();
    }

    /// <summary>The player leaves, whatever is in the air.</summary>
    internal void ForgetPowerFlights()
    {
        opening?.Stop();
        opening = null;
        CurWaitInQueueFlyPower = 0;
    }
}
