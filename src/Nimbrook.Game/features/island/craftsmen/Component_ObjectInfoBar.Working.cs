namespace Nimbrook;

// What a craftsman can do with it, in place of the bin.
public sealed partial class Component_ObjectInfoBar
{
    const float Words = 486, WordsBesideWork = 398, WordsLeft = -216;

    public Node act = null!;                            // filled by the template
    public Label actText = null!;

    partial void ShowWork()
    {
        string key = m_activeInfoObject.Alive() is Workplace place ? place.NextWork : "";
        act.IsOn = key != "";
        if (act.IsOn) SellBtn.IsOn = leave.IsOn = false;
        foreach (var words in (Label[])[ObjectTier, ObjectDesc])
        {
            words.Size = words.Size with { X = key == "" ? Words : WordsBesideWork };
            words.Node.Position = words.Node.Position with { X = WordsLeft + words.Size.X / 2 };
        }
        if (key == "") return;

        price.IsOn = false;
        actText.Text = LanguageManager.GetText(key);
    }

    public void ActClicked()
    {
        Component_WorldPopup.RemovePopWorldUI();
        if (m_activeInfoObject.Alive() is Workplace place) place.DoNextWork();
    }
}
