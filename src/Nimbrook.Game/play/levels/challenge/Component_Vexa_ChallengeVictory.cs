namespace Nimbrook;

/// <summary>The prize of a challenge, which goes home with the goods ship, and a second one for gems.</summary>
public sealed class Component_Vexa_ChallengeVictory : PopupUIBase
{
    const float SecondsOfOne = 0.6f, SecondsOfTwo = 1.6f, Aside = 150, MoveSeconds = 0.3f;

    public Component_Vexa_DrawnObjectIcon DrawnObjectIcon = null!, DoubledDrawnObjectIcon = null!;
    public Label RewardDescription = null!, RewardSubdescription = null!, TimeElapsedLabel = null!, GemCost = null!, NextRoundLabel = null!;
    public Node ContinueBtn = null!, DoubleBtn = null!, NextRoundBtn = null!;
    public EnergyPrice nextRoundPrice = null!;

    static LevelWin? Win => Game.Instance.CurrentLevel?.Win;
    static TakeHomeOffer? Second => Win?.Offers.Find(static offer => offer.Slot == ChallengePrize.SecondSlot);

    /// <summary>Then it comes along by itself.</summary>
    static bool IsSecondFree => Second is { Taken: false, Price: 0 };

    /// <summary>False when the round has no prize. After a restart it is the one that was there before.</summary>
    public static bool TryOpen()
    {
        if (Win is not { } win) return false;
        if (win.Offers.Count == 0)
        {
            win.Offers = ChallengePrize.Of(Game.Instance.CurrentLevel!.Data!);
            win.Save();
        }
        bool isOpen = false;
        if (win.Offers.Count > 0) UIManager.Show(ModalDialogDefinition.Create(Consts.UIPanel_ChallengeVictory), success: panel => isOpen = panel);
        if (isOpen) Lessons.BeginPrize(Game.Instance.CurrentLevel!.Data!);
        return isOpen;
    }

    public override void InitPanel()
    {
        base.InitPanel();
        SetUIInfo(UIPriority.Unique, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Cycle);
        ShipSetting = new() { closeToCollectToShipImmediately = false };
    }

    public override void OnShowBegin()
    {
        if (MatchObjectDefinition.GetDefinition(Win!.Offers[0].PrefabName) is not { } prize) return;

        CommonUISystem.Instance.uiPanel_LevelComplete.Alive()?.HideParts();
        AudioPlayer.PlaySound("SFX_ShowChallengeRewards");
        DrawnObjectIcon.Show(prize.PrefabName);
        DoubledDrawnObjectIcon.Show(prize.PrefabName);
        DoubledDrawnObjectIcon.Node.IsOn = IsSecondFree;
        DoubledDrawnObjectIcon.Node.Position = new(IsSecondFree ? Aside : 0, 0, 0);
        DrawnObjectIcon.Node.Position = -DoubledDrawnObjectIcon.Node.Position;
        RewardDescription.Text = prize.Name;
        RewardSubdescription.Text = prize.HasDragonPower ? LanguageManager.GetText("ElvesBook/Glow").With(prize.DragonPower) : "";
        TimeElapsedLabel.Text = Component_TopLevelTime.FormatTimeSpan(ChallengeLevelController.Instance.TotalTimeTaken);
        ContinueBtn.IsOn = true;
        DoubleBtn.IsOn = Second is { Taken: false, Price: > 0 };
        NextRoundBtn.IsOn = !DoubleBtn.IsOn && LevelManager.Instance.HasNextRound(Game.Instance.CurrentLevel!.Data!, Win.WinNumber);
        if (NextRoundBtn.IsOn) NextRoundLabel.Text = LanguageManager.GetText($"Challenge/Round{Win.WinNumber + 1}");
        nextRoundPrice.Show(LevelManager.GetFreshCost(Game.Instance.CurrentLevel!.Data!));
        ContinueBtn.Position = ContinueBtn.Position with { X = DoubleBtn.IsOn ? -DoubleBtn.Position.X : NextRoundBtn.IsOn ? -NextRoundBtn.Position.X : 0 };
        RefreshGemCost();
    }

    public void RefreshGemCost()
    {
        int price = Second?.Price ?? 0;
        GemCost.Text = $"{price}";
        Currencies.MarkPrice(GemCost, Currencies.CanAfford(CurrencyID.Premium, price));
    }

    /// <summary>Also by Escape and by a tap beside: nobody loses his prize.</summary>
    public override void ClickCloseBtnEvent() => OnOKClicked();

    public void OnOKClicked()
    {
        if (!ContinueBtn.IsOn) return;
        if (IsSecondFree && TryTakeBoth()) { GoHome(SecondsOfTwo); return; }

        Win!.TryTake(ChallengePrize.Slot);
        GoHome(SecondsOfOne);
    }

    /// <summary>The prize goes home by itself.</summary>
    public void OnNextRoundClicked()
    {
        if (!ContinueBtn.IsOn) return;

        Game.Instance.CurrentLevel!.GoesOn = true;
        OnOKClicked();
    }

    public void OnDoubleRewardsClicked()
    {
        if (!ContinueBtn.IsOn || !TryTakeBoth()) return;

        AudioPlayer.PlaySound("SFX_Challenge_DoubleReward");
        DoubledDrawnObjectIcon.Node.IsOn = true;
        Tween.Move(DrawnObjectIcon.Node, new(-Aside, 0, 0), MoveSeconds).With(Ease.OutBack);
        Tween.Move(DoubledDrawnObjectIcon.Node, new(Aside, 0, 0), MoveSeconds).With(Ease.OutBack);
        GoHome(SecondsOfTwo);
    }

    static bool TryTakeBoth()
    {
        bool isDoubled = false;
        App.Settings.Transaction(() =>
        {
            isDoubled = Win!.TryTake(ChallengePrize.SecondSlot);
            if (isDoubled) Win.TryTake(ChallengePrize.Slot);
        });
        return isDoubled;
    }

    void GoHome(float after)
    {
        ContinueBtn.IsOn = DoubleBtn.IsOn = NextRoundBtn.IsOn = false;
        DelayInvoke.DelayDo(() =>
        {
            if (this) UIManager.Instance.CloseUIPanel(this);
            InLevel_UIEventHandler.Instance.DoneWithBringHomeMenuClicked().Forget();
        }, after);
    }
}
