namespace Nimbrook;

/// <summary>Light that a thing throws around it when the sky is dark. By day nothing of it is drawn.</summary>
public sealed class NightLight : Component
{
    const float Flicker = 0.05f, Pace = 7;

    /// <summary>Of all lights together: the sky turns them up.</summary>
    public static readonly Material Shine = new() { Additive = true, Color = Color.White with { A = 0 } };

    /// <summary>Of what is hushed: it throws none.</summary>
    public static readonly Material Out = new(Shine);

    public float Steadiness = 0.5f;                     // from the template; 1 never flickers

    Vector3 rest;
    float phase;

    protected override void OnCreated()
    {
        Node.Get<Drawing>()!.SharedMaterial = Shine;
        (rest, phase) = (Node.Scale, Globals.Random(MathF.Tau));
    }

    /// <summary>A mere picture of a thing throws none, nor does it need the room.</summary>
    public static void RemoveFrom(Node picture)
    {
        var lights = new List<NightLight>();
        picture.AllBelow(lights, hidden: true);
        foreach (var light in lights) light.Node.DestroyNow();
    }

    protected override void OnFrame()
    {
        if (Shine.Color.A == 0) return;

        float time = (float)Time.Now * Pace + phase;
        Node.Scale = rest * (1 + Flicker * (1 - Steadiness) * (MathF.Sin(time) + MathF.Sin(time * 1.7f)));
    }
}
