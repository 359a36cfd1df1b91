namespace Nimbrook;

// What comes into the camp is seen on its way to the button behind which it can be found.
public sealed partial class UIPanel_MainPanel
{
    const float JumpOnArrival = 0.25f, SecondsOfJump = 0.5f;

    /// <summary>A small picture of the thing flies there. Nothing happens while the button does not show.</summary>
    public void FlyToButton(string thing, Vector2 fromWorld, string button)
    {
        if (Button(button) is not { IsShown: true } goal || UIManager.HasUI()) return;

        var start = new Node("From the land", Node) { WorldPosition = new(GuiManager.GetUIPositionOfWorld(fromWorld), 0) };
        UICollectEffect.StartPlay(thing, start, goal, 1, () =>
        {
            start.Destroy();
            if (goal) Tween.PunchScale(goal, new(JumpOnArrival, JumpOnArrival, 0), SecondsOfJump);
        });
    }
}
