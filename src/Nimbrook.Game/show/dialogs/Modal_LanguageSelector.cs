/*
 * Lists the offered languages and lets the player try them before one is applied. A tap goes from
 * the item up to the panel, which marks it and shows its greeting; only Event_SaveAndExit changes
 * the language. InitPanel has to run before InitFromDefinition, because it creates the items that
 * the latter searches.
 */
namespace Nimbrook;

/// <summary>The languages to choose from, each with a hello in it. The chosen one counts when the player is done.</summary>
public sealed class Modal_LanguageSelector : PopupUIBase, IModalDialog
{
    public Grid m_grid = null!;                                 // filled by the template
    public Clips host = null!, bubble = null!;
    public Label hello = null!;

    readonly List<LanguageSelectorItem> GridChildren = [];
    LanguageSelectorItem? m_currentSelection;

    public override void InitPanel()
    {
        InitByDefaultFormat();
        ListenToMask();
        foreach (string language in LanguageManager.OfferedLanguages)
        {
            // Created below the grid, since Event_Tapped searches upwards from the item for this
            // panel.
            var item = Assets.Get<Template>(PrefabDB.kPrefabName_LanguageSelectionItem)!.Create(m_grid.Node).Get<LanguageSelectorItem>()!;
            item.SetInfo(language);
            GridChildren.Add(item);
        }
        IsInit = true;
    }

    /// <summary>
    /// Marks the current language. If it isn't among the items, Find gives null: no highlight is on
    /// and the greeting stays as it was.
    /// </summary>
    public void InitFromDefinition(ModalDialogDefinition definition) => Select(GridChildren.Find(static item => item.Language == LanguageManager.GetCurrentLanguageName()));

    public void Event_LanguageSelected(LanguageSelectorItem item)
    {
        Select(item);
        AudioPlayer.PlaySound("SFX_OptionToggleOn");
        bubble.Trigger("Pop");
        host.Trigger("Speak");
    }

    void Select(LanguageSelectorItem? selected)
    {
        m_currentSelection = selected;
        foreach (var item in GridChildren) item.m_selectionHighlight.IsOn = item == selected;
        if (selected) hello.Text = LanguageManager.SaidIn(selected!.Language, "Shout/Hi_1");
    }

    public void Event_SaveAndExit()
    {
        // Without a selection the language stays, but the refresh and the closing still happen.
        if (m_currentSelection)
        {
            LanguageManager.PlayerSelectedNewLanguage(m_currentSelection.Language);
            AudioPlayer.PlaySound("SFX_OtherSettingTriggered");
        }
        // Has to follow the change of language, or the refresh would still work with the old one.
        CommonUISystem.Instance.Alive()?.Refresh_ByChangeLanguage();
        ClickCloseBtnEvent();
    }
}

/// <summary>A language in the list.</summary>
public sealed class LanguageSelectorItem : Component
{
    public Label label_languageName = null!;
    public Node m_selectionHighlight = null!;

    /// <summary>
    /// The label's text is also the key that is compared with the current language and passed on
    /// when saving. Showing anything but the exact name would break both.
    /// </summary>
    public string Language => label_languageName.Text;

    public void SetInfo(string languageName) => label_languageName.Text = languageName;
    public void Event_Tapped() => Node.Above<Modal_LanguageSelector>()!.Event_LanguageSelected(this);
}
