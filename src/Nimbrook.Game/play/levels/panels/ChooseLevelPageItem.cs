namespace Nimbrook;

/// <summary>An islet on the map: won, open or still hushed.</summary>
public sealed class ChooseLevelPageItem : UIBase
{
    const float Size = 0.76f, SizeOfNext = 0.92f;
    const float RevealSeconds = 0.6f, HintSeconds = 1.6f, FadeSeconds = 0.2f, SecondsOfFloating = 1.9f;

    public Node scaleContainer = null!, lockIcon = null!, starContainer = null!, inLevelLabel = null!, rays = null!;
    public Sprite look = null!;
    public Label levelLabel = null!;
    public Component_Vexa_DrawnObjectIcon LevelWinGoal = null!;
    public List<Component_MapStarPair> stars = [];
    public Widget levelUnlockTips = null!;
    public MoveTween floating = null!;
    public Node glow = null!;                           // what the camp still needs for it
    public Node wonBefore = null!;                      // stars of this islet that belong to its other task
    public Label labelGlow = null!;

    Routine? hint;
    int page;

    /// <summary>None: it is locked.</summary>
    public LevelData? LevelData { get; private set; }

    /// <summary>No two islets float in step.</summary>
    public void Settle(int page, int place)
    {
        this.page = page;
        floating.Seconds = SecondsOfFloating + place % 5 * 0.17f;
    }

    public void SetLevel(LevelData? level, int stars)
    {
        LevelData = level;
        look.Picture = Look(level == null ? "place_locked" : level.IsChallenge ? "place_challenge" : level.EverCompleted ? "place_won" : "place_open");
        lockIcon.IsOn = level == null;
        levelLabel.Node.Parent!.IsOn = level != null;
        levelLabel.Text = $"{level?.LevelIndex}";
        LevelWinGoal.Node.Parent!.IsOn = level is { HasWinCondition: true };
        if (level != null) LevelWinGoal.Show(level.LevelCompletion_PrefabName);
        starContainer.IsOn = level != null && LevelManager.GetDisplayStarsNum(level) > 0;
        inLevelLabel.IsOn = level != null && (Level.LevelSaveFileExists(level.LevelID) || OwnedMonsterManager.HaveMonstersInCurrentLevel(level.LevelID));
        SetStar(stars, useTween: false);
        int won = level == null ? 0 : LevelDataManager.StarsOfOtherTask(level);
        wonBefore.IsOn = won > 0;
        wonBefore.Child("Text")!.Get<Label>()!.Text = $"{won}";
        SetAvatar(false);
    }

    /// <summary>On some pages islets look different.</summary>
    Picture? Look(string name) => Assets.Get<Picture>(Assets.Has<Picture>($"{name}_{page}") ? $"{name}_{page}" : name);

    /// <summary>0: it waits for something else.</summary>
    public void ShowGlow(int needed)
    {
        glow.IsOn = needed > 0;
        if (needed == 0) return;

        labelGlow.Text = $"{Math.Min(LevelManager.BrightestGlow, needed)} / {needed}";
        levelUnlockTips.Node.Child("Text")!.Get<Label>()!.Text = LanguageManager.GetText("Chooser/NeedsGlow").With(needed);
    }

    /// <summary>The mist leaves it.</summary>
    public void Reveal(LevelData level)
    {
        glow.IsOn = false;
        SetLevel(level, level.DisplayStars);
        scaleContainer.Scale = new(SizeOfNext / 2, SizeOfNext / 2, 1);
        Tween.Scale(scaleContainer, new(Size, Size, 1), RevealSeconds).With(Ease.OutElastic);
        AudioPlayer.PlaySound("SFX_ReviveDeadLand");
    }

    public void SetStar(int count, bool useTween)
    {
        for (int star = 0; star < stars.Count; star++) stars[star].SetStarFill(star < count);
        if (!useTween || count < 1 || count > stars.Count) return;

        Tween.PunchScale(stars[count - 1].Star_Filled, new(0.9f, 0.9f, 0), 0.5f);
        Globals.CreateParticlesOverUI("ParticleRoot_LevelStar", stars[count - 1].Star_Filled.Get<Widget>()!, stars[count - 1].Star_Filled).Forget();
        AudioPlayer.PlaySound($"SFX_StarAppearsOnWinScreen_Star{count}");
    }

    /// <summary>The islet that comes next is larger, and shines.</summary>
    public void SetAvatar(bool isNext)
    {
        rays.IsOn = isNext;
        float size = isNext ? SizeOfNext : Size;
        scaleContainer.Scale = new(size, size, 1);
    }

    public void ClickLevelBtn()
    {
        if (LevelData != null) UIPanel_ChooseLevel.Current.Alive()?.Choose(this);
        else TellThatItIsLocked();
    }

    void TellThatItIsLocked()
    {
        AudioPlayer.PlaySound("SelectFault");
        hint?.Stop();
        Tween.Stop(levelUnlockTips.Node);               // it may be on its way out
        Node.Index = Node.Parent!.Children.Count - 1;   // above its neighbours
        levelUnlockTips.Node.IsOn = true;
        levelUnlockTips.Alpha = 1;
        Tween.PunchMove(scaleContainer, new(10, 0, 0), 0.4f);
        hint = DelayInvoke.DelayDo(() => { if (this) Tween.Fade(levelUnlockTips, 0, FadeSeconds).Then(() => levelUnlockTips.Node.IsOn = false); }, HintSeconds);
    }
}
