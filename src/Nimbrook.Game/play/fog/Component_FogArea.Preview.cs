namespace Nimbrook;

// The mist is a promise: the player sees what he would get. In the camp it is thinnest over what comes next.
public sealed partial class Component_FogArea
{
    const float ThinMist = 0.42f, ReadyMist = 0.08f, SecondsToGrowThin = 1;

    static readonly float[] densities = [0.18f, 0.24f, 0.32f, 0.4f, 0.5f];   // of the areas in their turn; banks lie over each other. Those after them are like the last

    Node? preview;                                      // pictures only: the land itself comes when the area opens
    float shownDensity;

    /// <param name="turn">Of the areas that open one after the other.</param>
    internal void PromiseLand(int turn) => ShowLandThroughMist(densities[Math.Min(turn, densities.Length - 1)]);

    internal void ShowLandThroughMist(float density)
    {
        if (shownDensity == density) return;

        shownDensity = density;
        foreach (var bank in Fog)
            if (bank.Node.Get<Sprite>() is { } mist) Tween.Tint(mist, mist.Color with { A = density * Board.Instance.ShareOfMist(bank.Position2D) }, SecondsToGrowThin);
    }

    /// <summary>Some of its mist is in view. Until then nothing is drawn below it: a camp would have thousands of such pictures.</summary>
    internal void ComeIntoView()
    {
        if (shownDensity > 0 && !preview && !m_inCompletionPhase) preview = Board.Instance.PictureUnder(m_fogGroup);
    }

    /// <summary>The picture of something that it hides. Null when there is nothing of the kind.</summary>
    internal DrawnObject? Guess(Predicate<MatchObjectDefinition> isMeant)
    {
        ComeIntoView();
        var hidden = new List<DrawnObject>();
        preview.Alive()?.AllBelow(hidden);
        return hidden.Where(one => one.Definition is { } kind && isMeant(kind)).MaxBy(one => Vector2.DistanceSquared(one.Position2D, m_drawnObject.Position2D));      // not behind its sign
    }
}
