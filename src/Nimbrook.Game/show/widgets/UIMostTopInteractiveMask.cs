namespace Nimbrook;

/// <summary>Takes all touches while something must not be disturbed, and says what is being waited for.</summary>
public sealed class UIMostTopInteractiveMask : Singleton<UIMostTopInteractiveMask>
{
    public Node blackBg = null!, iconTxtPanel = null!;
    public Label UiLabel = null!;

    float? lifeTime;                            // none: until it is closed

    public bool IsShowing => Node.IsOn;

    /// <summary>With the words of the last time.</summary>
    public void Open() => Show(null, null, withPanel: true);
    public void Open(float time) => Show(time, "UI/DataLoading", withPanel: true);
    public void OpenWhenExit(float time) => Show(time, "UI/Net/ExitSaveTips", withPanel: true);

    /// <summary>Nothing is seen of it.</summary>
    public void OpenOnlyBlockRaycast() => Show(null, "UI/Net/Wait", withPanel: false);

    public void Close()
    {
        lifeTime = null;
        Node.IsOn = false;
    }

    void Show(float? time, string? textKey, bool withPanel)
    {
        lifeTime = time;
        if (textKey != null) UiLabel.Text = LanguageManager.GetText(textKey);
        blackBg.IsOn = iconTxtPanel.IsOn = withPanel;
        Node.IsOn = true;
    }

    /// <summary>Tells why nothing can be touched.</summary>
    public void OnMaskClick()
    {
        if (DrawnObject.autoMatching) UIManager.ShowUIFloatingText(LanguageManager.GetText("UI/MergeAssist/Tips3"));
        else if (DrawnObject.autoSorting) UIManager.ShowUIFloatingText(LanguageManager.GetText("UI/MergeAssist/Tips4"));
    }

    protected override void OnFrame()
    {
        if (lifeTime == null) return;

        lifeTime -= Time.Delta;
        if (lifeTime < 0) Close();
    }
}
