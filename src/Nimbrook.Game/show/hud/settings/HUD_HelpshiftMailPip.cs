namespace Nimbrook;

/// <summary>A dot on the way to an answer that the player has not read.</summary>
public sealed class HUD_HelpshiftMailPip : Component
{
    public Node pip = null!;

    protected override void OnShown()
    {
        AIHelpC.RepliesChanged += Refresh;
        Refresh();
    }

    protected override void OnHidden() => AIHelpC.RepliesChanged -= Refresh;

    void Refresh() => pip.IsOn = AIHelpC.UnreadReplies > 0;
}
