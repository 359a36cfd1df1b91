/*
 * Shows how a bonus grows from one percentage to another, with a title, a text and an icon. The
 * definition is read-only data; the panel copies it into its labels and icon in InitFromDefinition
 * and keeps no reference to it.
 */
using System.Globalization;

namespace Nimbrook;

/// <summary>A blessing that has grown, with what brings it. Both counts are percentages.</summary>
public sealed class ModalDefinition_BuffInfo(string title, string desc, string spriteName, float oldCount, float newCount) : ModalDialogDefinition(Consts.UIPanel_BuffInfo)
{
    public readonly string title = title, desc = desc, spriteName = spriteName;
    public readonly float oldCount = oldCount, newCount = newCount;
}

public sealed class ModalDialog_BuffInfo : PopupUIBase, IModalDialog
{
    public Label titleLabel = null!, descLabel = null!, oldLabel = null!, newLabel = null!;     // filled by the template
    public Component_Vexa_DrawnObjectIcon drawnContainer = null!;

    public override void InitPanel()
    {
        base.InitPanel();
        isGenerialPopup = true;
        ListenToMask();
    }

    public void InitFromDefinition(ModalDialogDefinition definition)
    {
        // Throws on any other kind of definition, so this panel's prefab name has to stay paired
        // with ModalDefinition_BuffInfo.
        var buff = (ModalDefinition_BuffInfo)definition;
        (titleLabel.Text, descLabel.Text) = (buff.title, buff.desc);
        (oldLabel.Text, newLabel.Text) = (Percent(buff.oldCount), Percent(buff.newCount));
        drawnContainer.Show(buff.spriteName);
    }

    /// <summary>
    /// The invariant culture writes a dot whatever the system's language is: 12.5 reaches
    /// LanguageManager as "+12.5%".
    /// </summary>
    static string Percent(float count) => LanguageManager.Percent(string.Create(CultureInfo.InvariantCulture, $"+{count}%"));
}
