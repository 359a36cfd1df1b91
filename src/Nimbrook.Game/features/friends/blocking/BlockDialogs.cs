namespace Nimbrook;

/// <summary>What to do about somebody who is a nuisance.</summary>
/// <param name="onBlockAction">When he shall not come by any more.</param>
public sealed class ModalBlockOrReportDefinition(QmUserModel friend, Action? onBlockAction) : ModalDialogDefinition(Consts.Modal_BlockOrReport)
{
    public readonly QmUserModel friend = friend;
    public readonly Action? onBlockAction = onBlockAction;
}

/// <summary>Asks before somebody is kept away, or may come again.</summary>
public sealed class ModalBlockUnBlockDefinition(bool isBlockAction, QmUserModel friend, Action? onAction) : ModalDialogDefinition(Consts.Modal_BlockUnBlock)
{
    public readonly bool isBlockAction = isBlockAction;
    public readonly QmUserModel friend = friend;
    public readonly Action? onAction = onAction;
}

/// <summary>Asks what is wrong with somebody.</summary>
public sealed class ModalReportDefinition(QmUserModel friend) : ModalDialogDefinition(Consts.Modal_Report)
{
    public readonly QmUserModel friend = friend;
}
