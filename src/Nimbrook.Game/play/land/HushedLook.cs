namespace Nimbrook;

/// <summary>Takes the colour out of all that is drawn below a node, and lets it wash back.</summary>
sealed class HushedLook(Node root)
{
    const float SecondsToWashBack = 0.7f;

    static readonly List<Drawing> found = [];
    static readonly List<HushedLook> washing = [];      // their colours are on the way back

    readonly Node root = root;
    readonly bool isLand = root.Get<Cell>() != null;
    readonly List<(Drawing Drawing, Material Living)> drawings = [];
    DeadLevel? shown;
    Tween? wash;

    /// <summary>Also for what has been added below the node since the last call.</summary>
    public void Show(DeadLevel level)
    {
        if (drawings.Count == 0) washing.Find(look => look.root == root)?.EndWash();      // its colours are not those of a living thing yet
        found.Clear();
        root.AllBelow(found, hidden: true);
        foreach (var drawing in found)
            if (drawing.Node.Name != Cell.BareEarth && !drawings.Exists(known => known.Drawing == drawing)) drawings.Add((drawing, drawing.SharedMaterial));

        shown = level;
        foreach (var (drawing, living) in drawings)
            if (drawing) drawing.SharedMaterial = Hushed(level, living);
    }

    Material Hushed(DeadLevel level, Material living) => isLand ? level.HushLand(living) : level.Hush(living);

    public void Restore()
    {
        foreach (var (drawing, living) in drawings)
            if (drawing) drawing.SharedMaterial = living;
        drawings.Clear();
    }

    void EndWash()
    {
        wash?.Stop();
        washing.Remove(this);
        Restore();
    }

    public void WashBack()
    {
        if (shown is not { } from) return;

        var colours = new List<(Material Living, Material Now)>();
        foreach (var (drawing, living) in drawings)
        {
            if (!drawing) continue;

            int at = colours.FindIndex(one => one.Living == living);
            if (at < 0)
            {
                at = colours.Count;
                colours.Add((living, new(Hushed(from, living))));
            }
            drawing.SharedMaterial = colours[at].Now;
        }
        washing.Add(this);
        wash = Tween.Value(0, 1, SecondsToWashBack, Wash).Then(EndWash);

        void Wash(float share)
        {
            foreach (var (living, now) in colours)
            {
                var hushed = Hushed(from, living);
                now.Saturation = float.Lerp(hushed.Saturation, living.Saturation, share);
                now.Brightness = float.Lerp(hushed.Brightness, living.Brightness, share);
                now.Color = Color.Lerp(hushed.Color, living.Color, share);
            }
        }
    }
}
