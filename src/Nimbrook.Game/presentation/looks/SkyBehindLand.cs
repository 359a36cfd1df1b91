using System.Numerics;

namespace Nimbrook;

/// <summary>Shows the sky of the current place. What floats in it follows the view a little, as far things do.</summary>
public sealed class SkyBehindLand : Component
{
    const float ShiftPerUnit = 14;                      // on the screen, for one unit of the world

    // From the template.
    public Node[] Skies = [];                           // of the camp, then of the islets in turn
    public Node[] Lights = [];                          // over the land, in the same order
    public Node[] Floating = [];

    Level? shown;
    Vector2 middle, seen;

    protected override void OnFrame()
    {
        if (!Game.Instance || Game.Instance.CurrentLevel is not { LoadComplete: true } level || !CameraManager.Instance) return;

        var view = CameraManager.Instance.Node.WorldPosition;
        if (shown != level)
        {
            middle = new(view.X, view.Y);
            Show(level);
        }
        if (seen == new Vector2(view.X, view.Y)) return;

        seen = new(view.X, view.Y);
        foreach (var one in Floating) one.Position = new((middle - seen) * ShiftPerUnit, 0);
    }

    void Show(Level level)
    {
        shown = level;
        int sky = level.Data!.IsAHomeArea ? 0 : 1 + level.ID[^1] % (Skies.Length - 1);
        for (int i = 0; i < Skies.Length; i++) Skies[i].IsOn = Lights[i].IsOn = i == sky;
    }
}
