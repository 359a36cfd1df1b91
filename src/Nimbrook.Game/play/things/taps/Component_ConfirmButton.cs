namespace Nimbrook;

/// <summary>Asks above a thing whether its tap was meant. A touch anywhere else says no.</summary>
public sealed class Component_ConfirmButton : Component
{
    const float PunchSeconds = 0.5f;

    DrawnObject? forObject;

    public static void ShowOver(DrawnObject tapped)
    {
        if (PrefabDB.Find(Consts.WorldUI_Confirmation) is not { } template || UIManager.GetUIParent(UILayer.Background) is not { } layer) return;

        var button = template.Create(layer).Below<Component_ConfirmButton>()!;
        button.forObject = tapped;
        button.StayAbove();
        Tween.PunchScale(button.Node, new(0.15f, 0.15f, 0), PunchSeconds).Named("PunchConfirmPopup");
    }

    public void Clicked()
    {
        Node.Destroy();
        if (forObject) forObject.ConfirmedTap();
    }

    protected override void OnLateFrame()
    {
        bool isElsewhere = InputManager.InputJustPressed() && !InputManager.Vexa_HasPriority;
        if (isElsewhere || forObject.Alive() is not { Idle: true }) Node.Destroy();
        else StayAbove();
    }

    void StayAbove() => Node.WorldPosition = new(GuiManager.GetUIPositionOfWorld(Globals.Vec2(forObject!.PositionTopCenter)), 0);
}
