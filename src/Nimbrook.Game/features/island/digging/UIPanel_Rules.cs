namespace Nimbrook;

/// <summary>What craftsmen do, and what they need.</summary>
public sealed class UIPanel_Rules_CraftMan : PopupUIBase
{
    public const string Template = "Prefabs/Vexa/DemonIslandUI/UIPanel_Rules_CraftMan";

    public override void InitPanel() => InitAsPopup();
}

/// <summary>What horns are for. It shows the way to one that lies about, and the way home.</summary>
public sealed class UIPanel_Rules_Horn : PopupUIBase
{
    public override void InitPanel() => InitAsPopup();

    public void Event_OnBtnCloseClicked() => ClickCloseBtnEvent();

    public void Event_FindHorn()
    {
        ClickCloseBtnEvent();
        if (DrawnObject.GetDrawnObjectsByCategoryID(CategoryID.mana).Find(static horn => horn is { Dead: false, InFog: false }) is { } found) CameraManager.Instance.SetFollowTarget(found, useGlide: true);
        else UIManager.ShowUIFloatingText(LanguageManager.GetText("UI/DemonIsland/NotFind"));
    }

    public void Event_ExitBtn()
    {
        ClickCloseBtnEvent();
        InLevel_UIEventHandler.Instance.LevelOptionsButtonClicked();
    }
}
