namespace Nimbrook;

public sealed partial class Modal_Settings
{
    public Node startOver = null!;

    partial void ShowStartOver() => startOver.IsOn = Game.InALevelArea && Game.Instance.CurrentLevel is { m_state: LevelStateID.Playing, IsStaying: false };

    public void Event_StartOverTapped() => CommonUISystem.Instance.Modal_LevelOptions!.AskToStartOver();
}
