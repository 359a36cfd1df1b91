namespace Nimbrook;

/// <summary>The next three cards of the chain. The one in front can be taken, and the others move up.</summary>
public sealed class UIPanel_InfinityPack : PackPanel
{
    const float TakeSeconds = 0.25f, LeaveSeconds = 0.25f, MoveSeconds = 0.35f, ComeSeconds = 0.25f;
    const float TakenScale = 1.08f, LeavingScale = 0.5f;

    public List<UI_InfinityPackItemCard> cards = [];            // filled by the template, from the left
    public Node blockPanel = null!;

    Vector3[] places = [];
    int position;                                               // of the card in front, as it is shown

    protected override bool IsOffered => InfinityPackManager.IsOpenInfinityPack;
    protected override DateTime Ends => InfinityPackManager.GetCurrentPackEndTime;

    public override void InitPanel()
    {
        base.InitPanel();
        places = [.. cards.Select(static card => card.Node.Position)];
    }

    public override void OnShowBegin()
    {
        ShowAll();
        base.OnShowBegin();
    }

    /// <summary>The chain has moved when a card was granted, wherever that was. The slide waits until it can be seen.</summary>
    protected override void Refresh()
    {
        int taken = InfinityPackManager.Taken;
        if (blockPanel.IsOn || taken == position) return;

        if (taken != position + 1) ShowAll();
        else if (UIManager.Instance.GetLastShowingUI() == this) Run(TryPlayAnim());
    }

    void ShowAll()
    {
        position = InfinityPackManager.Taken;
        for (int i = 0; i < cards.Count; i++) Put(i);
    }

    void Put(int place)
    {
        cards[place].Node.Position = places[place];
        cards[place].SetItemInfo(InfinityPackManager.CardAt(position + place), this);
        cards[place].SetState(place);
    }

    IEnumerator<Wait> TryPlayAnim()
    {
        blockPanel.IsOn = true;
        var taken = cards[0];
        taken.ShowTaken();
        Tween.Scale(taken.Node, new(TakenScale, TakenScale, 1), TakeSeconds).With(Ease.OutQuad);
        yield return Wait.Seconds(TakeSeconds);

        Tween.Scale(taken.Node, new(LeavingScale, LeavingScale, 1), LeaveSeconds).With(Ease.InQuad);
        Tween.Fade(taken.Node.Get<Widget>()!, 0, LeaveSeconds);
        yield return Wait.Seconds(LeaveSeconds);

        position++;
        cards.RemoveAt(0);
        for (int i = 0; i < cards.Count; i++)
        {
            cards[i].SetState(i);
            Tween.Move(cards[i].Node, places[i], MoveSeconds).With(Ease.OutBack);
        }
        yield return Wait.Seconds(MoveSeconds);

        cards.Add(taken);
        for (int i = 0; i < cards.Count; i++)
            if (cards[i] == taken || cards[i].Item != InfinityPackManager.CardAt(position + i)) Put(i);      // with each card another pool may take over
        taken.Node.Get<Widget>()!.Alpha = 1;
        taken.Node.Scale = default;
        Tween.Scale(taken.Node, Vector3.One, ComeSeconds).With(Ease.OutBack);
        yield return Wait.Seconds(ComeSeconds);

        blockPanel.IsOn = false;
        Icon_BasePack.RefreshState();
    }

    /// <summary>Only the card in front does anything.</summary>
    public void Take(UI_InfinityPackItemCard card)
    {
        if (blockPanel.IsOn || card != cards[0] || position != InfinityPackManager.Taken) return;

        GivesFrom = card.Places;
        if (!card.Item.IsFree) Buy(card.Item.billingID, GoodsData.GetGoodsData(card.Item.reward), card.Places);
        else if (InfinityPackManager.TakeFree(position)) Follow();
    }
}
