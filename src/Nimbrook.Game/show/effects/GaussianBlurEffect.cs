namespace Nimbrook;

/// <summary>Blurs what its camera sees, behind a panel that hides the world.</summary>
public sealed class GaussianBlurEffect : Component
{
    const float Seconds = 0.15f;

    Tween? blurring;

    public void SetBlurValue(bool openBlur)
    {
        if (Node.Get<Camera>() is not { } lens) return;

        blurring?.Stop();
        blurring = Tween.Value(lens.Blur, openBlur ? 1 : 0, Seconds, blur => { if (lens) lens.Blur = blur; });
    }
}
