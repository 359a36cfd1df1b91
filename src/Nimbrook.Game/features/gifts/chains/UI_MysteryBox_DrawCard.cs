namespace Nimbrook;

/// <summary>A drawn thing, face down until it is turned.</summary>
public sealed class UI_MysteryBox_DrawCard : Component
{
    const float TurnSeconds = 0.16f, GrowSeconds = 0.45f;

    public Node frontSp = null!, face = null!, effect = null!, spRewardEffect = null!;      // filled by the template
    public Image plate = null!;
    public UICommonIconItem icon = null!;

    RewardData drawn = new();

    public GoodsData Reward => drawn.reward;

    public void SetInfo(RewardData drawn)
    {
        this.drawn = drawn;
        (Node.IsOn, frontSp.IsOn, face.IsOn, effect.IsOn) = (true, true, false, false);
        spRewardEffect.IsOn = drawn.isSpReward;
    }

    /// <summary>Turns about its upright middle; what is on it grows out of it.</summary>
    public void StartAnime() => Tween.Scale(Node, new(0, 1, 1), TurnSeconds).With(Ease.InQuad).Then(SecondAnime);

    void SecondAnime()
    {
        (frontSp.IsOn, face.IsOn) = (false, true);
        UI_MysteryBoxPoolItem.SetColor(plate, drawn.rarity);
        icon.Show(Reward);
        icon.Node.Scale = default;
        Tween.Scale(Node, Vector3.One, TurnSeconds).With(Ease.OutQuad).Then(() => effect.IsOn = true);
        Tween.Scale(icon.Node, Vector3.One, GrowSeconds).With(Ease.OutBack);
        AudioManager.Play(drawn.isSpReward ? AudioManager.SFX_SpecialSting_1 : AudioManager.SFX_ObjectGrowsOrMiscAppears);
    }
}
