namespace Nimbrook;

// What a craftsman can do with it, in place of the bin. While the sign above the thing says it, nobody says it twice.
public sealed partial class Component_ObjectInfoBar
{
    const float Words = 486, WordsBesideWork = 398, WordsLeft = -216;

    public Node act = null!;                            // filled by the template
    public Label actText = null!;

    partial void ShowWork()
    {
        string key = m_activeInfoObject.Alive() is Workplace place ? place.NextWork : "";
        act.IsOn = key != "" && !Component_WorldPopup.IsOpenOver(m_activeInfoObject!);
        if (key != "") SellBtn.IsOn = leave.IsOn = price.IsOn = false;
        foreach (var words in (Label[])[ObjectName, ObjectTier, ObjectDesc])
        {
            words.Size = words.Size with { X = act.IsOn ? WordsBesideWork : Words };
            words.Node.Position = words.Node.Position with { X = WordsLeft + words.Size.X / 2 };
        }
        if (act.IsOn) actText.Text = LanguageManager.GetText(key);
    }

    public void ActClicked()
    {
        Component_WorldPopup.RemovePopWorldUI();
        if (m_activeInfoObject.Alive() is Workplace place) place.DoNextWork();
    }
}
