namespace Nimbrook;

/// <summary>Takes things of its chain, grows to five stars by them, and gives pieces and eggs.</summary>
public sealed partial class CastleObject : DrawnObject, ISavedWithThing
{
    public int CurentLevel = 1, Exp, NextExp;
    public TimeStamp? DelayToCollectTimer = TimeStamp.TimeZero, collectTimer;   // from when it can be collected; until the job has ended

    public bool IsUpLevel => CurentLevel < 5;
    public float StarFillAmount => NextExp > 0 ? (float)Exp / NextExp : 0;

    /// <summary>The castle that takes the thing, or null.</summary>
    public static CastleObject? CanFeedingCastleUp(DrawnObject? thing) => thing is not (null or CastleObject) && thing.Definition is { } kind ? CastleUp.GetValueOrDefault(kind.EnglishChainName) : null;

    /// <summary>It was dropped on the castle. False when the castle cannot grow by it: it goes back.</summary>
    public bool BeFeedingResource(DrawnObject thing) => NotBuilt.Yet("castles", false);

    /// <summary>It was tapped, and flies there.</summary>
    public bool CollectSource(DrawnObject thing) => NotBuilt.Yet("castles", false);

    /// <summary>Something that it takes is in the player's hand, or no longer.</summary>
    public void TouchScale() => NotBuilt.Yet("castles");
    public void TouchStop() => NotBuilt.Yet("castles");

    public PiecesMakingDefinition? GetPieceDefinition() => Definition is { } kind && PiecesMakingDefinition.TryGetDefinition($"{kind.Template}{CurentLevel}", out var row) ? row : null;

    public override void TappedObjectAction() => NotBuilt.Yet("castles");

    public void SaveInto(SaveData_DrawnObject record)
    {
        record.m_object_type = DrawnObjectTypeID.Castle;
        record.m_castleData = new() { m_curentLevel = CurentLevel, m_exp = Exp, m_delayToCollectTime = DelayToCollectTimer?.GetTime() ?? 0, m_collectTime = collectTimer?.GetTime() ?? 0 };
    }

    public void ReadFrom(SaveData_DrawnObject record)
    {
        if (record.m_castleData is not { } data) return;

        (CurentLevel, Exp) = (Math.Max(1, data.m_curentLevel), data.m_exp);
        if (data.m_delayToCollectTime > 0) DelayToCollectTimer = new(data.m_delayToCollectTime);
        collectTimer = data.m_collectTime > 0 ? new(data.m_collectTime) : null;
    }
}
