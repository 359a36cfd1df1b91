namespace Nimbrook;

/// <summary>Her picture beside something that is sold. Where nobody pays she has no coin and no watch in her hand, and laughs.</summary>
public sealed class OddaWithOffer : Component
{
    protected override void OnShown()
    {
        if (Node.Get<Image>() is { PictureName: "portrait_odda_weighs" or "portrait_odda_hurries" } picture && UIGlobal.GivesAll) picture.PictureName = "portrait_odda_laughs";
    }
}
