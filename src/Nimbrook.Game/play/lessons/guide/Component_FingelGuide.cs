namespace Nimbrook;

/// <summary>The dark above the land with a hole in it, and the hand that shows what to do there. Made from "yinying" whenever a tutorial asks for it.</summary>
public sealed class Component_FingelGuide : Component
{
    /// <param name="hole">Its four corners, in the world.</param>
    /// <param name="targets">Above the first one stands the hand that taps.</param>
    /// <param name="tutorial">Null without one: only the dark shows.</param>
    public void StartPlay(int guideStep, int guideSubStep, Vector2[] hole, List<DrawnObject>? targets, bool digHoleMask, string? tutorial) => NotBuilt.Yet("the finger");
}
