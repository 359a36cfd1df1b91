namespace Nimbrook;

/// <summary>The drawn things as cards: they fly in, wait for a tap, and turn one after the other.</summary>
public sealed class UIPanel_MysteryBox_DrawAnim : PopupUIBase
{
    const int PerRow = 5;
    const float AloneScale = 1.6f;
    const float startPosX = -1500, ColumnPitch = 250, RowHeight = 165;
    const float FlySeconds = 0.5f, SecondsBetweenCards = 0.1f, SecondsBetweenTurns = 0.2f, SecondsToLook = 2;

    public Node cardRoot = null!, hint = null!;                 // filled by the template
    public Label header = null!, tip = null!;
    public UI_MysteryBox_DrawCard prefabItem = null!;

    readonly List<UI_MysteryBox_DrawCard> cards = [];

    bool isShowAnim = true, isShowCard;

    /// <summary>Over the panel that is open.</summary>
    public static void Show(IReadOnlyList<RewardData> drawn) => UIManager.Instance.OpenUIPanel(Consts.UIPanel_MysteryBox_DrawAnim, hideOpenUI: false, success: panel =>
    {
        if (panel is UIPanel_MysteryBox_DrawAnim cards) cards.Run(cards.CreateCard(drawn));
    });

    public override void InitPanel()
    {
        InitAsPopup(speed: UITweenSpeed.Immediate);
        header.Node.IsOn = hint.IsOn = false;
    }


    IEnumerator<Wait> CreateCard(IReadOnlyList<RewardData> drawn)
    {
        cardRoot.Scale = Vector3.One * (drawn.Count == 1 ? AloneScale : 1);
        for (int i = 0; i < drawn.Count; i++)
        {
            var place = PlaceOf(i, drawn.Count);
            var card = prefabItem.Node.Copy(cardRoot).Get<UI_MysteryBox_DrawCard>()!;
            card.Node.Position = place with { X = startPosX };
            card.SetInfo(drawn[i]);
            cards.Add(card);
            Tween.Move(card.Node, place, FlySeconds).With(Ease.OutBack);
            yield return Wait.Seconds(SecondsBetweenCards);
        }
        yield return Wait.Seconds(FlySeconds);

        header.Text = CnConst.MysteryBox.DrawSuccess;
        tip.Text = CnConst.MysteryBox.ClickToCheck;
        hint.IsOn = true;
        isShowAnim = false;
    }

    /// <summary>In the order of the draws, from the upper left.</summary>
    static Vector3 PlaceOf(int index, int count)
    {
        int columns = Math.Min(count, PerRow), rows = (count + PerRow - 1) / PerRow;
        return new((index % PerRow - (columns - 1) / 2f) * ColumnPitch, ((rows - 1) / 2f - index / PerRow) * 2 * RowHeight, 0);
    }

    /// <summary>A tap anywhere, or Escape.</summary>
    public override void TapBeside() => MainAction();
    public override void ClickCloseBtnEvent() => MainAction();

    void MainAction()
    {
        if (isShowAnim) return;

        if (isShowCard) base.ClickCloseBtnEvent();
        else Run(StartAnime());
    }

    IEnumerator<Wait> StartAnime()
    {
        isShowAnim = isShowCard = true;
        hint.IsOn = false;
        foreach (var card in cards)
        {
            card.StartAnime();
            yield return Wait.Seconds(SecondsBetweenTurns);
        }
        header.Node.IsOn = true;
        yield return Wait.Seconds(SecondsToLook);

        tip.Text = LanguageManager.GetText("Menu/TapToContinue");
        hint.IsOn = true;
        isShowAnim = false;
    }

    /// <summary>What was looked at flies into the ship of the panel below.</summary>
    public override void OnHideBegin() =>
        GoodsShipManager.Instance.ReadyFlyToShip(
            [.. cards
                .Select(static card => card.Reward)
                .Where(static goods => goods.goodsType == GoodsType.Item)
                .Select(static goods => new ShipCollectData(goods.goodsName, "", false))],
            null);
}
