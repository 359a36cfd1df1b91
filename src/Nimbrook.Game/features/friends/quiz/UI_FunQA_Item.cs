namespace Nimbrook;

/// <summary>An answer that can be picked, or a line to write one.</summary>
public sealed class UI_FunQA_Item : Component
{
    // From the template.
    public Label answerText = null!;
    public TextField inputTxt = null!;
    public Node selectObj = null!;

    public bool IsCorrectAnswer { get; private set; }

    public bool IsSelected
    {
        get => selectObj.IsOn;
        set => selectObj.IsOn = value;
    }

    /// <param name="index">The first is the right one.</param>
    public void SetItemInfo(FunQAData question, int index, Action<UI_FunQA_Item> picked)
    {
        bool isWritten = question.Type == FunQAType.Custom;
        (IsCorrectAnswer, IsSelected) = (index == 0, false);
        (inputTxt.Node.IsOn, answerText.Node.IsOn) = (isWritten, !isWritten);
        string text = LanguageManager.GetText(question.Answers[index]);
        if (isWritten) (inputTxt.Text, inputTxt.Hint) = ("", text);
        else answerText.Text = text;
        inputTxt.Changed = _ => picked(this);
        Node.On().Tapped = _ => picked(this);
    }

    public string GetInputTxt() => inputTxt.Text.Trim();
}
