namespace Nimbrook;

// How brightly a brookling glows stands behind the name of its kind. A tap tells what that is good for.
public sealed partial class Component_ObjectInfoBar
{
    const float GapBeforeGlow = 88;                     // from the last letter to its middle

    // filled by the template
    public Node DragonPowerContainer = null!;
    public Label Label_DragonPower = null!;

    void ShowGlow(int power)
    {
        DragonPowerContainer.IsOn = power > 0;
        if (power == 0) return;

        Label_DragonPower.Text = $"{power}";
        var line = ObjectTier.Node.Position;
        float room = ObjectTier.Size.X, words = Math.Min(ObjectTier.Measure(ObjectTier.Text).X, room - 2 * GapBeforeGlow);
        DragonPowerContainer.Position = new(line.X - room / 2 + words + GapBeforeGlow, line.Y - ObjectTier.Size.Y / 2, 0);
    }

    public void DragonPowerClicked() => UIPanel_MainPanel.Current?.TellOfGlow(LanguageManager.GetText("ElvesBook/Glow").With(Label_DragonPower.Text));
}
