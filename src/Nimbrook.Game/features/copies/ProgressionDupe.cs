namespace Nimbrook;

/// <summary>A ball of glass. What is inside can be had for films or gems until its time is over; then the case goes with it.</summary>
public sealed class ProgressionDupe : Component
{
    const float HeightOfMeter = 0.85f, SizeOfMeter = 1.3f, ShareOfCase = 0.62f;

    // of the template
    public Sprite glass = null!;
    public Node Dupe_Pos = null!;

    DrawnObject glassCase = null!;
    Component_ProgressMeter? meter;
    float untilLook;

    /// <summary>Names its countdown, and with a word behind it the number of films watched and the time of the last one.</summary>
    public string DupeId => glassCase.Definition!.PrefabName + glassCase.m_guid;
    public string ADIDTimes => DupeId + "AD";
    public string ADTag => DupeId + "TAG";

    public MatchObjectDefinition? Inside => glassCase.CustomLootBundle.GetLootListPrefabNames() is [var name, ..] && MatchObjectDefinition.TryGetValue(name, out var kind) ? kind : null;

    public int SecondsLeft => TimerService.Instance.GetTimer(DupeId) is { Status: EnumTimerStatus.STARTED } timer ? (int)timer.RemainingTime : 0;
    public float ShareLeft => TimerService.Instance.GetTimer(DupeId) is { Duration: > 0 } timer ? (float)(timer.RemainingTime / timer.Duration) : 0;

    /// <summary>Its time begins when it lands, and goes on while the game is closed.</summary>
    public void Begin(DrawnObject thing)
    {
        glassCase = thing;
        if (!thing.LoadedFromSave)
        {
            int seconds = Game.InAHomeArea ? NimbrookAppConfig.PROGRESSION_HOME_DUPE_DURATION : NimbrookAppConfig.PROGRESSION_EVENT_DUPE_DURATION;
            TimerService.Instance.AddTimer(new(DupeId, TimeC.Cn.Now, seconds), true);
            AudioPlayer.PlaySound("SFX_DupeAppears");
        }
        if (Inside is { } kind) Show(PrefabDB.PictureOf(kind.PrefabName));
        meter = Component_ProgressMeter.AddTo(Node, Consts.WorldUI_TimedownMeter_Dupe, HeightOfMeter, SizeOfMeter);
    }

    void Show(Picture? picture)
    {
        var shown = Dupe_Pos.Add<Sprite>();
        shown.Order = glass.Order - 1;
        shown.ShowFitted(picture, glass.Bounds.Size.Y * ShareOfCase);
    }

    protected override void OnFrame()
    {
        untilLook -= Time.Delta;
        if (untilLook > 0 || !glassCase || glassCase.IsDestroyed) return;

        untilLook = 1;
        int left = SecondsLeft;
        if (left == 0)
        {
            if (glassCase.Idle) Expire();
            return;
        }
        meter.Alive()?.ProgressBarSlider.Alive()?.Value = ShareLeft;
        meter.Alive()?.OptionalLabel.Alive()?.Text = UIGlobal.GetFormatTime(left);
    }

    void Expire()
    {
        if (IsForFilms) VideoDupeController.Instance.DisappearByOvertime();
        Globals.CreateFromPrefabAt(PrefabDB.kPrefabName_Particles_EarthImpact, glassCase.DrawnObjectPosition).Forget();
        glassCase.DestroyDrawnObject(DeathReasonID.PurposeFulfilled);
    }

    public bool IsForFilms => Inside?.IsVideoDupe(Game.InAnEventArea) == true;

    internal void TakeInHand() => MasterObjectMover.Instance.SelectAgain(glassCase);

    /// <summary>Pays, takes the case away and puts on the board what was in it, all in one step. False while nothing can be stored.</summary>
    public bool TryOpen(int gems)
    {
        if (glassCase.IsDestroyed || Inside is not { } kind) return false;

        bool isOpen = Trade.Pay(CurrencyID.Premium, gems, GemSpendTo.GemBottle, () =>
        {
            if (kind.IsSameSize(glassCase.Definition!)) glassCase.DestroyAndReplaceWith(kind, wasConstructed: false, forceReplace: true).Forget();
            else
            {
                DrawnObject.CreateInFreeCell(kind.PrefabName, searchCenter: glassCase.DrawnObjectPosition).Forget();
                glassCase.DestroyDrawnObject(DeathReasonID.Replaced);
            }
        });
        if (isOpen) AudioPlayer.PlaySound("SFX_DupeGlassShatters");
        return isOpen;
    }

    /// <summary>All that was kept for it goes with it, however it goes.</summary>
    public void End(DeathReasonID reason)
    {
        if (reason == DeathReasonID.Sold && IsForFilms) VideoDupeController.Instance.DisappearBySale(glassCase.SellValue);
        TimerService.Instance.RemoveTimer(DupeId);
        LocalSaveManager.DeleteKey(ADIDTimes);
        LocalSaveManager.DeleteKey(ADTag);
    }
}

public static partial class CustomCalls
{
    public static void Created_ProgressionDupe_Case(DrawnObject glassCase) => glassCase.Node.Get<ProgressionDupe>().Alive()?.Begin(glassCase);
    public static void Destroyed_ProgressionDupe_Case(DrawnObject glassCase, DeathReasonID reason) => glassCase.Node.Get<ProgressionDupe>().Alive()?.End(reason);
}

public sealed partial class Component_OnTapBehavior
{
    /// <summary>A look costs no tap.</summary>
    public bool CustomCall_ProgressionDupeDialogOpen()
    {
        if (m_owner.Node.Get<ProgressionDupe>() is { SecondsLeft: > 0, Inside: not null } glassCase) UIManager.Show(new ModalDefinition_ProgressionDupe(glassCase));
        return false;
    }
}
