namespace Nimbrook;

// Away from home the first row of mist is thin: what waits behind it shimmers through. At home all of it is a promise (PromiseLand).
public sealed partial class FogMap
{
    const float ThinAtShore = 0.6f;

    readonly HashSet<(int X, int Y)> lilac = [];                // where plain mist lies: of the others one sees all of the land or nothing
    readonly Dictionary<(int X, int Y), Node> promises = [];    // pictures only: the land itself comes when its mist lifts

    void GrowThin(int x, int y, float seconds)
    {
        if (!lilac.Contains((x, y)) || promises.ContainsKey((x, y)) || banks[(x, y)].Node.Get<Sprite>() is not { } mist) return;

        promises[(x, y)] = Board.Instance.PictureOf(x, y);
        var thin = mist.Color with { A = ThinAtShore };
        if (seconds > 0) Tween.Tint(mist, thin, seconds);
        else mist.Color = thin;
    }

    /// <summary>The land itself is there.</summary>
    internal void KeepPromise(int x, int y)
    {
        if (promises.Remove((x, y), out var promise)) promise.Destroy();
    }
}
