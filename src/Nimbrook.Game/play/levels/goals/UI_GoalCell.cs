namespace Nimbrook;

/// <summary>One goal or task: what it is about, how far it is, and what it brings. A tap tells more; at home it takes the star of one that is done.</summary>
public sealed partial class UI_GoalCell : Component
{
    const float AlphaOfMissed = 0.5f, SecondsToSlide = 0.35f, SecondsOfPulse = 0.8f;
    const int Pulses = 5;
    const float SecondsToSee = 0.7f;                    // a tap that comes sooner was meant for the card before

    public Widget card = null!;
    public Component_Vexa_DrawnObjectIcon _icon_item = null!, _icon_reward = null!;
    public Label _main_Label = null!;
    public Label? words;                                // what to do, where there is room for it
    public Node _icon_Star = null!, _icon_StarEmpty = null!, _go_tipNew = null!;

    Goal? goal;                                         // one of the two
    (int Done, int Needed) progress;                    // of the goal, as the card says
    ChainGoal? task;

    double seenFrom;
    Vector3? rest;                                      // where the card lies when it doesn't slide

    /// <summary>It is done, and its gift has not left yet.</summary>
    public bool IsGolden { get; internal set; }

    /// <summary>Of a star; null in the cell of a task.</summary>
    public Goal? Goal => goal;

    public void UpdateInfo(Goal shown)
    {
        bool wasComplete = goal == shown && _icon_Star.IsOn;
        if (goal != null && goal != shown) seenFrom = Time.RealNow + SecondsToSee;
        (goal, task, progress) = (shown, null, shown.Progress);
        ShowWords(shown.Text);
        _icon_item.Show(shown.Icon);
        _icon_reward.Node.IsOn = false;
        _main_Label.Text = !shown.Complete ? $"{progress.Done}/{progress.Needed}"
            : Game.InALevelArea ? LanguageManager.GetText("SceneUI/GoalProgress/Completed") : LanguageManager.GetText("Goals/Collect");
        _icon_Star.IsOn = shown.Complete;
        _icon_StarEmpty.IsOn = !shown.Complete;
        _go_tipNew.IsOn = !shown.Complete && !shown.EverViewed && Game.Instance.CurrentLevel?.Data is { EverCompleted: false };
        ShowChances(shown);
        if (shown.Complete && !wasComplete) Tween.PunchScale(_icon_Star, new(0.6f, 0.6f, 0), 0.5f);
    }

    public void UpdateInfo(ChainGoal shown)
    {
        (goal, task) = (null, shown);
        ShowWords(shown.Title);
        _icon_item.Show(shown.IconPrefab);
        _icon_reward.Node.IsOn = shown.RewardList.Count > 0;
        if (shown.RewardList is [var first, ..]) _icon_reward.Show(first.goodsName);
        _main_Label.Text = $"{shown.TimesDoneSoFar}/{shown.TimesToComplete}";
        _icon_Star.IsOn = _icon_StarEmpty.IsOn = false;
        _go_tipNew.IsOn = !shown.EverViewed;
        card.Alpha = 1;
    }

    /// <summary>What something new is made of comes without a word.</summary>
    public void LookAtParts()
    {
        if (goal is { IsFind: true, Complete: false } && goal.Progress != progress) UpdateInfo(goal);
    }

    void ShowWords(string text)
    {
        words.Alive()?.Text = text;
        card.Node.Get<Image>()!.PictureName = IsGolden ? "card_gold" : "panel_card";
    }

    public void TurnGolden()
    {
        IsGolden = true;
        card.Node.Get<Image>()!.PictureName = "card_gold";
        _main_Label.Text = LanguageManager.GetText("Menu/Done");
        _icon_Star.IsOn = true;
        _icon_StarEmpty.IsOn = _go_tipNew.IsOn = false;
        Tween.PunchScale(card.Node, new(0.12f, 0.12f, 0), 0.5f);
        CreateCompleteEffect();
    }

    /// <summary>From the edge of the screen.</summary>
    public void SlideIn()
    {
        seenFrom = Time.RealNow + SecondsToSee;
        var place = rest ??= card.Node.Position;
        Tween.Stop(card.Node);
        card.Node.Position = place with { X = place.X - card.Size.X - 60 };
        Tween.Move(card.Node, place, SecondsToSlide).With(Ease.OutBack);
    }

    /// <summary>A star that cannot be had any more is pale and asks for nothing.</summary>
    public void ShowChances(Goal shown)
    {
        bool isMissed = Game.InALevelArea && !shown.CanStillBeDone;
        card.Alpha = isMissed ? AlphaOfMissed : 1;
        if (isMissed) _go_tipNew.IsOn = false;
    }

    public void HideTip() => _go_tipNew.IsOn = false;

    /// <summary>For somebody who looks for it.</summary>
    public void Pulse()
    {
        for (int i = 0; i < Pulses; i++) DelayInvoke.DelayDo(() => { if (card) Tween.PunchScale(card.Node, new(0.12f, 0.12f, 0), SecondsOfPulse); }, i * SecondsOfPulse);
    }

    public void CreateProgressEffect() => Glitter(PrefabDB.kPrefabName_Particles_GoalProgressUI, _icon_item.Node);
    public void CreateCompleteEffect() => Glitter(PrefabDB.kPrefabName_Particles_GoalCompleteUI, _icon_Star);

    static void Glitter(string effect, Node place) => Globals.CreateParticlesOverUI(effect, place.Get<Widget>()!, place).Forget();

    public void Event_MainAction()
    {
        if (!InLevel_UIEventHandler.Exists || Time.RealNow < seenFrom) return;

        if (task != null) InLevel_UIEventHandler.Instance.ShowChainGoalInfo(task);
        else if (goal is { Complete: true } && !Game.InALevelArea) InLevel_UIEventHandler.Instance.OnNextQuestClick(goal.UIIndex, ignoreIncomplete: false);
        else if (goal != null) InLevel_UIEventHandler.Instance.ToggleGoalInfoPanel(goal.UIIndex);
    }
}
