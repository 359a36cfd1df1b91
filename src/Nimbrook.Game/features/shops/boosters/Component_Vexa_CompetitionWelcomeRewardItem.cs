namespace Nimbrook;

/// <summary>What a place in a competition brings: a thing, how many of it, and the stars of the place, five for the best.</summary>
public sealed class Component_Vexa_CompetitionWelcomeRewardItem : Component
{
    public Component_Vexa_DrawnObjectIcon icon = null!;
    public Label description = null!, count = null!;
    public List<Node> stars = [];

    public string thing = "";                           // from the template
    public int quantity, tierLevel;                      // 0 is the best

    protected override void OnStarted()
    {
        icon.Show(thing);
        description.Text = MatchObjectDefinition.GetDefinition(thing)?.Name ?? "";
        count.Text = $"x{quantity}";
        for (int i = 0; i < stars.Count; i++) stars[i].IsOn = i < stars.Count - Math.Clamp(tierLevel, 0, stars.Count - 1);
    }
}
