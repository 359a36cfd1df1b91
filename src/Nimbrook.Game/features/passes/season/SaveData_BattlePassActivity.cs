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

    protected override void Fields(RecordFields f)
    {
        f.Value(Keys.CurentLevel, ref curentLevel).Value(Keys.CurentScore, ref curentScore)
            .List(Keys.ReceiveNormal, ref receiveNormal).List(Keys.ReceivePay, ref receivePay)
            .Value(Keys.Monthly, ref monthly).Value(Keys.IsPayGoldPass, ref isPayGoldPass).Value(Keys.NextLevelTimesDoneSoFar, ref nextLevelTimesDoneSoFar)
            .Record(Keys.PayGoldTime, ref payGoldTime).Record(Keys.ClearPayTime, ref clearPayTime).Value(Keys.VipLevel, ref vipLevel);
        if (f.IsReading) vipLevel = Math.Max(1, vipLevel);
    }
}

public sealed class SyncData_BattlePassActivity : KeyedSyncObject<SyncData_BattlePassActivity.Keys>
{
    public enum Keys { CurentLevel, CurentScore, ReceiveNormal, ReceivePay, Monthly, IsPayGoldPass, NextLevelTimesDoneSoFar, PayGoldTime, ClearPayTime, VipLevel }
}
