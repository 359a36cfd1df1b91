namespace Nimbrook;

// Where Glow is not enough, the mist grows thin: the player sees what he would get.
public sealed partial class Component_FogArea
{
    const float ThinMist = 0.42f, SecondsToGrowThin = 1;

    Node? preview;                                      // pictures only: the land itself comes when the area opens

    void TryShowLandThroughMist()
    {
        if (preview || !IsLocked || !Game.InHomeCampArea) return;

        preview = Board.Instance.PictureUnder(m_fogGroup);
        foreach (var bank in Fog)
            if (bank.Node.Get<Sprite>() is { } mist) Tween.Tint(mist, mist.Color with { A = ThinMist }, SecondsToGrowThin);
    }
}
