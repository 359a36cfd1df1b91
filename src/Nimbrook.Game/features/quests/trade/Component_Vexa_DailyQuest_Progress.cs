namespace Nimbrook;

/// <summary>The bubble above Odda's barge: what she wants, how much of it she has, and a button to give what there is.</summary>
public sealed class Component_Vexa_DailyQuest_Progress : Component
{
    const float SmallSize = 0.7f, HalfHeight = 150, SecondsToSize = 0.25f, SecondsToTell = 12;

    // filled by the template
    public Node all = null!, giveNowButton = null!, doneCheckmark = null!, newQuestIndicator = null!;
    public Label pipCount = null!, progressLabel = null!;
    public Slider progressSprite = null!;
    public Component_Vexa_DrawnObjectIcon itemIcon = null!;

    (int Collected, int Requested, int CanGive, bool IsNew, bool IsLarge) shown = (-1, 0, 0, false, true);
    double newSince;

    static DailyQuestManager Manager => DailyQuestManager.Instance;

    /// <param name="flying">Things that count already and are still seen in the air.</param>
    internal void Show(int flying)
    {
        if (Manager.GetRequestItemPrefab is not "" and var thing) itemIcon.Show(thing);
        bool isOver = !Manager.HasQuest;                // only pictures are on their way
        int requested = isOver ? shown.Requested : Manager.GetRequestItemCount;
        int canGive = Manager.GetCountOfRequestedItemAvailableInCamp;
        bool isNew = !isOver && !Manager.quest.playerHasLookedAtQuest;
        if (isNew && !shown.IsNew) newSince = Time.Now;
        var now = ((isOver ? requested : Manager.GetCollectedItemCount) - flying, requested, canGive, isNew, canGive > 0 || isNew && Time.Now - newSince < SecondsToTell);
        if (now == shown) return;

        shown = now;
        bool isComplete = shown.Collected >= shown.Requested;
        progressLabel.Text = isComplete ? LanguageManager.GetText("Script/Daily_Quest_Complete") : $"{shown.Collected}/{shown.Requested}";
        progressSprite.Value = shown.Collected / Math.Max(1f, shown.Requested);
        (doneCheckmark.IsOn, itemIcon.Node.IsOn) = (isComplete, !isComplete);
        newQuestIndicator.IsOn = shown.IsNew;
        giveNowButton.IsOn = shown.CanGive > 0;
        pipCount.Text = $"{shown.CanGive}";
        float size = shown.IsLarge ? 1 : SmallSize;     // while there is nothing to give it hides as little of the land as it can
        Tween.Scale(all, new(size, size, 1), SecondsToSize);
        Tween.Move(all, new(0, (size - 1) * HalfHeight, 0), SecondsToSize);
    }

    public void OnClickGiveNow()
    {
        QmAnalyticsHelper.FirebaseTrackEvent("dailytrade_give_click");
        Manager.OnQuestPopupOpen();
        Manager.BeforeGiving(static () => Manager.CollectAvailableItemsFromCamp());
    }

    public void OnTap() => UIPanel_DailyQuest_new.Show();
}
