namespace Nimbrook;

/// <summary>Paper behind what somebody says, as large as the words. It points to the lower left, and on the land, near the right edge of the screen, to the lower right.</summary>
public sealed class SpeechBubble : Component
{
    static readonly Vector2 margins = new(40, 64), smallest = new(150, 110);    // on both sides together; in units of the paper

    const float SteadinessFromAfar = 0.8f;              // 1: as large on the screen as from near by

    // From the template.
    public Image Paper = null!;
    public Label Text = null!;
    public float BesideHead;                            // of who speaks on the land: how far from his middle

    string? shown;
    float enlarged = 1;

    protected override void OnStarted()
    {
        Fit();
        if (BesideHead == 0 || Camera.Main is not { } camera) return;

        var bubble = Paper.Node.Parent!;                // it opens from nothing: only this scale stays
        Steady();
        var size = Paper.Size * Globals.Vec2(bubble.Scale);
        Vector2 tip = Globals.Vec2(Node.WorldPosition), low = tip;
        if (camera.ToScreen(new(tip.X + size.X, tip.Y, 0)).X >= Screen.Width)
        {
            low.X -= 2 * BesideHead + size.X;
            bubble.Position -= new Vector3(2 * BesideHead, 0, 0);
            bubble.Scale *= new Vector3(-1, 1, 1);
            Text.Node.Scale *= new Vector3(-1, 1, 1);
        }
        Node.WorldPosition += new Vector3(OpenView.WayFor(low, low + size), 0);
    }

    protected override void OnFrame()
    {
        Fit();
        if (BesideHead > 0) Steady();
    }

    /// <summary>On the land: the words can be read from afar, too.</summary>
    void Steady()
    {
        if (CameraManager.Instance.Alive() is not { } view) return;

        float larger = MathF.Pow(MathF.Max(1, view.ZoomCounteractionScale), SteadinessFromAfar);
        Paper.Node.Parent!.Scale *= new Vector3(larger / enlarged, larger / enlarged, 1);
        enlarged = larger;
    }

    void Fit()
    {
        if (shown == Text.Text) return;

        shown = Text.Text;
        Paper.Size = Vector2.Max(smallest, Text.Measure(shown) + margins);
    }
}
