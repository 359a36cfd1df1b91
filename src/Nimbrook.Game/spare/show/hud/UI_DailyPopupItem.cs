namespace Nimbrook;

/// <summary>The box "not again today" on a panel that opens by itself.</summary>
public sealed class UI_DailyPopupItem : Component
{
    public enum UI_DailyPopupType { UIPanelMiniBP, ElfWakeUp, ResourcePack }

    public UI_DailyPopupType DailyPopupType;
    public Node gou = null!;                                // the tick; filled by the template
    public bool isSelected;

    /// <summary>Each day begins without a tick.</summary>
    internal static DailyValue[] Daily => [.. Enum.GetValues<UI_DailyPopupType>().Select(static type => new DailyValue(KeyOf(type), OnlyWith: KeyOf(type)))];

    /// <summary>Puts the box below a panel, or finds the one that is there.</summary>
    public static void ShowOn(Node place, UI_DailyPopupType type)
    {
        var box = place.Below<UI_DailyPopupItem>(hidden: true).Alive() ?? PrefabDB.Find(Consts.ShowOnce).Alive()?.Create(place).Get<UI_DailyPopupItem>();
        box.Alive()?.UpdateStatus(type);
    }

    public void UpdateStatus(UI_DailyPopupType type)
    {
        DailyPopupType = type;
        Show(CheckUIDailyPopupData(type));
    }

    public void Event_Clicked()
    {
        Show(!isSelected);
        UpdateUIDailyPopupData(DailyPopupType, isSelected);
    }

    void Show(bool selected) => isSelected = gou.IsOn = selected;

    public static bool CheckUIDailyPopupData(UI_DailyPopupType popupType) => LocalSaveManager.GetInt(KeyOf(popupType), 0) > 0;
    public static void UpdateUIDailyPopupData(UI_DailyPopupType popupType, bool isSelect) => LocalSaveManager.SetInt(KeyOf(popupType), isSelect ? 1 : 0);

    static string KeyOf(UI_DailyPopupType type) => Consts.UI_DailyPopupToday_ + type;
}
