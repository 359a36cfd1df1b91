/*
 * Draws the state that FunQAManager keeps for the week's question and passes the player's single
 * answer back to it. OnShown lets the manager settle week, question and order first, because
 * RefreshFunQAPanel only reads them. Picking an answer turns on the submit button;
 * Event_SubmitAnswer then has the manager record the result and draws the page again. Meanwhile
 * OnFrame keeps the countdown running.
 */
namespace Nimbrook;

/// <summary>Odda asks something once a week. It is a page of the friends' panel.</summary>
public sealed class UI_FunQAPage : Component
{
    const string audioClip_Win = "Higher_Perfect", audioClip_Lose = "Higher_Lose";
    const float SecondsOfTip = 3;

    // From the template.
    public Clips odda = null!;
    public Label questionText = null!, timeLeftText = null!, ComboIndexText = null!;
    public List<UI_FunQA_Item> FunQaItems = [];                 // by the slots of the page
    public Node answersContainer = null!, SubmitBtn = null!, unableSubmitBtn = null!, rewardMask = null!, nextNote = null!, ComboIndexTip = null!;
    public Slider combo = null!;
    public List<UICommonIconItem> comboReward = [];
    public List<Node> comboRewardMask = [];

    /// <summary>
    /// Server second of the last countdown text. Zero makes the next frame write it again.
    /// </summary>
    long shownSecond;

    static FunQAManager Quiz => FunQAManager.Instance;

    protected override void OnShown()
    {
        Quiz.UpdateNewQA();
        QmAnalyticsHelper.TrackEvent("trivia", "show_trivia,1,");
        RefreshFunQAPanel();
    }

    public void RefreshFunQAPanel()
    {
        bool isOpen = Quiz is { SerTimeUpdate: true, OpenNow: true, TodayQA: not null } && !FunQAManager.FinishedThisWeek;
        answersContainer.IsOn = isOpen;
        (SubmitBtn.IsOn, unableSubmitBtn.IsOn) = (false, isOpen);
        (rewardMask.IsOn, nextNote.IsOn, ComboIndexTip.IsOn) = (FunQAManager.GetRewardThisWeek, !isOpen && Quiz.SerTimeUpdate, false);
        questionText.Text = TextOfOdda(isOpen);
        if (isOpen) ShowAnswers(Quiz.TodayQA!);
        ShowCombo();
        shownSecond = 0;
    }

    static string TextOfOdda(bool isOpen)
    {
        // Checked first, since the cases below need a question. A quiz that isn't offered and has
        // never set one ends here too.
        if (!Quiz.SerTimeUpdate || Quiz.TodayQA is not { } question) return LanguageManager.GetText("Quiz/NoTime");
        if (isOpen) return LanguageManager.GetText(question.QuestionKey);
        // Closed but not answered: the days for answering are over or haven't begun.
        if (!FunQAManager.FinishedThisWeek) return LanguageManager.GetText("Quiz/Missed");

        return FunQAManager.GetRewardThisWeek ? LanguageManager.GetText("Quiz/WasRight") : LanguageManager.GetText("Quiz/WasWrong").With(LanguageManager.GetText(question.Answers[0]));
    }

    void ShowAnswers(FunQAData question)
    {
        // A question may have fewer answers than the page has slots, so the rest must stay hidden.
        foreach (var item in FunQaItems) item.Node.IsOn = false;
        for (int i = 0; i < question.Answers.Count; i++)
        {
            // Answers keep the order of the sheet and only their slots are shuffled. With
            // OrderSort 2, 0, 1 the right answer, index 0, stands in the third slot.
            var item = FunQaItems[Quiz.OrderSort[i]];
            item.Node.IsOn = true;
            item.SetItemInfo(question, i, Pick);
        }
    }

    void Pick(UI_FunQA_Item picked)
    {
        foreach (var item in FunQaItems) item.IsSelected = item == picked;
        (SubmitBtn.IsOn, unableSubmitBtn.IsOn) = (true, false);
    }

    void ShowCombo()
    {
        // Without the cast this would be a division of integers and give 0. Three in a row fill
        // 0.3; the tenth sets the count back to 0, so the bar is empty again.
        combo.Value = (float)FunQAManager.ComboIndex / FunQAManager.LongestCombo;
        for (int i = 0; i < comboReward.Count; i++)
        {
            // Icons, masks and ComboRewards belong together by index, so the template may not hold
            // more icons than there are rewards or masks.
            comboReward[i].InitIconAsync(FunQAManager.ComboRewards[i].Thing, 0);
            comboRewardMask[i].IsOn = LocalSaveManager.GetInt(FunQAManager.ComboRewards[i].Taken, 0) > 0;
        }
    }

    /// <summary>Right or wrong, Odda winks.</summary>
    public void Event_SubmitAnswer()
    {
        // Hidden slots are passed over, because ShowAnswers clears the selection only of those it
        // fills.
        if (Quiz.TodayQA is not { } question || FunQaItems.Find(static item => item.Node.IsOn && item.IsSelected) is not { } picked) return;

        bool isWritten = question.Type == FunQAType.Custom, isRight = isWritten || picked.IsCorrectAnswer;
        string written = isWritten ? $"player_write,{picked.GetInputTxt()}," : "";
        // On null nothing was recorded now, so the page stays as it is. From here on the result is
        // saved and the rest only shows it.
        if (Quiz.Answer(isRight) is not { } gifts) return;

        QmAnalyticsHelper.TrackEvent("trivia", (isRight ? "player_true,1," : "player_false,1,") + written);
        AudioPlayer.PlaySound(isRight ? audioClip_Win : audioClip_Lose);
        var names = gifts.Select(static gift => MatchObjectDefinition.GetDefinition(gift.goodsName)?.Name).OfType<string>();
        UIManager.ShowUIFloatingText(
            isRight ? LanguageManager.GetText("UI/Friend_CorrectAnswerTip").With(string.Join(", ", names)) : LanguageManager.GetText("UI/Friend_WrongAnswerTip"),
            UILayer.PopupFront);
        // Only the flight is shown here, as Answer has already given the gifts. After a wrong
        // answer the list is empty.
        GoodsShipManager.Instance.ReadyFlyToShip([.. gifts.Select(static gift => new ShipCollectData(gift.goodsName, "", true))], odda.Node);
        RefreshFunQAPanel();
        odda.Play(isRight ? "happy" : "wink");
        // Must follow the refresh, which hides the tip. A wrong answer and the tenth right one
        // both leave the count at 0 and show none.
        if (FunQAManager.ComboIndex > 0) ShowComboTip().Forget();
    }

    async Task ShowComboTip()
    {
        ComboIndexText.Text = LanguageManager.GetText("UI/Friend_QuizRule_StreakTip").With(FunQAManager.ComboIndex);
        ComboIndexTip.IsOn = true;
        await Wait.RealSeconds(SecondsOfTip);
        // The page may have gone during the wait.
        if (this) ComboIndexTip.IsOn = false;
    }

    public void Event_FunQARuleClick() => UIManager.Instance.OpenUIPanel(Consts.UIPanel_Friend_QuizRules, UILayer.Tip, hideOpenUI: false);

    /// <summary>What a right answer may bring.</summary>
    public void Event_ChestOpenClick() => UIManager.Instance.OpenUIPanel(Consts.UIPanel_ChestOpen_Common, UILayer.Popup, hideOpenUI: false,
        success: static panel => (panel as UIPanel_ChestOpen_Common).Alive()?.UpdatePool(
            [.. Quiz.RewardGroup.Select(static goods => new RewardItemSystem.RewardID(goods.goodsName, goods.goodsCount))], allowRepeat: false));

    protected override void OnFrame()
    {
        long now = LocalDB.GetServerSecTimeNow();
        // Frames come far more often than the text changes, so it is written once a second.
        if (now == shownSecond || !Quiz.SerTimeUpdate) return;

        shownSecond = now;
        timeLeftText.Text = Quiz.TimeLeftString();
    }
}
