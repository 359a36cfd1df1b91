namespace Nimbrook;

/// <summary>Shows the move that a lesson asks for: the cells glow where its partners lie and where the thing is wanted, with a dotted way from it.</summary>
public sealed class MoveMarks : Component
{
    const int Dots = 5;
    const float Height = 0.3f, Start = 0.35f;           // of the way in its middle, and above the ground at its ends

    public Node light = null!, dot = null!;             // from the template, to be copied

    public void Show(Vector2 from, Vector2 to, IEnumerable<Vector2> partners)
    {
        foreach (var cell in partners.Append(to).Distinct()) Place(light, cell);
        for (int i = 1; i <= Dots; i++)
        {
            float share = i / (Dots + 1f);
            Place(dot, Vector2.Lerp(from, to, share) + new Vector2(0, Start + Height * 4 * share * (1 - share)));
        }
    }

    void Place(Node pattern, Vector2 at)
    {
        var mark = pattern.Copy(Node);
        mark.WorldPosition = new(at, 0);
        mark.IsOn = true;
    }
}
