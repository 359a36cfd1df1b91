namespace Nimbrook;

/// <summary>Darkens the world but for a hole, and shows with a hand what is to be done there.</summary>
public sealed class Component_FingelGuide : Component
{
    /// <summary>The four corners of the hole stand in the world, one after the other around it. The name is that of the running lesson.</summary>
    public void StartPlay(int guideStep, int guideSubStep, Vector2[]? materialVectors, List<DrawnObject>? objList, bool digHoleMask, string? handPosPanelName) => NotBuilt.Yet("the dark with a hole");
}
