namespace Nimbrook;

/// <summary>Says that the game is over for this player.</summary>
public sealed class FatalFailure : Component
{
    public Node mainBtn = null!;                        // to somebody who may know why

    protected override void OnCreated() => mainBtn.IsOn = AIHelpC.HasPage;

    public void ShowHelp() => AIHelpC.ShowAIHelp("GameInBlackBoard");
    public void Quit() => App.Quit();
}
