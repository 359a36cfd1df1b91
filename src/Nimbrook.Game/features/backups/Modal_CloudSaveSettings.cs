namespace Nimbrook;

/// <summary>The copies of the camp: when the last ones were made, one more of now, and the way back to each of them.</summary>
public sealed class Modal_CloudSaveSettings : PopupUIBase
{
    // From the template.
    public Node list = null!, Sync_Spinner = null!, none = null!, keep = null!;
    public UI_CampBackup card = null!;                  // to copy
    public Label instead = null!;                       // of which copy the next one is made

    public static void Open() => UIManager.Instance.OpenUIPanel(Consts.UIPanel_CampCopies);

    public override void InitPanel() => InitAsPopup();

    public override void OnShowBegin()
    {
        base.OnShowBegin();
        Look().Forget();
    }

    async Task Look()
    {
        Work(true);
        var copies = await CampBackups.All();
        if (IsDestroyed) return;

        Work(false);
        for (int i = list.Children.Count - 1; i >= 0; i--) list.Children[i].DestroyNow();
        foreach (var copy in copies ?? []) card.Node.Copy(list).Get<UI_CampBackup>()!.Show(copy, Ask);
        none.IsOn = copies is { Count: 0 };
        instead.Text = CampBackups.NextToGo(copies ?? []) is { } old ? LanguageManager.GetText("Copies/Instead").With(old.Day()) : "";
        if (copies == null) UIPanelUploadDataToCloudFailed.Show(() => Look().Forget());
    }

    void Work(bool isWorking) => (Sync_Spinner.IsOn, keep.IsOn) = (isWorking, !isWorking);

    public void Event_ButtonPress_Upload() => Keep().Forget();

    async Task Keep()
    {
        Work(true);
        var outcome = await CampBackups.Keep();
        if (IsDestroyed) return;

        Work(false);
        Tell(outcome, Event_ButtonPress_Upload);
        if (outcome != CampBackups.Outcome.Done) return;

        Toast.ShowTip("Dialogs/CloudSave_Upload_SaveSuccess", InfoTextColorID.Blue, Toast.TextTypeID.LocKey);
        await Look();
    }

    void Ask(CampBackup copy)
    {
        if (copy.IsFromNewerVersion) Tell(CampBackups.Outcome.TooNew, static () => { });
        else UIPanelMismatchDataConfirm.Ask(copy, () => TakeBack(copy).Forget());
    }

    static async Task TakeBack(CampBackup copy) => Tell(await CampBackups.TakeBack(copy), () => TakeBack(copy).Forget());

    static void Tell(CampBackups.Outcome outcome, Action again)
    {
        if (outcome == CampBackups.Outcome.NoAnswer) UIPanelUploadDataToCloudFailed.Show(again);
        else if (outcome != CampBackups.Outcome.Done) GameUtil.ShowGenericPopup(LanguageManager.GetText("Board/saveBtn"), LanguageManager.GetText($"Copies/{outcome}"));
    }
}

/// <summary>One of them, with what the player had then.</summary>
public sealed class UI_CampBackup : Component
{
    public Label date = null!, glow = null!, stars = null!, coins = null!, gems = null!;

    Action tapped = static () => { };

    internal void Show(CampBackup copy, Action<CampBackup> goBack)
    {
        Node.IsOn = true;
        date.Text = CampBackups.IsOfBefore(copy) ? LanguageManager.GetText("Copies/Before").With(copy.Day()) : copy.Day();
        (glow.Text, stars.Text, coins.Text, gems.Text) = ($"{copy.Glow}", $"{copy.Stars}", $"{copy.Coins:N0}", $"{copy.Gems:N0}");
        tapped = () => goBack(copy);
    }

    public void Event_ButtonPress_RetrieveCloudSave() => tapped();
}
