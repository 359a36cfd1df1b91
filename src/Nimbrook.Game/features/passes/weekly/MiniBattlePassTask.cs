namespace Nimbrook;

/// <summary>A step of the running half, and what the player has taken of it.</summary>
public sealed class MiniBattlePassTask(MiniBattlePassDataItem data)
{
    public readonly MiniBattlePassDataItem Data = data;

    public bool Complete => MiniBattlePassSystem.Instance.MiniBattlePassScore >= Data.ScoreToFinish;
    public bool Receive { get; private set; } = LocalSaveManager.GetInt(Consts.MBP_ItemReceived + data.BattleItemID, 0) > 0;
    public bool VipReceive { get; private set; } = LocalSaveManager.GetInt(Consts.MBP_ItemVipReceived + data.BattleItemID, 0) > 0;

    /// <summary>It can be taken now.</summary>
    public bool IsWaiting(bool isVip) => Complete && (isVip ? MiniBattlePassSystem.Instance.isBuyVip && !VipReceive : !Receive);

    internal void SetReceived(bool isVip, bool isTaken)
    {
        if (isVip) VipReceive = isTaken;
        else Receive = isTaken;
        LocalSaveManager.SetInt((isVip ? Consts.MBP_ItemVipReceived : Consts.MBP_ItemReceived) + Data.BattleItemID, isTaken ? 1 : 0);
    }
}
