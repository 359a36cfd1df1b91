namespace Nimbrook;

public partial class DrawnObject
{
    const float k_MIN_SHRINK_SCALE_FROM_TAP_AND_HARVEST = 0.5f;   // of its size
    const int SecondsOfDoubleTap = 3;

    public static bool BlockTapAndDrag, BlockTapAndDragOnce;   // set by tutorials

    /// <summary>Told of each tap, and whether it was the second of a double tap, while a lesson waits for one.</summary>
    public static Action<DrawnObject, bool>? TutorTap;

    public int m_tapsLeft, m_startingTaps;

    int curTapRemainTapTimes;                           // taps left of those that come together
    long rechargeBeforeTap;                             // what nextTapRecharge was
    long gaveByTapAt;                                   // it needs nobody who works on it

    public virtual void Tapped()
    {
        if (BlockTapAndDrag || BlockTapAndDragOnce || !InTappableState || IDeck.Open != null) return;
        if (Game.InAnEventArea_Type2_ScorePuzzle && m_metaCell is { Anchor.IsSticky: true } && GetPrefabName != "ScorePuzzle_Generator") return;

        bool asksItself = false;
        SeeWhoAsks(ref asksItself);
        if (Definition is { ConfirmOnTap: true } && !asksItself && Game.TapConfirmSettingOn) Component_ConfirmButton.ShowOver(this, ConfirmedTap);
        else ConfirmedTap();
    }

    /// <summary>What some things do asks by itself.</summary>
    partial void SeeWhoAsks(ref bool asksItself);

    /// <summary>When the player tapped something that does what it is tapped for.</summary>
    internal static double LastTap { get; private set; } = double.NegativeInfinity;

    public void ConfirmedTap()
    {
        LastTap = Time.RealNow;
        TriggerTapBehavior();
        if (Definition is { DragonBreakable: true } && AvailableForGeneralUse) Monster.TrySendAttackerToTarget(this).Forget();
        TryRemoveTapArrow();
        if (Definition is { ShowTapArrowBeforeFirstTap: true } kind) kind.EverTapped = true;
        TutorTap?.Invoke(this, false);
    }

    public virtual void DoubleTapped()
    {
        if (BlockTapAndDrag || BlockTapAndDragOnce || Definition is { ConfirmOnTap: true }) return;

        TriggerTapBehavior();
        if (TimeC.Cn.GetEpochTimestampFromNow() - gaveByTapAt >= SecondsOfDoubleTap) Monster.TrySendDragonToInteractWithTarget_FromDoubleTap(this).Forget();
        TutorTap?.Invoke(this, true);
    }

    public void TriggerTapBehavior()
    {
        foreach (var feature in Features.All)
            if (feature.Tapped?.Invoke(this) == true) return;
        if (Definition?.TapBehavior == null) { TappedObjectAction(); return; }
        if (HasTapsAvailable() && !Definition.TapGivesNothing && !HasCategory(CategoryID.Honeydew)) gaveByTapAt = TimeC.Cn.GetEpochTimestampFromNow();
        if (OnTapRequiresPayment) AskForTapPayment();
        else Node.GetOrAdd<Component_OnTapBehavior>().Tap();
    }

    /// <summary>What a tap does where the sheet names nothing.</summary>
    public virtual void TappedObjectAction() { }

    /// <summary>Says why not.</summary>
    internal void ShakeHead(string textKey, InfoTextColorID color = InfoTextColorID.Red)
    {
        FloatingText.CreateInfoText(LanguageManager.GetText(textKey), color, this);
        ShakeHead();
    }

    /// <summary>Why not is said elsewhere.</summary>
    internal void ShakeHead()
    {
        ObjectAnim.PlayShakeHead(this);
        AudioPlayer.PlaySound("SelectFault");
    }

    /// <summary>Uses up one tap. Where taps come in batches, a batch at a time.</summary>
    internal void ExecBeforeTap()
    {
        if (Definition is not { InfiniteTaps: false } kind) return;

        rechargeBeforeTap = nextTapRecharge;
        if (curTapRemainTapTimes > 0) curTapRemainTapTimes--;
        else
        {
            m_tapsLeft--;
            curTapRemainTapTimes = RestOfBatch(kind);
        }
        TryRechargeTap();
        RefreshShrinkScaleFromTapOrHarvest();
    }

    /// <summary>Gives back the last tap, for which there was no room: exactly what it took, and the clock that it started.</summary>
    internal void RefundTap()
    {
        if (curTapRemainTapTimes < RestOfBatch(Definition!)) curTapRemainTapTimes++;
        else
        {
            m_tapsLeft++;
            curTapRemainTapTimes = 0;
        }
        nextTapRecharge = rechargeBeforeTap;
        RefreshShrinkScaleFromTapOrHarvest();
    }

    /// <summary>The taps that a charge gives after its first one.</summary>
    static int RestOfBatch(MatchObjectDefinition kind) => Math.Max(0, (kind.TapBehavior?.RechargesTapsEveryAmount ?? 0) - 1);

    void TryReplenishTap()
    {
        if (m_tapsLeft >= m_startingTaps) return;

        m_tapsLeft++;
        curTapRemainTapTimes = 0;
        RefreshShrinkScaleFromTapOrHarvest();
    }

    /// <summary>The less is left in it, the smaller it is.</summary>
    void RefreshShrinkScaleFromTapOrHarvest()
    {
        int total = 0, left = 0;
        if (Definition is { ShrinkWithHarvest: true }) (total, left) = (m_startingHarvestCharges, m_harvestChargesLeft);
        if (Definition is { TapBehavior.ShrinkOnTap: true }) (total, left) = (total + m_startingTaps, left + m_tapsLeft);
        if (total <= 0 || MatchState is MatchStateID.BeingCarried or MatchStateID.Icon or MatchStateID.DrawOnly) return;

        float size = k_MIN_SHRINK_SCALE_FROM_TAP_AND_HARVEST + (1 - k_MIN_SHRINK_SCALE_FROM_TAP_AND_HARVEST) * left / total;
        m_restingScale = m_originalScale * new Vector3(size, size, 1);
        BrevinTween.EaseBackToOriginalScale(this);
    }
}
