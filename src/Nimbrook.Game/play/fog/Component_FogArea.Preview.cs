namespace Nimbrook;

// Where the mist waits for something else, it grows thin: the player sees what he would get.
public sealed partial class Component_FogArea
{
    const float ThinMist = 0.42f, SecondsToGrowThin = 1;

    Node? preview;                                      // pictures only: the land itself comes when the area opens

    void ShowLandThroughMist(float density)
    {
        if (preview) return;

        preview = Board.Instance.PictureUnder(m_fogGroup);
        foreach (var bank in Fog)
            if (bank.Node.Get<Sprite>() is { } mist) Tween.Tint(mist, mist.Color with { A = density }, SecondsToGrowThin);
    }
}
