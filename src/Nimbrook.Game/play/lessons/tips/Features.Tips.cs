namespace Nimbrook;

public static partial class Features
{
    static Feature Tips() => new()
    {
        Panels =
        [
            new("PanelRoot_Normal", "UIPanel_Cinema", static panel => InLevel_UIEventHandler.Instance.QmCinematicController = panel.Get<QmCinematicController>()),
            new("PanelRoot_Background", "QmVezeHud", QmVezeHud.Take, IsShown: true),
        ],
        Merged = QmVezeHud.OnMerged,
        LandHealed = QmVezeHud.OnLandHealed,
        LeavePlace = static () => InLevel_UIEventHandler.Instance.QmCinematicController.Alive()?.End(),
        Gallery =
        [
            new("UIPanel_Opening", static () => PanelGallery.Show("UIPanel_Opening")),
            new("UIPanel_Cinema", static () =>
            {
                var cinema = InLevel_UIEventHandler.Instance.QmCinematicController!;
                cinema.TryStartCinematic(1, 3.5f);
                PanelGallery.PutAway = cinema.End;
            }),
            new("UIPanel_BaseGuideAnim", static () => UIManager.Show(new UIPanel_BaseGuideAnim.UIPanelData_BaseGuideAnim("MergeHeal"))),
            new("UIPanel_FunctionOpen", static () => UIManager.Instance.OpenUIPanel(Consts.UIPanel_FunctionOpen, UILayer.Popup, success: static panel =>
                (panel as UIPanelSysUnlockedTip).Alive()?.ShowTutorIcon(TutorStep.Tip_DragonBook, Vector3.Zero, SecondsToLook, 1, "Tip/Header/Tip_DragonBook"))),
        ],
    };

    const float SecondsToLook = 20;
}
