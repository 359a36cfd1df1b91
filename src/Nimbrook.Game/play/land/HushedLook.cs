namespace Nimbrook;

/// <summary>Takes the colour out of all that is drawn below a node, and lets it wash back.</summary>
sealed class HushedLook(Node root)
{
    const float SecondsToWashBack = 0.7f;

    static readonly List<Drawing> found = [];

    readonly List<(Drawing Drawing, Material Living)> drawings = [];
    DeadLevel? shown;

    /// <summary>Also for what has been added below the node since the last call.</summary>
    public void Show(DeadLevel level)
    {
        found.Clear();
        root.AllBelow(found, hidden: true);
        foreach (var drawing in found)
            if (drawing.Node.Name != Cell.BareEarth && !drawings.Exists(known => known.Drawing == drawing)) drawings.Add((drawing, drawing.SharedMaterial));

        shown = level;
        foreach (var (drawing, living) in drawings)
            if (drawing) drawing.SharedMaterial = level.Hush(living);
    }

    public void Restore()
    {
        foreach (var (drawing, living) in drawings)
            if (drawing) drawing.SharedMaterial = living;
        drawings.Clear();
    }

    public void WashBack()
    {
        if (shown is not { } from) return;

        var washing = new List<(Material Living, Material Now)>();
        foreach (var (drawing, living) in drawings)
        {
            if (!drawing) continue;

            int at = washing.FindIndex(one => one.Living == living);
            if (at < 0)
            {
                at = washing.Count;
                washing.Add((living, new(from.Hush(living))));
            }
            drawing.SharedMaterial = washing[at].Now;
        }
        Tween.Value(0, 1, SecondsToWashBack, Wash).Then(Restore);

        void Wash(float share)
        {
            foreach (var (living, now) in washing)
            {
                now.Saturation = living.Saturation * float.Lerp(from.DeadSaturation, 1, share);
                now.Brightness = living.Brightness * float.Lerp(from.DeadBrightness, 1, share);
            }
        }
    }
}
