namespace Nimbrook;

/// <summary>Mist is never quite still: each bank that can be seen swells and sinks in its own time. It tells its area that it is seen.</summary>
public sealed class MistBreath : Component
{
    const int FramesForAll = 4;                         // a quarter of them in each frame: nobody sees it in something so slow
    const float Growth = 0.04f;                         // share of its size, to both sides
    const float Slowest = 0.75f, Spread = 0.35f;        // radians a second
    const float Margin = 2.5f;                          // around the view: banks are larger than their cells

    readonly record struct Bank(DrawnObject Mist, Component_FogArea Area, Vector2 Place, float Phase, float Pace);

    readonly List<Bank> banks = [];
    int turn;

    public void Add(DrawnObject mist, Component_FogArea area, Vector2 place) => banks.Add(new(mist, area, place, Globals.Random(MathF.Tau), Slowest + Globals.Random(Spread)));

    protected override void OnFrame()
    {
        if (!CameraManager.Instance) return;

        var middle = CameraManager.Instance.Position2D;
        var reach = CameraManager.Instance.ScreenSizeInWorldCoords / 2 + new Vector2(Margin);
        float time = (float)Time.Now;
        turn = (turn + 1) % FramesForAll;
        for (int i = banks.Count - 1 - turn; i >= 0; i -= FramesForAll)
        {
            var (mist, area, place, phase, pace) = banks[i];
            if (MathF.Abs(place.X - middle.X) > reach.X || MathF.Abs(place.Y - middle.Y) > reach.Y) continue;
            if (!mist)
            {
                banks.RemoveAt(i);
                continue;
            }
            area.ComeIntoView();
            float breath = MathF.Sin(time * pace + phase);
            mist.Node.Scale = new(1 + Growth * breath, 1 + Growth * breath, 1);
        }
    }
}
