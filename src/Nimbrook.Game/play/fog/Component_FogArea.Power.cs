namespace Nimbrook;

// The number on the sign follows the light that arrives. What opens follows from the camp's Glow alone.
public sealed partial class Component_FogArea
{
    const float SecondsToCount = 0.5f;                  // whatever has arrived

    float shown, speed;                                 // speed: a second
    int arrived, written = -1;
    float? besideIcon;                                  // where the number stands

    public bool isAddingPower => shown < arrived;

    /// <summary>The Glow of the camp, or its leaves, as far as they count here. The way to the island stays found when the camp has lost some.</summary>
    int Have => IsLeafActivityFog ? Leaves : IsIslandStartLand && DemonIslandManager.Instance.IsOpen ? Need : Math.Min(Need, DrawnObject.TotalDragonPower);
    public int Need => m_fogGoal?.TimesToComplete ?? 0;
    public int Missing => Need - Have;

    /// <summary>The camp glows brightly enough.</summary>
    public bool HasEnough => m_fogGoal != null && Have == Need;

    /// <summary>Its mist is not lifted by Glow alone.</summary>
    bool IsLocked => !IsInChain && !IsLeafActivityFog && !IsIslandStartLand && HasEnough;

    /// <summary>Light has arrived.</summary>
    public void AddDragonPower(int addPower) => CountTo(Math.Min(arrived + addPower, Have));

    /// <summary>Nothing is on its way any more: the sign tells what there is.</summary>
    public void CountRest() => CountTo(Have);

    void CountTo(int power)
    {
        arrived = power;
        speed = (power - shown) / SecondsToCount;
    }

    /// <summary>Shows the sign with so much, as when light is about to come.</summary>
    public void ForceSetTextAndProgressMeter(int curPower)
    {
        EnableFogAreaVisibility();
        Show(arrived = Math.Min(curPower, Need));
    }

    /// <summary>The camp's Glow is another one. More of it comes as light, less is less at once.</summary>
    public void UpdateCountText()
    {
        if (!IsOnShore && !IsLeafActivityFog && (!IsInChain || Have < shown)) Show(arrived = Have);
    }

    protected override void OnFrame()
    {
        if (IsOnShore) FollowShore();
        else if (isAddingPower) Show(MathF.Min(arrived, shown + speed * Time.Delta));
    }

    void Show(float power)
    {
        shown = power;
        LockIcon.Alive()?.IsOn = IsLocked && !IsForSale;
        InfoIcon.Alive()?.IsOn = !IsLocked;
        TextObjectToggler.Alive()?.Node.IsOn = !IsLocked;
        if (IsLocked)
        {
            KillProgressMeter();
            if (Game.InHomeCampArea) ShowLandThroughMist(ThinMist);
        }
        if (IsLeafActivityFog) ShowLeaves();
        else if (!IsInChain) ShowPriceOrGlow();
        m_progressMeter.Alive()?.ProgressBarSlider.Alive()?.Value = shown / Need;
        if (IsLocked || written == (int)shown || !TextObjectToggler) return;

        written = (int)shown;
        TextObjectToggler!.Text = $"{written} / {Need}";
    }

    bool IsForSale => IsLocked && ExLandC.Under(this) != null;

    /// <summary>Rich land tells its price in place of the Glow that it asked for, and asks for Glow again when the camp has lost some.</summary>
    void ShowPriceOrGlow()
    {
        if (ExLandC.Under(this) is not { } land || !TextObjectToggler) return;

        bool isForGems = land.BillingId == 0;
        if (isForGems && DragonPowerIcon.Alive()?.Get<Sprite>() is { } icon) icon.Picture = Assets.Get<Picture>(IsLocked ? "icon_gem" : "icon_glow");
        var place = TextObjectToggler!.Node.Position;
        besideIcon ??= place.X;
        TextObjectToggler.Node.Position = place with { X = IsLocked && !isForGems ? 0 : besideIcon.Value };     // money has none in front of it
        if (!IsLocked) return;

        written = -1;
        TextObjectToggler.Node.IsOn = true;
        TextObjectToggler.Text = ExLandC.Instance.GetPrice(origin: true, land.Id);
        InfoIcon.Alive()?.IsOn = isForGems;
    }

    void AttachProgressBar()
    {
        if (!m_progressMeter && BarPlace) m_progressMeter = Component_ProgressMeter.AddTo(BarPlace!, Consts.WorldUI_Slider_Fog, 0);
    }

    void KillProgressMeter()
    {
        m_progressMeter.Alive()?.DetachProgressBar();
        m_progressMeter = null;
    }
}
