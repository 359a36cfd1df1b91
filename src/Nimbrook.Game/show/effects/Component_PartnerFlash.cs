namespace Nimbrook;

/// <summary>Its thing glows softly, again and again, until this is taken away: it can be merged.</summary>
public sealed class Component_PartnerFlash : Component
{
    const float Seconds = 0.5f, Brightest = 1.3f;

    readonly List<Drawing> drawings = [];
    readonly List<Material> before = [];
    Material glow = null!;
    Tween? pulse;

    protected override void OnCreated()
    {
        Node.AllBelow(drawings, hidden: true);
        drawings.RemoveAll(Globals.IsShadow);
        if (drawings.Count == 0) return;

        glow = new(drawings[0].SharedMaterial);
        foreach (var drawing in drawings)
        {
            before.Add(drawing.SharedMaterial);
            drawing.SharedMaterial = glow;
        }
        pulse = Tween.Value(1, Brightest, Seconds, value => glow.Brightness = value).With(Ease.InOutSine, Repeat.PingPong);
    }

    protected override void OnDestroyed()
    {
        pulse?.Stop();
        if (glow != null) glow.Brightness = 1;          // for a flash that has still to give it back
        for (int i = 0; i < before.Count; i++)
            if (drawings[i] && drawings[i].SharedMaterial == glow) drawings[i].SharedMaterial = before[i];
    }
}

public partial class DrawnObject
{
    /// <summary>For things that a newcomer should see are ready to be merged.</summary>
    public void AddFlashToPotentialMatchObject()
    {
        if (!InFog) Node.GetOrAdd<Component_PartnerFlash>();
    }

    public void RemoveFlashFromPotentialMatchObject() => Node.Get<Component_PartnerFlash>().Alive()?.Destroy();
}
