namespace Nimbrook;

/// <summary>Mist of the Far Shore. Horns lift it, area by area, when the one before is free and the thing it waits for was found.</summary>
public sealed class ShoreMist : MistKey
{
    const int ShownAtOnce = 3;                          // areas that horns lift
    const float ThinMistOnShore = 0.588f, ThinMistOverRichLand = 0.45f;
    const float SecondsOfPulse = 0.5f, PulseGrowth = 1.06f, SecondsOfArrow = 3, SecondsOfHint = 3;
    const float SecondsOfTrail = 1.3f, SpeedOfView = 0.045f;
    const float LessGreen = 0.94f, LessBlue = 0.6f;     // golden: mist that is pointed at

    static readonly Vector2 secondArea = new(15.5f, 11.5f);   // in the world: the second area as it opens for the first time

    readonly DemonIslandFogDefinition shore;
    Component_IslandFogLock? m_islandFogLock;
    int hornsShown = -1;
    bool? wasUnlockable;
    bool isLit;

    ShoreMist(Component_FogArea area, DemonIslandFogDefinition shore) : base(area)
    {
        this.shore = shore;
        if (Area.DragonPowerIcon.Alive()?.Get<Sprite>() is { } icon) icon.Picture = Assets.Get<Picture>("icon_horn");
    }

    public static ShoreMist? Over(Component_FogArea area) => DemonIslandFogDefinition.TryGetDefinition(area.m_fogGroup, out var shore) ? new(area, shore!) : null;
    public static ShoreMist? At(FogGroupID group) => Board.Instance.GetFogArea(group).Alive()?.Key as ShoreMist;

    /// <summary>Horns lift it. Land that is for sale asks for nothing but its price.</summary>
    public override int Have => Area.IsAnyPremiumType ? Area.Need : Math.Min(Area.Need, Currencies.IslandPower);

    public override bool ShowsGlow => false;
    public override float SecondsBetweenBanks => 0.01f;
    public override MatchObjectDefinition? WaitsFor => shore.Missing;

    /// <summary>Nothing but horns, or money, keeps its land from the player.</summary>
    public bool IsUnlockable => shore.IsIslandFogUnlock;

    public bool CanLift => IsUnlockable && !Area.IsAnyPremiumType && !Area.m_inCompletionPhase && Currencies.IslandPower >= Area.Need;

    /// <summary>The next three, and land that is for sale.</summary>
    public override void ShowInTurn()
    {
        int before = Board.Instance.m_fogMap!.FogAreas.Values.Count(
            other => !other.IsAnyPremiumType && other is { m_inCompletionPhase: false } && other.m_fogGroup < Area.m_fogGroup);
        Area.m_drawnObject.m_root!.IsOn = Area.IsAnyPremiumType ? Area.IsOffered : before < ShownAtOnce;
        if (!Area.m_drawnObject.m_root.IsOn) HideShoreSigns();
        else (hornsShown, wasUnlockable) = (-1, null);
    }

    void HideShoreSigns()
    {
        CancelHightScale();
        m_islandFogLock.Alive()?.Node.Destroy();
        Area.KillProgressMeter();
    }

    /// <summary>Horns come, things are found and areas open at any time.</summary>
    public override void OnFrame()
    {
        if (Area.m_inCompletionPhase || !Area.m_drawnObject.Node.IsShown) return;

        m_islandFogLock.Alive()?.Node.IsOn = Area.IsWholeInView;
        int horns = Currencies.IslandPower;
        bool isUnlockable = IsUnlockable;
        if (hornsShown == horns && wasUnlockable == isUnlockable) return;

        bool isNew = wasUnlockable == false && isUnlockable;
        (hornsShown, wasUnlockable) = (horns, isUnlockable);
        ShowShoreSigns(isUnlockable);
        if (isNew) Welcome();
    }

    void ShowShoreSigns(bool isUnlockable)
    {
        bool asksForThing = !isUnlockable && !Area.IsAnyPremiumType && shore.PremiseName != "" && !shore.IsPremiseFound;       // all else one learns from a touch
        Area.Sign.Alive()?.IsOn = isUnlockable || asksForThing;
        Area.LockIcon.Alive()?.IsOn = false;
        Area.SignBoard.Alive()?.IsOn = isUnlockable;
        Area.InfoIcon.Alive()?.IsOn = isUnlockable && !Area.IsAnyPremiumType;
        Area.TextObjectToggler.Alive()?.Node.IsOn = isUnlockable;
        if (isUnlockable)
        {
            m_islandFogLock.Alive()?.Node.Destroy();
            ShowHorns();
        }
        else
        {
            Area.KillProgressMeter();
            if (!asksForThing) m_islandFogLock.Alive()?.Node.Destroy();
            else if (!m_islandFogLock) m_islandFogLock = Component_IslandFogLock.PutOver(Area.m_drawnObject, shore.PremiseName);
        }
        if (isUnlockable || Area.IsAnyPremiumType) Area.ShowLandThroughMist(Area.IsAnyPremiumType ? ThinMistOverRichLand : ThinMistOnShore);
        Pulse(Area.m_drawnObject.m_root!, CanLift);
    }

    /// <summary>Land that is for sale invites to a look, as in the camp: what it costs is told behind that.</summary>
    void ShowHorns()
    {
        if (Area.IsAnyPremiumType)
        {
            Area.DragonPowerIcon.Alive()?.IsOn = false;
            Area.TextObjectToggler.Alive()?.Text = LanguageManager.GetText("Mist/Look");
            Area.TextObjectToggler.Alive()?.Node.Position = Area.TextObjectToggler!.Node.Position with { X = 0 };
            return;
        }

        Area.AttachProgressBar();
        int horns = Math.Min(Area.Need, Currencies.IslandPower);
        Area.m_fogGoal!.TimesDoneSoFar = horns;
        Area.m_progressMeter.Alive()?.ProgressBarSlider.Alive()?.Value = (float)horns / Area.Need;
        Area.TextObjectToggler.Alive()?.Text = $"{horns} / {Area.Need}";
    }

    /// <summary>Its lock has just gone. A light flies there from what it waited for, and the view follows, unless the player is busy.</summary>
    void Welcome()
    {
        bool isBusy = UI_TutorManager.Instance.IsTutoring() || UIManager.HasUI() || MasterObjectMover.IsDraggingObject;
        if (isBusy || Area.IsAnyPremiumType || PrefabDB.Find("ParticleSystem_DemonIsland_UnlockTrail").Alive()?.Create() is not { } trail)
        {
            Glow();
            return;
        }

        var found = DrawnObject.GetDefObject(shore.PremiseName)?.Find(static one => one is { Dead: false, InFog: false });
        trail.WorldPosition = new(found.Alive()?.DrawnCenter is { } at ? Globals.Vec2(at) : CameraManager.Instance.Position2D, 0);
        CameraManager.Instance.SwoopTo(Area.m_fogGroup == FogGroupID.DI2 ? secondArea : Area.m_drawnObject.Position2D, speed: SpeedOfView);
        Tween.Move(trail, new(Area.m_drawnObject.Position2D, 0), SecondsOfTrail, world: true).With(Ease.InOutSine).Then(() =>
        {
            trail.Destroy();
            if (!Area) return;

            Glow();
            Light(SecondsOfHint);
        });
    }

    void Glow()
    {
        if (PrefabDB.Find("ParticleSystem_DemonIsland_UnlockGlow").Alive()?.Create() is { } glow) glow.WorldPosition = Area.m_drawnObject.Position3D;
        AudioPlayer.PlaySound("SFX_FogAreaCompleted");
    }

    static void Pulse(Node node, bool isOn)
    {
        if (isOn == Tween.Count(node, nameof(Pulse)) > 0) return;

        Tween.Stop(node, nameof(Pulse));
        node.Scale = Vector3.One;
        if (isOn) Tween.Scale(node, new(PulseGrowth), SecondsOfPulse).With(Ease.InOutSine, Repeat.PingPong).Named(nameof(Pulse));
    }

    public override void Tapped()
    {
        if (UI_TutorManager.Instance.IsTutoring() && !UI_TutorManager.Instance.IsTutoring(TutorStep.Tip_DemonIsland_EvilFog)) return;

        BrevinTween.PunchScale(Area.m_drawnObject, nameof(Tapped));
        if (!IsUnlockable) TellWhatIsMissing();
        else if (Area.IsAnyPremiumType) ExLandC.Instance.Offer(Area);
        else Component_UnlockMist.ShowOver(this);
    }

    /// <summary>The area before it, or the thing that was not found yet.</summary>
    public void TellWhatIsMissing()
    {
        if (shore.IsRequestOpen) At(shore.RequestFogGroupId)?.PointAtThis();
        else UIPanel_DemonIsland_CloudLockInfo.Open(shore.PremiseName);
    }

    /// <summary>Somebody has tapped the mist behind it. When that waits for another one, the first of them is shown.</summary>
    void PointAtThis()
    {
        if (shore.IsRequestOpen && At(shore.RequestFogGroupId) is { } before)
        {
            before.PointAtThis();
            return;
        }

        CameraManager.Instance.SwoopTo(Area.m_drawnObject.Position2D);
        Light(SecondsOfHint);
        if (CanLift) Area.m_drawnObject.AddTapArrowObstacle(SecondsOfArrow);
        if (FloatingTextVexa.currentShowingCount == 0) UIManager.ShowUIFloatingText(LanguageManager.GetText("UI/DemonIsland/FogUnlockTip1"));
    }

    /// <summary>Its mist breathes, so that one sees how far it reaches.</summary>
    public void ShowHightScale()
    {
        if (isLit || Area.m_inCompletionPhase) return;

        isLit = true;
        foreach (var bank in Area.Fog)
            if (bank.Node.Get<Sprite>() is { } mist)
                Tween.Tint(mist, new(mist.Color.R, mist.Color.G * LessGreen, mist.Color.B * LessBlue, mist.Color.A), SecondsOfPulse)
                    .With(Ease.InOutSine, Repeat.PingPong).Named(nameof(ShowHightScale));
    }

    public void CancelHightScale()
    {
        if (!isLit) return;

        isLit = false;
        Area.m_drawnObject.TryRemoveTapArrow();
        foreach (var bank in Area.Fog)
            if (bank && bank.Node.Get<Sprite>() is { } mist)
            {
                Tween.Stop(bank.Node, nameof(ShowHightScale));
                mist.Color = Color.White with { A = mist.Color.A };
            }
    }

    void Light(float seconds)
    {
        ShowHightScale();
        DelayInvoke.DelayDo(() => { if (Area) CancelHightScale(); }, seconds);
    }

    public void ShowClearFogPanelForTutor()
    {
        Component_UnlockMist.ShowOver(this);
        Component_UnlockMist.PointAtButton();
    }

    /// <summary>Horns for land, in one step.</summary>
    public void LiftWithHorns()
    {
        if (Area.m_inCompletionPhase || !IsUnlockable || Area.IsAnyPremiumType) return;
        if (Currencies.IslandPower < Area.Need)
        {
            if (shore.PremiseName == "") UIManager.ShowUIFloatingText(LanguageManager.GetText("UI/DemonIsland/HornNumTip"));     // later the arrow is enough
            UIPanel_MainPanel.Current.Alive()?.PointAtHorns();
            return;
        }

        CancelHightScale();
        Trade.Pay(CurrencyID.IslandPower, Area.Need, null, () =>
        {
            LocalDB.UpdateIslandPowerSpendInOneDay(IslandPowerSpendTo.UnlockArea, Area.Need);
            DemonIslandManager.Instance.UpdateFogArea_Horn(Area.m_fogGroup);
            Area.Unfog();
            Lessons.Deed(TutorStep.Tip_DemonIsland_EvilFog);
        });
    }

    /// <summary>For developers: whatever it asks for.</summary>
    internal static void LiftNextOnShore() => Board.Instance.m_fogMap?.FogAreas.Values
        .Where(static area => area is { Key: ShoreMist, IsAnyPremiumType: false, m_inCompletionPhase: false })
        .MinBy(static area => area.m_fogGroup).Alive()?.Unfog();

    /// <summary>Its sign stays as it is.</summary>
    public override void Open() { }

    /// <summary>The next area is the one to work on.</summary>
    public override void LandIsFree()
    {
        if (Area.m_fogGroup < FogGroupID.DI45) DemonIslandManager.Instance.CurrentFog = Area.m_fogGroup + 1;
        GameActionHandler.RegisterAction(GameActionTypeID.IslandClearFog, Area.m_drawnObject);
        QmSaveLoad.SaveIsland(Game.Instance.CurrentLevel!);
        HideShoreSigns();
        DemonIslandManager.ChooseTasksAnew();
    }
}
