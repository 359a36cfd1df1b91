using System.Numerics;

namespace Nimbrook;

/// <summary>
/// The sky behind the land: bright over the first islets, evening over those on the second page of the map. What floats in it follows
/// the view a little, as far things do.
/// </summary>
public sealed class LevelSky : Component
{
    const float ShiftPerUnit = 14;                      // on the screen, for one unit of the world

    public static LevelSky? Current;

    // From the template.
    public Node[] Skies = [];                           // camp, day and dusk
    public Node[] Lights = [];                          // over the land, in the same order
    public Node[] Floating = [];

    Vector2 middle, seen;                               // of the view, when the place was entered and last

    public void Show(LevelData level)
    {
        int sky = !level.IsOnlyLevel ? 0 : level.LevelPageIndex <= 1 ? 1 : 2;
        for (int i = 0; i < Skies.Length; i++) Skies[i].IsOn = Lights[i].IsOn = i == sky;
        middle = View;
    }

    protected override void OnCreated() => Current = this;

    protected override void OnFrame()
    {
        var view = View;
        if (seen == view) return;

        seen = view;
        foreach (var one in Floating) one.Position = new((middle - view) * ShiftPerUnit, 0);
    }

    static Vector2 View
    {
        get
        {
            if (!CameraManager.Instance) return default;

            var at = CameraManager.Instance.Node.WorldPosition;
            return new(at.X, at.Y);
        }
    }
}
