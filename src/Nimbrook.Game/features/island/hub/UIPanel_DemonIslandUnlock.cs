namespace Nimbrook;

/// <summary>How the Far Shore is found. Leads the player to the mist that hides the way.</summary>
public sealed class UIPanel_DemonIslandUnlock : PopupUIBase
{
    const float Zoom = 4, Speed = 0.045f, SecondsOfArrow = 6;

    static readonly Vector2 jetty = new(45, 12.5f);

    // From the template.
    public Label lab_dragonPower = null!;
    public Node btn_find = null!;

    public override void InitPanel() => InitAsPopup();

    public override void OnShowBegin()
    {
        base.OnShowBegin();
        lab_dragonPower.Text = $"{DemonIslandManager.openPowerNeeded}";
        btn_find.IsOn = Game.InHomeCampArea && UI_TutorManager.Instance.GetTutorState(TutorStep.Tip_DemonIsland2);
    }

    public void OnBtnClick_Find()
    {
        UIManager.Instance.CloseAllUI();
        CameraManager.Instance.Zoom = Zoom;
        CameraManager.Instance.SwoopTo(jetty, speed: Speed);
        if (Board.Instance.m_fogMap?.FogAreas.TryGetValue(FogGroupID.Z3, out var mist) == true) mist.m_drawnObject.AddTapArrowObstacle(SecondsOfArrow);
    }
}
