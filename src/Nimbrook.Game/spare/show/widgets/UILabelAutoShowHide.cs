/*
 * Puts a ping-pong colour tween on its node at the start, reusing a ColorTween that is already
 * there.
 */
namespace Nimbrook;

/// <summary>Lets a text pulse between yellow and nearly nothing.</summary>
public sealed class UILabelAutoShowHide : Component
{
    const float Seconds = 1.5f;
    /// <summary>
    /// The far end keeps an alpha of 20/255, about 8 %, so the text does not vanish altogether.
    /// </summary>
    static readonly Color yellow = new(243 / 255f, 221 / 255f, 22 / 255f), nearlyClear = new(1, 1, 1, 20 / 255f);

    protected override void OnStarted()
    {
        var tween = Node.GetOrAdd<ColorTween>();
        (tween.From, tween.To, tween.Seconds, tween.Repeat) = (yellow, nearlyClear, Seconds, Repeat.PingPong);
    }
}
