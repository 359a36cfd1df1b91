namespace Nimbrook;

/// <summary>Says that the game is over for this player.</summary>
public sealed class FatalFailure : Component
{
    public void Quit() => App.Quit();
}
