namespace Nimbrook;

/// <summary>Who saves power sees the land from afar in fewer pixels.</summary>
public sealed class DynamicResolution : Component
{
    const float Sharp = 4.5f, Coarse = 7, Least = 0.6f; // half heights of the view; in steps, so that the wheel makes few new pictures
    const float Step = 0.1f;

    protected override void OnFrame()
    {
        if (CameraManager.Camera is not { } lens) return;

        float share = Math.Clamp((lens.HalfHeight - Sharp) / (Coarse - Sharp), 0, 1);
        lens.Sharpness = Time.SavesPower ? MathF.Round(float.Lerp(1, Least, share) / Step) * Step : 1;
    }
}
