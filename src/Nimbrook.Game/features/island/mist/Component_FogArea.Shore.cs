namespace Nimbrook;

// Mist of the Far Shore. Horns lift it, area by area, when the one before is free and the thing it waits for was found.
public sealed partial class Component_FogArea
{
    const int ShownAtOnce = 3;                          // areas that horns lift
    const float SecondsBetweenBanksOnShore = 0.01f;
    const float ThinMistOnShore = 0.588f, ThinMistOverRichLand = 0.45f;
    const float SecondsOfPulse = 0.5f, PulseGrowth = 1.06f, SecondsOfArrow = 3, SecondsOfHint = 3;
    const float HowDark = 0.72f;                        // mist that is pointed at

    static readonly Vector2 secondArea = new(15.5f, 11.5f);   // in the world: the second area as it opens for the first time

    DemonIslandFogDefinition? shore;                    // none elsewhere
    Component_IslandFogLock? m_islandFogLock;
    int hornsShown = -1;
    bool? wasUnlockable;
    bool isLit;

    bool IsOnShore => shore != null;

    /// <summary>Nothing but horns, or money, keeps its land from the player.</summary>
    public bool IsUnlockable => shore is { IsIslandFogUnlock: true };

    bool CanLift => IsUnlockable && !IsAnyPremiumType && !m_inCompletionPhase && Currencies.IslandPower >= Need;

    void InitShore()
    {
        if (!DemonIslandFogDefinition.TryGetDefinition(m_fogGroup, out shore)) return;
        if (DragonPowerIcon.Alive()?.Get<Sprite>() is { } icon) icon.Picture = Assets.Get<Picture>("icon_horn");
    }

    /// <summary>The next three, and land that is for sale.</summary>
    void ShowInTurn()
    {
        m_drawnObject.m_root!.IsOn = IsAnyPremiumType || Board.Instance.m_fogMap!.FogAreas.Values.Count(other => !other.IsAnyPremiumType && other is { m_inCompletionPhase: false } && other.m_fogGroup < m_fogGroup) < ShownAtOnce;
        if (!m_drawnObject.m_root.IsOn) HideShoreSigns();
        else (hornsShown, wasUnlockable) = (-1, null);
    }

    void HideShoreSigns()
    {
        CancelHightScale();
        m_islandFogLock.Alive()?.Node.Destroy();
        KillProgressMeter();
    }

    /// <summary>Horns come, things are found and areas open at any time.</summary>
    void FollowShore()
    {
        if (m_inCompletionPhase || !m_drawnObject.Node.IsShown) return;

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
        LockIcon.Alive()?.IsOn = false;
        SignBoard.Alive()?.IsOn = isUnlockable;
        InfoIcon.Alive()?.IsOn = isUnlockable && !IsPaidWithMoney;
        TextObjectToggler.Alive()?.Node.IsOn = isUnlockable;
        if (isUnlockable)
        {
            m_islandFogLock.Alive()?.Node.Destroy();
            ShowHornsOrPrice();
        }
        else
        {
            KillProgressMeter();
            if (!m_islandFogLock) m_islandFogLock = Component_IslandFogLock.PutOver(m_drawnObject);
            m_islandFogLock.Alive()?.UpdateUnlock(shore!, IsAnyPremiumType);
        }
        if (isUnlockable || IsAnyPremiumType) ShowLandThroughMist(IsAnyPremiumType ? ThinMistOverRichLand : ThinMistOnShore);
        Pulse(m_drawnObject.m_root!, CanLift);
    }

    bool IsPaidWithMoney => ExLandC.Under(this) is { BillingId: > 0 };

    void ShowHornsOrPrice()
    {
        if (ExLandC.Under(this) is { } land)
        {
            if (DragonPowerIcon.Alive()?.Get<Sprite>() is { } icon) icon.Picture = Assets.Get<Picture>("icon_gem");
            TextObjectToggler.Alive()?.Text = ExLandC.Instance.GetPrice(origin: true, land.Id);
            return;
        }

        AttachProgressBar();
        int horns = Math.Min(Need, Currencies.IslandPower);
        m_fogGoal!.TimesDoneSoFar = horns;
        m_progressMeter.Alive()?.ProgressBarSlider.Alive()?.Value = (float)horns / Need;
        TextObjectToggler.Alive()?.Text = $"{horns} / {Need}";
    }

    /// <summary>Its lock has just gone.</summary>
    void Welcome()
    {
        if (PrefabDB.Find("ParticleSystem_DemonIsland_UnlockGlow").Alive()?.Create() is { } glow) glow.WorldPosition = m_drawnObject.Position3D;
        AudioPlayer.PlaySound("SFX_FogAreaCompleted");
        if (m_fogGroup != FogGroupID.DI2 || UI_TutorManager.Instance.IsTutoring()) return;

        CameraManager.Instance.SwoopTo(secondArea, speed: 0.045f);
        Light(SecondsOfHint);
    }

    static void Pulse(Node node, bool isOn)
    {
        if (isOn == Tween.Count(node, nameof(Pulse)) > 0) return;

        Tween.Stop(node, nameof(Pulse));
        node.Scale = Vector3.One;
        if (isOn) Tween.Scale(node, new(PulseGrowth), SecondsOfPulse).With(Ease.InOutSine, Repeat.PingPong).Named(nameof(Pulse));
    }

    /// <summary>On the shore the whole mist is its sign.</summary>
    public static void TapAt(Vector2 point)
    {
        if (!Game.InDemonIsland || !Board.Exists) return;

        var (x, y) = Board.IndexAt(point);
        Board.Instance.m_fogMap?.GetFogAreaAt(x, y).Alive()?.Tapped();
    }

    void TappedOnShore()
    {
        if (m_inCompletionPhase || DemonShipManager.Instance.DemonShipShowing || UI_TutorManager.Instance.IsTutoring() && !UI_TutorManager.Instance.IsTutoring(TutorStep.Tip_DemonIsland_EvilFog)) return;

        BrevinTween.PunchScale(m_drawnObject, "Tapped");
        if (!IsUnlockable) TellWhatIsMissing();
        else if (IsAnyPremiumType) TryShowRichLand(ExLandC.Under(this)!);
        else Component_UnlockMist.ShowOver(this);
    }

    /// <summary>The area before it, or the thing that was not found yet.</summary>
    public void TellWhatIsMissing()
    {
        if (shore!.IsRequestOpen) Board.Instance.GetFogArea(shore.RequestFogGroupId).Alive()?.PointAtThis();
        else UIPanel_DemonIsland_CloudLockInfo.Open(shore.PremiseName);
    }

    /// <summary>Somebody has tapped the mist behind it. When that waits for another one, the first of them is shown.</summary>
    void PointAtThis()
    {
        if (shore is { IsRequestOpen: true } && Board.Instance.GetFogArea(shore.RequestFogGroupId).Alive() is { } before)
        {
            before.PointAtThis();
            return;
        }

        CameraManager.Instance.SwoopTo(m_drawnObject.Position2D);
        Light(SecondsOfHint);
        if (CanLift) m_drawnObject.AddTapArrowObstacle(SecondsOfArrow);
        if (FloatingTextVexa.currentShowingCount == 0) UIManager.ShowUIFloatingText(LanguageManager.GetText("UI/DemonIsland/FogUnlockTip1"));
    }

    /// <summary>Its mist breathes, so that one sees how far it reaches.</summary>
    public void ShowHightScale()
    {
        if (isLit || m_inCompletionPhase) return;

        isLit = true;
        foreach (var bank in Fog)
            if (bank.Node.Get<Sprite>() is { } mist) Tween.Tint(mist, new(mist.Color.R, mist.Color.G * HowDark, mist.Color.B * HowDark, mist.Color.A), SecondsOfPulse).With(Ease.InOutSine, Repeat.PingPong).Named(nameof(ShowHightScale));
    }

    public void CancelHightScale()
    {
        if (!isLit) return;

        isLit = false;
        m_drawnObject.TryRemoveTapArrow();
        foreach (var bank in Fog)
            if (bank && bank.Node.Get<Sprite>() is { } mist)
            {
                Tween.Stop(bank.Node, nameof(ShowHightScale));
                mist.Color = Color.White with { A = mist.Color.A };
            }
    }

    void Light(float seconds)
    {
        ShowHightScale();
        DelayInvoke.DelayDo(() => this.Alive()?.CancelHightScale(), seconds);
    }

    public void ShowClearFogPanelForTutor()
    {
        Component_UnlockMist.ShowOver(this);
        Component_UnlockMist.PointAtButton();
    }

    /// <summary>Horns for land, in one step.</summary>
    public void LiftWithHorns()
    {
        if (m_inCompletionPhase || !IsUnlockable || IsAnyPremiumType) return;
        if (Currencies.IslandPower < Need)
        {
            UIManager.ShowUIFloatingText(LanguageManager.GetText("UI/DemonIsland/HornNumTip"));
            return;
        }

        CancelHightScale();
        Trade.Pay(CurrencyID.IslandPower, Need, null, () =>
        {
            LocalDB.UpdateIslandPowerSpendInOneDay(IslandPowerSpendTo.UnlockArea, Need);
            DemonIslandManager.Instance.UpdateFogArea_Horn(m_fogGroup);
            Unfog();
            Lessons.Deed(TutorStep.Tip_DemonIsland_EvilFog);
        });
    }

    /// <summary>For developers: whatever it asks for.</summary>
    internal static void LiftNextOnShore() => Board.Instance.m_fogMap?.FogAreas.Values.Where(static area => area is { IsOnShore: true, IsAnyPremiumType: false, m_inCompletionPhase: false }).MinBy(static area => area.m_fogGroup).Alive()?.Unfog();

    /// <summary>Its land is the player's: the next area is the one to work on.</summary>
    void FreeOnShore()
    {
        if (m_fogGroup < FogGroupID.DI45) DemonIslandManager.Instance.CurrentFog = m_fogGroup + 1;
        GameActionHandler.RegisterAction(GameActionTypeID.IslandClearFog, m_drawnObject);
        QmSaveLoad.SaveIsland(Game.Instance.CurrentLevel!);
        HideShoreSigns();
    }
}
