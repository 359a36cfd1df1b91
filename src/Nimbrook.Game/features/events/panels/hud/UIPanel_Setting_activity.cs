namespace Nimbrook;

/// <summary>How things merge on driftlands and on islets: each has settings of its own. Sound is the same everywhere.</summary>
public sealed class UIPanel_Setting_activity : PopupUIBase
{
    // From the template.
    public ToggleButton m_campMergeRequiresOverlapToggle = null!, m_campAllowChainReactionsToggle = null!, m_preferMerge5 = null!;
    public Slider slider_Sound = null!, slider_Music = null!;
    public Label place = null!;

    public override void InitPanel()
    {
        InitAsPopup(UIPriority.Unique, UITweenSpeed.Slow);
        (slider_Sound.Value, slider_Music.Value) = (Game.Instance.audioVolume, Game.Instance.musicVolume);
        slider_Sound.Changed = AudioPlayer.UpdateSoundVolume;
        slider_Music.Changed = AudioPlayer.UpdateMusicVolume;
    }

    static ref bool Overlap => ref Game.InAnEventArea ? ref Game.Event_CampMergeRequiresOverlapToInitiate
        : ref Game.InALevelArea ? ref Game.Level_CampMergeRequiresOverlapToInitiate
        : ref Game.CampMergeRequiresOverlapToInitiate;
    static ref bool Chains => ref Game.InAnEventArea ? ref Game.Event_CampAllowChainReactions : ref Game.InALevelArea ? ref Game.Level_CampAllowChainReactions : ref Game.CampAllowChainReactions;
    static ref bool Five => ref Game.InAnEventArea ? ref Game.Event_PreferDragonMerge5 : ref Game.InALevelArea ? ref Game.Level_PreferDragonMerge5 : ref Game.PreferDragonMerge5;

    public override void OnShowBegin()
    {
        base.OnShowBegin();
        place.Text = LanguageManager.GetText(Game.InAnEventArea ? "Merging/OnDriftlands" : "Merging/OnIslets");
        m_campMergeRequiresOverlapToggle.Turn(Overlap);
        m_campAllowChainReactionsToggle.Turn(Chains);
        m_preferMerge5.Turn(Five);
    }

    public void Event_CampMergeOverlapToggled() => Overlap = Modal_Settings.Toggle(m_campMergeRequiresOverlapToggle);
    public void Event_CampAllowChainReactionsToggled() => Chains = Modal_Settings.Toggle(m_campAllowChainReactionsToggle);
    public void Event_PreferMerge5Toggled() => Five = Modal_Settings.Toggle(m_preferMerge5);

    public void ClickOverlapBtn() => UIPanel_NewFunctionTips_SettingGuide.Show(UIPanel_NewFunctionTips_SettingGuide.TipsType.Overlap);
    public void ClickReactionBtn() => UIPanel_NewFunctionTips_SettingGuide.Show(UIPanel_NewFunctionTips_SettingGuide.TipsType.ChainReaction);
    public void ClickMergeBtn() => UIPanel_NewFunctionTips_SettingGuide.Show(UIPanel_NewFunctionTips_SettingGuide.TipsType.FiveMerge);

    public override void OnRemove()
    {
        Store();
        QmSaveLoad.SaveEssentials();
    }

    static void Store()
    {
        foreach (var (key, isOn) in new[]
                 {
                     (Consts.Event_ChainReactions, Game.Event_CampAllowChainReactions),
                     (Consts.Event_DragonMerge5, Game.Event_PreferDragonMerge5),
                     (Consts.Event_OverlapMerge, Game.Event_CampMergeRequiresOverlapToInitiate),
                     (Consts.Level_ChainReactions, Game.Level_CampAllowChainReactions),
                     (Consts.Level_DragonMerge5, Game.Level_PreferDragonMerge5),
                     (Consts.Level_OverlapMerge, Game.Level_CampMergeRequiresOverlapToInitiate),
                 }) LocalSaveManager.SetInt(key, isOn ? 1 : 0);
    }

    /// <summary>The next driftland begins with the usual ones.</summary>
    public static void ResetEventSetting()
    {
        (Game.Event_CampAllowChainReactions, Game.Event_PreferDragonMerge5, Game.Event_CampMergeRequiresOverlapToInitiate) = (true, false, false);
        Store();
    }
}
