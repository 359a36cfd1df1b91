namespace Nimbrook;

/// <summary>Asks before somebody is no longer a friend.</summary>
public sealed class FriendConfirmModalDefinition(string name, Action part) : ModalDialogDefinition(Consts.UIPanel_FriendConfirm)
{
    public readonly string name = name;
    public readonly Action part = part;
}

/// <summary>Somebody has finished the trade for which the player asked for help.</summary>
public sealed class FriendLikeModalDefinition(TaskHelpData helpData) : ModalDialogDefinition(Consts.UIPanel_FriendLike)
{
    public readonly TaskHelpData HelpData = helpData;
}
