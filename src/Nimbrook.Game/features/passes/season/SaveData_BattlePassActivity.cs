using Nimbrook;
using Keys = CorvaneGames.Nimbrook.Activity.SyncData_BattlePassActivity.Keys;

namespace CorvaneGames.Nimbrook.Activity;

/// <summary>The season pass in a save.</summary>
public sealed partial class SaveData_BattlePassActivity : SaveRecord<SyncData_BattlePassActivity>
{
    public int curentLevel, curentScore, monthly, vipLevel = 1, nextLevelTimesDoneSoFar;
    public List<bool> receiveNormal = [], receivePay = [];
    public bool isPayGoldPass;
    public SaveData_TimeStamp? payGoldTime, clearPayTime;

    public override void Put(SyncWriter to)
    {
        to.Set(Keys.CurentLevel, curentLevel);
        to.Set(Keys.CurentScore, curentScore);
        to.SetList(Keys.ReceiveNormal, receiveNormal);
        to.SetList(Keys.ReceivePay, receivePay);
        to.Set(Keys.Monthly, monthly);
        to.Set(Keys.IsPayGoldPass, isPayGoldPass);
        to.Set(Keys.NextLevelTimesDoneSoFar, nextLevelTimesDoneSoFar);
        if (payGoldTime != null) to.Set(Keys.PayGoldTime, payGoldTime);
        if (clearPayTime != null) to.Set(Keys.ClearPayTime, clearPayTime);
        to.Set(SyncData_BattlePassActivity.VipLevel, vipLevel);
    }

    public override void Import(QmSyncObject data)
    {
        curentLevel = data.GetInt(Keys.CurentLevel);
        curentScore = data.GetInt(Keys.CurentScore);
        receiveNormal = data.GetBools(Keys.ReceiveNormal);
        receivePay = data.GetBools(Keys.ReceivePay);
        monthly = data.GetInt(Keys.Monthly);
        isPayGoldPass = data.GetBool(Keys.IsPayGoldPass);
        nextLevelTimesDoneSoFar = data.GetInt(Keys.NextLevelTimesDoneSoFar);
        if (data.TryGetRecord(Keys.PayGoldTime, out SaveData_TimeStamp? paid)) payGoldTime = paid;
        if (data.TryGetRecord(Keys.ClearPayTime, out SaveData_TimeStamp? cleared)) clearPayTime = cleared;
        vipLevel = Math.Max(1, data.GetInt(SyncData_BattlePassActivity.VipLevel));
    }
}

public sealed class SyncData_BattlePassActivity : KeyedSyncObject<SyncData_BattlePassActivity.Keys>
{
    public enum Keys { CurentLevel, CurentScore, ReceiveNormal, ReceivePay, Monthly, IsPayGoldPass, NextLevelTimesDoneSoFar, PayGoldTime, ClearPayTime }

    public const Keys VipLevel = (Keys)9;               // has no name
}
