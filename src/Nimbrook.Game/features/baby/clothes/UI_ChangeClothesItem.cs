/*
 * Shows a piece of clothing on a card, and the chosen or normal look of a tab. The panel calls
 * InitData after it copies a card and again after a purchase, and Select whenever the worn clothes
 * may have changed. Taps only go on to the panel, which decides what they mean.
 */
namespace Nimbrook;

/// <summary>A piece of clothing in the wardrobe.</summary>
public sealed class UI_ChangeClothesItem : Component
{
    const float Longest = 140;

    public Image showClothes = null!, costSprite = null!;
    public Label showDesc = null!, costLabel = null!, starLabel = null!;
    public Node unlight = null!, light_select = null!, costContainer = null!;

    UIPanelChangeClothes panel = null!;

    internal ClothesChangeInfo Piece { get; private set; } = null!;

    /// <summary>
    /// Any currency other than Premium gets the coin.
    /// </summary>
    public static string IconOf(CurrencyID currency) => currency == CurrencyID.Premium ? "icon_gem" : "icon_coin";

    internal void InitData(ClothesChangeInfo piece, UIPanelChangeClothes panel)
    {
        (Piece, this.panel, Node.IsOn) = (piece, panel, true);
        showClothes.ShowFitted(piece.showClothesUIPicName, Longest);
        showDesc.Text = LanguageManager.GetText(piece.showClothesDesc);
        unlight.IsOn = !piece.IsUnLock;
        // A locked piece shows no price until there are stars enough. A free one doesn't show any,
        // since a cost of 0 counts as bought.
        costContainer.IsOn = piece is { IsUnLock: true, IsBuyUsed: false };
        (starLabel.Text, costLabel.Text, costSprite.PictureName) = ($"{piece.openStar}", $"{piece.costNumber:N0}", IconOf(piece.costType));
    }

    internal void Select(bool isWorn) => light_select.IsOn = isWorn;

    public void ClothesTapped() => panel.Event_ClickClothes(Piece);
}

/// <summary>A tab of the wardrobe.</summary>
public sealed class UI_ClothTab : Component
{
    public Node tabBtn = null!, normalGO = null!, choseGO = null!;

    internal void InitPanel(Action tapped) => tabBtn.On().Tapped = _ => tapped();
    public void SetBtnState(bool chosen) => (choseGO.IsOn, normalGO.IsOn) = (chosen, !chosen);
}
