namespace Nimbrook;

/// <summary>Cards that lie face down. One of them can be turned; those of today stay open.</summary>
public sealed class UIPanel_EnergyShop_LuckyDraw : PopupUIBase
{
    public List<UI_EnergyShop_LuckyDraw_Item> EnergyShopLuckyDrawItems = [];        // from the template
    public Label hint = null!;

    public override void InitPanel()
    {
        InitAsPopup();
        for (int i = 0; i < EnergyShopLuckyDrawItems.Count; i++)
        {
            int card = i;
            EnergyShopLuckyDrawItems[i].button.On().Tapped = _ => Turn(card);
        }
    }

    public override void OnRefresh()
    {
        foreach (var (card, uid) in IslandLuckyDraw.Turned)
            if (card >= 0 && card < EnergyShopLuckyDrawItems.Count) EnergyShopLuckyDrawItems[card].OnReOpenUI(uid);
        ShowWhatCanBeTurned();
    }

    void Turn(int card)
    {
        if (IslandLuckyDraw.Draw(card) is not { } drawn) return;

        EnergyShopLuckyDrawItems[card].Turn(drawn);
        ShowWhatCanBeTurned();
    }

    void ShowWhatCanBeTurned()
    {
        bool canDraw = IslandLuckyDraw.IsAvailable;
        foreach (var card in EnergyShopLuckyDrawItems) card.SetLocked(!canDraw);
        hint.Text = LanguageManager.GetText(canDraw ? "Shore/TurnOne" : "Shore/TurnLater");
    }
}

/// <summary>A card with vigour on its other side.</summary>
public sealed class UI_EnergyShop_LuckyDraw_Item : Component
{
    const int Special = 240;
    const float TurnSeconds = 0.16f;

    // from the template
    public Node button = null!, back = null!, waiting = null!, DisplayObj = null!, ReceivedObj = null!, fx_click = null!;
    public Label RewardCount = null!;

    /// <summary>One that can be turned moves now and then.</summary>
    public void SetLocked(bool isLocked) => (ReceivedObj.IsOn, waiting.IsOn) = (isLocked, !isLocked);

    /// <summary>It was turned before. What the sheet no longer has is a secret.</summary>
    public void OnReOpenUI(string uid) => ShowFace(LuckyDrawDefinition.LuckyDraws.TryGetValue(uid, out var drawn) ? $"{drawn.Reward}" : "???");

    void ShowFace(string text)
    {
        (back.IsOn, DisplayObj.IsOn) = (false, true);
        RewardCount.Text = text;
    }

    /// <summary>The vigour is the player's already.</summary>
    public void Turn(LuckyDrawDefinition drawn)
    {
        AudioPlayer.PlaySound(drawn.Reward < Special ? "lotto_common" : "lotto_special");
        Tween.Scale(Node, new(0, 1, 1), TurnSeconds).With(Ease.InQuad).Then(() =>
        {
            ShowFace($"{drawn.Reward}");
            Tween.Scale(Node, Vector3.One, TurnSeconds).With(Ease.OutBack);
            fx_click.IsOn = true;
            DemonIslandManager.GetIslandEnergyEffect(RewardCount.Node, drawn.Reward);
        });
    }
}
