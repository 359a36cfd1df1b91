namespace Nimbrook;

/// <summary>One picture of the opening. What is told of the Hush happens before one's eyes: colour leaves the land, and everybody falls asleep.</summary>
public sealed class OpeningPicture : Component
{
    const string Shown = "shown";
    const float SecondsOfHush = 2.2f, Saturation = 0.12f, Brightness = 1.12f;

    public string text = "";                            // its key
    public Color light = Color.White;                   // of the sky
    public bool bringsHush;

    public void Begin(Node valley)
    {
        Node.IsOn = true;
        Node.Get<Clips>().Alive()?.Play(Shown);
        if (bringsHush) Hush(valley);
    }

    static void Hush(Node land)
    {
        var paint = new Material();
        var drawings = new List<Drawing>();
        land.AllBelow(drawings);
        foreach (var drawing in drawings) drawing.SharedMaterial = paint;
        Tween.Value(0, 1, SecondsOfHush, share => (paint.Saturation, paint.Brightness) = (float.Lerp(1, Saturation, share), float.Lerp(1, Brightness, share)));

        var figures = new List<Clips>();
        land.AllBelow(figures);
        foreach (var figure in figures) figure.Trigger("Sleep");
    }
}
