/*
 * Puts one brightened material, made from that of the first drawing, on all drawings below a thing
 * except shadows, and fades its brightness back. The end of the fade destroys the component, and
 * OnDestroyed returns the old materials. Removal midway therefore restores them too.
 */
namespace Nimbrook;

/// <summary>Lights a thing up for a moment. While it flashes, it cannot flash again.</summary>
public sealed class Flasher : Component
{
    const float Seconds = 0.15f, White = 10;

    readonly List<Drawing> drawings = [];
    readonly List<Material> before = [];
    Material? light;

    public static void FlashWhite(DrawnObject one)
    {
        if (!one || one.Node.Get<Flasher>() != null) return;

        one.Node.Add<Flasher>().Begin();
    }

    void Begin()
    {
        Node.AllBelow(drawings, hidden: true);
        drawings.RemoveAll(static drawing => drawing.Layer == Layer.Shadows || drawing.Node.Name == "Shadow");
        if (drawings.Count == 0)
        {
            Destroy();
            return;
        }

        light = new(drawings[0].SharedMaterial);
        float rest = light.Brightness;
        light.Brightness = White;
        foreach (var drawing in drawings)
        {
            before.Add(drawing.SharedMaterial);
            drawing.SharedMaterial = light;
        }
        Tween.Value(White, rest, Seconds, brightness => light.Brightness = brightness).With(Ease.OutCubic).Then(End);
    }

    void End()
    {
        if (this) DestroyNow();
    }

    protected override void OnDestroyed()
    {
        // Entry i of both lists belongs together, so neither may be reordered after Begin.
        // Drawings that are gone or got another material meanwhile are left alone.
        for (int i = 0; i < before.Count; i++)
            if (drawings[i] && drawings[i].SharedMaterial == light) drawings[i].SharedMaterial = before[i];
    }
}
