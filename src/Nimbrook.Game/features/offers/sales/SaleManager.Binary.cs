namespace Nimbrook;

public sealed partial class SaleManager : IBinarySerialization
{
    public override void Write(QmBinaryWriter w)
    {
        dailyLottery.Write(w);
        growthFund.Write(w);
        gemBank.Write(w);
        luckyCard.Write(w);
    }

    public override void Read(QmBinaryReader r)
    {
        dailyLottery.Read(r);
        growthFund.Read(r);
        gemBank.Read(r);
        luckyCard.Read(r);
    }
}

public sealed partial class LotteryDailyPackage
{
    public override void Write(QmBinaryWriter w)
    {
        w.Write(LotteryId);
        w.Write(LuckTimes);
        w.WriteRecord(addLastTime.GetSaveDataObject());
        foreach (var tier in tiers) w.WriteValues(tier.SelectTimeList, w.Write);
    }

    public override void Read(QmBinaryReader r)
    {
        string id = r.Read<string>();
        LuckTimes = r.Read<int>();
        addLastTime = new(r.ReadRecord<SaveData_TimeStamp>());
        SetLotteryId(id, r.ReadValues<int>(), r.ReadValues<int>(), r.ReadValues<int>());
    }
}

public sealed partial class GrowthFundDevelopment
{
    public override void Write(QmBinaryWriter w)
    {
        w.Write(IsPayGrowthFund);
        w.WriteValues(receiveFund, w.Write);
    }

    public override void Read(QmBinaryReader r) => (IsPayGrowthFund, receiveFund) = (r.Read<bool>(), r.ReadValues<bool>());
}

public sealed partial class GemBank
{
    public override void Write(QmBinaryWriter w)
    {
        w.Write(IsPayUnLock);
        w.Write(SaveId);
        w.Write(SaveGemNumber);
        w.WriteRecord(SaveTime.GetSaveDataObject());
    }

    public override void Read(QmBinaryReader r) => (IsPayUnLock, SaveId, SaveGemNumber, SaveTime) = (r.Read<bool>(), r.Read<string>(), r.Read<int>(), new(r.ReadRecord<SaveData_TimeStamp>()));
}

public sealed partial class LuckyCard
{
    public override void Write(QmBinaryWriter w) => w.Write(unLuckyTimes);
    public override void Read(QmBinaryReader r) => r.Read(out unLuckyTimes);
}
