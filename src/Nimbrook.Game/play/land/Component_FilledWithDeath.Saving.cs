namespace Nimbrook;

public sealed partial class Component_FilledWithDeath
{
    /// <summary>What is as good as healed is saved as living.</summary>
    public bool DeadEnoughToSave => (int)targetHP != 0;

    public SaveData_DeathComponent GetSaveDataObject() => new()
    {
        m_deadLevel = DeadLevel, m_HP_Target = (int)targetHP, m_maxHP = (int)maxHP, m_revivalPoints = revivalPoints, m_revivalPointsMultiplier = revivalPointsMultiplier,
    };

    /// <summary>The map says what kind of dead land it was in the beginning.</summary>
    public void InitFromSave(SaveData_DeathComponent data, Node root, int? levelOfMap)
    {
        Init(LevelOf(data.m_deadLevel), root, data.m_HP_Target, data.m_maxHP, data.m_revivalPoints);
        revivalPointsMultiplier = data.m_revivalPointsMultiplier;
        startingLevel = levelOfMap ?? startingLevel;
    }

    /// <summary>The map is another one now: the land is as deep as that says, but what was healed stays healed.</summary>
    public void InitFromSaveAndReload(SaveData_DeathComponent data, int levelOfMap, Node root)
    {
        var level = LevelOf(levelOfMap);
        Init(level, root, Math.Min(level.HP, data.m_HP_Target), level.HP, level.RevivalScore);
    }
}
