namespace Nimbrook;

/// <summary>Locks buying, or unlocks it, for whoever can read four numbers and write them down. Each attempt has its own.</summary>
public sealed partial class Modal_NoPurchaseModeToggle : PopupUIBase
{
    const int Digits = 4;

    public Label m_headerLabel = null!, m_bodyLabel = null!, m_codeLabel = null!;
    public TextField m_input = null!;

    string m_code = "";

    public override void InitPanel()
    {
        base.InitPanel();
        ListenToMask();
        m_input.Entered = _ => TryEnterValidCode();
    }

    public override void OnRefresh()
    {
        string way = Game.CanMakePurchase ? "Enable" : "Disable";
        m_headerLabel.Text = LanguageManager.GetText($"Script/NoPurchaseMode_{way}");
        m_bodyLabel.Text = LanguageManager.GetText($"Script/Dialog_NoPurchaseMode_Directions_{way}");
        GenerateNewCode();
    }

    void GenerateNewCode()
    {
        m_code = string.Concat(Enumerable.Range(0, Digits).Select(static _ => Globals.RandomInt(0, 9)));
        m_codeLabel.Text = string.Join(' ', m_code.Select(static digit => LanguageManager.GetText($"Script/Number_{digit}")));
        m_input.Text = "";
    }

    public void TryEnterValidCode()
    {
        if (m_input.Text.Replace(" ", "") == m_code) SetNoPurchaseMode(Game.CanMakePurchase);
        else
        {
            GenerateNewCode();
            m_bodyLabel.Text = LanguageManager.GetText("Script/NoPurchaseMode_IncorrectCode");
        }
    }

    static void SetNoPurchaseMode(bool isOn)
    {
        Game.NoPurchaseModeOn = isOn;
        QmSaveLoad.SaveEssentials();
        AudioPlayer.PlaySound(isOn ? "SFX_OptionToggleOff" : "SFX_OptionToggleOn");
        UIPanel_MainPanel.Current?.RefreshButtons();
        TellShops();
        string done = $"Script/Dialog_{(isOn ? "Enable" : "Disable")}NoPurchaseMode_";
        UIManager.Show(
            ModalGeneric1ButtonDefinition.Presets.Simple1Button(
                LanguageManager.GetText(done + "Title"), LanguageManager.GetText(done + "Body"), picture: "icon_lock"),
            showUIType: ShowUIType.ReplaceFirst);
    }

    static partial void TellShops();
}
