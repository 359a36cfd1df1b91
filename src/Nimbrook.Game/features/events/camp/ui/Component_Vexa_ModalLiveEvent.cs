namespace Nimbrook;

/// <summary>The event in the camp: how it goes, what comes next, and the ways to drums and to one more voice.</summary>
public sealed class Component_Vexa_ModalLiveEvent : PackPanel
{
    // from the template
    public SongScene scene = null!;
    public EventLadder ladder = null!;
    public Label entryRequirementLabel = null!;
    public Node howToPlay = null!, entryRequirement = null!, drums = null!, guest = null!, freeDrum = null!;
    public Component_Vexa_DrawnObjectIcon guestIcon = null!;

    int shownChanges = -1;

    protected override bool IsOffered => QmEventManager.State == CampEventState.Live;
    protected override DateTime Ends => QmEventManager.eventDefinition!.eventEnd;

    public override void OnShowBegin()
    {
        shownChanges = -1;
        QmEventManager.MarkSeen();
        QmEventManager.Sing(QmEventManager.ProgressOf(QmEventManager.Record).level);
        base.OnShowBegin();
    }

    protected override void Refresh()
    {
        bool isPlayed = QmEventManager.IsPlayed;
        (howToPlay.IsOn, drums.IsOn, guest.IsOn, freeDrum.IsOn) = (isPlayed, isPlayed && QmGachaManager.TierOf(0) != null, QmTimedEventOfferManager.IsOffered, QmGachaManager.IsGachaFree);
        entryRequirement.IsOn = !isPlayed;
        entryRequirementLabel.Text = LanguageManager.GetText("UI/MergeChallenge/NoticeTips2").With(QmEventManager.eventDefinition!.Data.dragon_power_threshold);
        if (guest.IsOn) guestIcon.Show(QmEventManager.eventDefinition.Data.event_dragon_id);
        if (shownChanges == QmEventManager.Changes || QmEventManager.Record is not { } record) return;

        shownChanges = QmEventManager.Changes;
        ladder.Show(record);
        scene.Show(QmEventManager.ProgressOf(record).level, record.m_rewardIds.Count);
    }

    public void OnDrums() => UIManager.Show(Component_Vexa_Gacha.Template);
    public void OnGuest() => QmTimedEventOfferManager.Show();
}

/// <summary>Before it begins: who is going to sing, and when.</summary>
public sealed class Modal_EventEntry : PackPanel
{
    // from the template
    public SongScene scene = null!;
    public Label EntryRequirementLabel = null!;

    protected override bool IsOffered => QmEventManager.State == CampEventState.Countdown;
    protected override DateTime Ends => QmEventManager.eventDefinition!.eventStart;

    public override void OnShowBegin()
    {
        QmEventManager.MarkSeen();
        scene.Show(0, 0);
        base.OnShowBegin();
    }

    protected override void Refresh() => EntryRequirementLabel.Text = QmEventManager.AreEventsUnlockedForPlayer
        ? QmEventManager.BeginsIn
        : LanguageManager.GetText("Song/Needs").With(QmEventManager.eventDefinition!.Data.dragon_power_threshold);
}
