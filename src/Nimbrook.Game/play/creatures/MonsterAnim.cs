namespace Nimbrook;

/// <summary>How a creature moves. The one place that chooses the clip of its figure, from its state and phase.</summary>
public static class MonsterAnim
{
    public const float k_PlayGoInside_AnimTime = 0.5f;  // seconds

    /// <summary>After every change of state or phase.</summary>
    public static void Refresh(Being being) => NotBuilt.Yet("figures of creatures");

    public static void PlayGoInside(Monster creature, Component_MonsterHome home) => NotBuilt.Yet("figures of creatures");
}
