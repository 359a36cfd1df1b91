namespace Nimbrook;

/// <summary>Changes the colours of a thing for a moment. While it flashes, it cannot flash again.</summary>
public sealed partial class Flasher : Component
{
    const float k_FLASH_FAST = 0.15f, HalfTurn = 180, Lighter = 0.5f;

    readonly List<Drawing> drawings = [];
    readonly List<Material> before = [];
    Material? light;

    public static void FlashWhite(DrawnObject drawnObject)
    {
        if (drawnObject) FlashWhite(drawnObject.Node);
    }

    public static void FlashWhite(Node obj)
    {
        if (!IsFlashing(obj) && HSV.ExtractFrom(obj) is { } now) Flash(obj, now with { V = HSV.V_WHITE }, now, k_FLASH_FAST);
    }

    public static bool IsFlashing(Node obj) => obj && obj.Get<Flasher>() != null;

    public static void Flash(Node obj, HSV startingColor, HSV targetColor, float seconds)
    {
        if (obj) obj.Add<Flasher>().Begin(startingColor, targetColor, seconds);
    }

    void Begin(HSV start, HSV end, float seconds)
    {
        Node.AllBelow(drawings, hidden: true);
        drawings.RemoveAll(Globals.IsShadow);
        if (drawings.Count == 0)
        {
            Destroy();
            return;
        }

        light = new(drawings[0].SharedMaterial);
        start.ApplyTo(light);
        foreach (var drawing in drawings)
        {
            before.Add(drawing.SharedMaterial);
            drawing.SharedMaterial = light;
        }
        Tween.Value(0, 1, seconds, share => HSV.GetLerpSnapshot(start, end, share).ApplyTo(light)).With(Ease.Linear).Then(End);
    }

    void End()
    {
        if (this) DestroyNow();
    }

    protected override void OnDestroyed()
    {
        for (int i = 0; i < before.Count; i++)
            if (drawings[i] && drawings[i].SharedMaterial == light) drawings[i].SharedMaterial = before[i];
    }
}
