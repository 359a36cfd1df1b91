namespace Nimbrook;

/// <summary>A field of the wheel, with what lies in it.</summary>
public sealed class UI_LuckyWheel_Slot : Component
{
    // From the template.
    public Component_Vexa_DrawnObjectIcon icon = null!;
    public Label count = null!;
    public Node BigRewardBG = null!, BasicEffects = null!;

    string thing = "";

    public void Show(string prefabName, int number, bool isGreat)
    {
        if (thing != prefabName) icon.Show(prefabName);
        thing = prefabName;
        count.Text = $"x{number}";
        BigRewardBG.IsOn = isGreat;
    }

    public void ShowInfo()
    {
        if (MatchObjectDefinition.GetDefinition(thing) is not { } kind) return;

        string level = kind.VisibleLevel > 0 ? LanguageManager.GetText("Script/ObjectLevelLabel_WithNumber").With(kind.VisibleLevel) + "\n" : "";
        string body = level + (kind.DragonPower > 0 ? LanguageManager.GetText("ElvesBook/Glow").With(kind.DragonPower) : kind.DescriptionShort_Base);
        UIManager.Show(ModalGeneric1ButtonDefinition.Presets.Simple1Button(
            kind.Name, body, LanguageManager.GetText("Script/Button_Okay"), obscureScreen: true, kind, showSpinningRaysForFocalObject: true), UILayer.MostTop, hideOpenUI: false);
    }
}
