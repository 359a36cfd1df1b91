using System.Numerics;

namespace Nimbrook;

/// <summary>The sky behind the land, with a mood for each place. What floats in it follows the view a little, as far things do.</summary>
public sealed class LevelSky : Component
{
    const float ShiftPerUnit = 14;                      // on the screen, for one unit of the world
    const string Otherwise = "Sky/Level_1_3";           // for a place that has no sky of its own

    public static LevelSky? Current;

    public Node Back = null!;
    public Image Sunlight = null!, Shade = null!;       // over the land

    SkyMood? sky;
    Vector2 middle, seen;                               // of the view, when the place was entered and last

    public void Show(LevelData level)
    {
        string own = "Sky/" + Level.BaseNameOf(level.LevelID);
        if (sky) sky!.Node.Destroy();
        sky = Assets.Get<Template>(Assets.Has<Template>(own) ? own : Otherwise)!.Create(Back).Get<SkyMood>()!;
        Sunlight.Color = sky.Sunlight;
        Shade.Color = sky.Shade;
        middle = View;
    }

    protected override void OnCreated() => Current = this;

    protected override void OnFrame()
    {
        var view = View;
        if (seen == view || !sky) return;

        seen = view;
        sky!.Floating.Position = new((middle - view) * ShiftPerUnit, 0);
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
