using Nimbrook;

namespace CorvaneGames.Nimbrook.Activity;

public sealed partial class SaveData_BattlePassActivity : IBinarySerialization
{
    public override void Write(QmBinaryWriter w)
    {
        w.Write(24);
        w.Write(curentLevel);
        w.Write(curentScore);
        w.WriteValues(receiveNormal, w.Write);
        w.WriteValues(receivePay, w.Write);
        w.Write(monthly);
        w.Write(isPayGoldPass);
        w.Write(nextLevelTimesDoneSoFar);
        w.WriteRecord(payGoldTime);
        w.WriteRecord(clearPayTime);
    }

    public override void Read(QmBinaryReader r)
    {
        int format = r.Read<int>();
        r.Read(out curentLevel);
        r.Read(out curentScore);
        receiveNormal = r.ReadValues<bool>();
        receivePay = r.ReadValues<bool>();
        r.Read(out monthly);
        r.Read(out isPayGoldPass);
        r.Read(out nextLevelTimesDoneSoFar);
        if (format < 24) return;

        payGoldTime = r.ReadRecord<SaveData_TimeStamp>();
        clearPayTime = r.ReadRecord<SaveData_TimeStamp>();
    }
}
