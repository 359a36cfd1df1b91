namespace Nimbrook;

// Whether a tip shows now, later or not at all.
public sealed partial class TomeTip
{
    const int Whispers = 3;

    static UIPanel_TomeTipDialog? Dialog => CommonUISystem.Instance ? CommonUISystem.Instance.TomeTipWindowComponent.Alive() : null;

    public static bool IsShowing => Dialog is { IsShowing: true };

    public static bool IsBesidePlate => Dialog is { IsBesidePlate: true };

    /// <summary>Nobody is hurried while he reads: clocks wait, until he plays on.</summary>
    public static bool IsBeingRead => Dialog is { IsBeingRead: true, HasPlayedOn: false };

    /// <summary>A tip that wants all attention: the world waits until it was read. All others are told beside the game and hold up nothing.</summary>
    public static bool AnyTutorialShowing() => Dialog is { IsShowing: true, m_currentTomeTip.LockInput: true };

    public static TomeTip? GetTip(string tipId) => Tips.TryGetValue(tipId, out var tip) ? tip : null;

    public static TomeTip? GetTip(GameTipTypeID tip)
    {
        if (Tips.TryGetValue(tip.ToString(), out var known)) return known;

        GuiManager.ErrorMessage("Trying to show gameTip that isn't in the Tips Dictionary: " + tip);
        return null;
    }

    public static bool ShowDialog(string tipId) => GetTip(tipId)?.Show(null, false) == true;

    /// <summary>It has one page, with a number in it.</summary>
    public static bool ShowDialog(string tipId, int number)
    {
        if (GetTip(tipId) is not { } tip) return false;

        tip.CurrentStep.Number = number;
        return tip.Show(null, false);
    }

    /// <summary>What the kind of thing has to say when it is chosen. Whoever has had the lesson of that name, or has found it out himself, knows it.</summary>
    public static bool ShowDialog(MatchObjectDefinition definition) =>
        (!Enum.TryParse<TutorStep>(definition.Selected_GameTip, out var lesson) || UI_TutorManager.Instance.GetTutorState(lesson)) && GetTip(definition.Selected_GameTip)?.Show(definition, false) == true;

    public static bool ShowGameTip(string tipId) => ShowDialog(tipId);
    public static bool ShowGameTip(GameTipTypeID tip, MatchObjectDefinition? definition = null, bool showNow = false) =>
        GetTip(tip)?.Show(definition, showNow) == true;

    /// <summary>With a button that leads on.</summary>
    /// <param name="isSo">Asked when it is about to show, which may be much later: what is no longer so is not said.</param>
    /// <param name="isAboutThing">Asked also when it has been read. What hangs on what the player does is so again in a moment, a thing that is gone is not.</param>
    public static bool Tell(string tipId, Action way, string wayText = "UI/DailyQuest/Find", Func<bool>? isSo = null, bool isAboutThing = false)
    {
        if (GetTip(tipId) is not { } tip) return false;

        (tip.Way, tip.WayText, tip.isSo, tip.isAboutThing) = (way, wayText, isSo, isAboutThing);
        return tip.Show(null, false);
    }

    public static bool IsCanShowGameTip(GameTipTypeID tip) => GetTip(tip)?.IsCanShow() == true;

    public static bool IsCanShowGameTip(string tipId) => GetTip(tipId)?.IsCanShow() == true;

    /// <summary>Escape turns the page of a tip that can be seen.</summary>
    public static bool TakesEscape()
    {
        if (Dialog is not { IsInFront: true } dialog) return false;

        dialog.Tapped();
        return true;
    }

    /// <summary>The level is won or left: whatever it still wanted to say has lost its meaning.</summary>
    public static void ForceComplete() => Dialog.Alive()?.ForceCompleteAndHide();

    /// <summary>It was not read, and may show again.</summary>
    public static void ForceHide() => Dialog.Alive()?.ForceHide();

    bool IsOutdated => isSo?.Invoke() == false;

    /// <summary>There is nothing left to show.</summary>
    internal bool IsThingGone => isAboutThing && IsOutdated;

    public bool IsOnDisplay => Dialog is { IsShowing: true } dialog && dialog.m_currentTomeTip == this;

    /// <summary>The thing whose tap opened the tip on display, if it was one.</summary>
    static Component_TomeTipObj? s_mostRecentTomeTipObjectComponent;

    internal bool MayShow => Game.TutorialOn || ForceEvenIfTutorialIsOff || IsGuideControlTip;
    bool IsOver => OnlyOnce && TipsShownBefore.Contains(ID) && !DEBUG.Tips_AllowRepeats;

    public bool IsCanShow() => IsGuideControlTip || !IsOver && !(Game.InLevelOrHome && IsShowing);

    /// <summary>False when it does not show now. Behind a panel it waits for the panel to close.</summary>
    /// <param name="source">The player has tapped it, and wants to read this now or not at all.</param>
    public bool Show(MatchObjectDefinition? definition, bool showNow, Component_TomeTipObj? source = null)
    {
        if (Game.GameState == GameStateID.InFriendCamp) return false;
        if (!IsGuideControlTip)
        {
            if (!MayShow && !source || !IsCanShow() || !source && ChallengeLevelController.WantsQuiet) return false;
            if (!showNow && (UIManager.HasUI() || UI_TutorManager.Instance.IsTutoring()))
            {
                if (!source) UIManager.Instance.TryShowTipActionWithoutUI(false, () => Show(definition, false));
                return false;
            }
        }
        if (!Game.InLevelOrHome || Dialog is not { } dialog || IsOutdated) return false;

        s_mostRecentTomeTipObjectComponent = source;
        ResetCurrentStep();
        dialog.Open(this, definition);
        AudioPlayer.PlaySound("SFX_OpenTomeTip");
        AudioPlayer.PlaySound($"ElfWhisper_0{Globals.RandomInt(1, Whispers)}");
        return true;
    }
}
