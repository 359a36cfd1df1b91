namespace Nimbrook;

/// <summary>Asks above a thing whether its tap was meant. A touch anywhere else says no, and so does Escape.</summary>
public sealed class Component_ConfirmButton : OutsideTap
{
    const float PunchSeconds = 0.5f;

    DrawnObject? forObject;
    Action confirmed = null!;

    public static void ShowOver(DrawnObject tapped, Action confirmed)
    {
        if (PrefabDB.Find(Consts.WorldUI_Confirmation) is not { } template || UIManager.GetUIParent(UILayer.Background) is not { } layer) return;

        var button = template.Create(layer).Below<Component_ConfirmButton>()!;
        (button.forObject, button.confirmed) = (tapped, confirmed);
        button.StayAbove();
        Tween.PunchScale(button.Node, new(0.15f, 0.15f, 0), PunchSeconds).Named("PunchConfirmPopup");
    }

    public void Clicked()
    {
        Hide();
        if (forObject) confirmed();
    }

    public override void Hide() => Node.Destroy();

    protected override void OnLateFrame()
    {
        if (forObject.Alive() is not { Idle: true }) Hide();
        else StayAbove();
    }

    void StayAbove() => Node.WorldPosition = new(GuiManager.GetUIPositionOfWorld(Globals.Vec2(forObject!.PositionTopCenter)), 0);
}
