namespace Nimbrook;

public sealed class UIPanel_EventWonder_UpgradeConfirmData : PopupUIBaseData
{
    public required MatchObjectDefinition FromDef, ToDef;
    public required EventLevelID LevelId;
    public required Action ConfirmCallback, CloseCallback;
}

/// <summary>A wonder now and after it has grown: how much sooner it gives, and what that takes.</summary>
public sealed class UIPanel_EventWonder_UpgradeConfirm : PopupUIBase
{
    const float SecondsOfAnHour = 3600;

    // From the template.
    public UICommonIconItem fromItem = null!, toItem = null!, confirmIcon = null!;
    public Label fromDescription = null!, toDescription = null!, upgradeDescLabel = null!, confirmLabel = null!;

    UIPanel_EventWonder_UpgradeConfirmData _data = null!;

    public override void InitPanel() => InitAsPopup();

    public override void InitFromAfferentData(PopupUIBaseData data)
    {
        _data = (UIPanel_EventWonder_UpgradeConfirmData)data;
        Show(_data.FromDef, fromItem, fromDescription);
        Show(_data.ToDef, toItem, toDescription);
        confirmIcon.InitIconAsync("WonderFragment_" + _data.LevelId, 0);
        upgradeDescLabel.Text = LanguageManager.GetText("Wonder/Rest").With(Hours(_data.FromDef), Hours(_data.ToDef));
        confirmLabel.Text = EventMiracleC.Instance.Count(_data.LevelId, (int)_data.FromDef.Strength);
    }

    static string Hours(MatchObjectDefinition wonder) => $"{wonder.TapBehavior!.RechargeTapEveryNSeconds / SecondsOfAnHour:f0}";

    static void Show(MatchObjectDefinition kind, UICommonIconItem item, Label words)
    {
        item.InitIconAsync(kind.PrefabName, 0);
        words.Text = kind.NameAndLevel;
    }

    public void OnClick()
    {
        _data.ConfirmCallback();
        base.ClickCloseBtnEvent();
    }

    public override void ClickCloseBtnEvent()
    {
        _data.CloseCallback();
        base.ClickCloseBtnEvent();
    }
}
