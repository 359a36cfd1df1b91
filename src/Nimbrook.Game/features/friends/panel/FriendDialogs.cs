namespace Nimbrook;

/// <summary>Asks before a visit, before its end, and before somebody is no longer a friend.</summary>
public sealed class FriendConfirmModalDefinition(string firebaseId, int opType, string name, int visitDot, Action? callBack) : ModalDialogDefinition(Consts.UIPanel_FriendConfirm)
{
    public readonly string firebaseId = firebaseId, name = name;
    public readonly int opType = opType, visitDot = visitDot;
    public readonly Action? callBack = callBack;
}

/// <summary>Somebody has finished the trade for which the player asked for help.</summary>
public sealed class FriendLikeModalDefinition(TaskHelpData helpData) : ModalDialogDefinition(Consts.UIPanel_FriendLike)
{
    public readonly TaskHelpData HelpData = helpData;
}
