/*
 * Writes a drawn object to the binary save and reads it back. Both methods go through the same
 * fields in the same order, with no names in the stream, so a change in one needs its match in the
 * other. Optional values follow a flag that tells whether they are there. Write knows only the
 * current version, while Read takes the format from the front and leaves out what older saves do
 * not have.
 */
namespace Nimbrook;

public sealed partial class SaveData_DrawnObject : IBinarySerialization
{
    public void Write(QmBinaryWriter w)
    {
        // Cleans the field itself before it is written; Read does the same again for positions
        // from older saves.
        m_position = Globals.InfinityAndNaNCheck(m_position);

        // Read decides by this number which fields follow. As the last one below is read only from
        // format 6 on, a new field needs a higher number and its own check in Read.
        w.Write(version);
        w.Write(m_guid);
        w.Write(m_prefabName);
        w.Write(m_exists_position);
        if (m_exists_position) w.Write(m_position);
        w.Write(m_exists_tapsLeft);
        if (m_exists_tapsLeft)
        {
            w.Write(m_tapsLeft);
            w.Write(m_startingTaps);
        }
        w.WriteIfThere(m_exists_tapRechargeTimer, m_tapRechargeTimer);
        w.Write(m_onTapCostPaid);
        w.Write(m_exists_harvestCharges);
        if (m_exists_harvestCharges)
        {
            w.Write(m_harvestChargesLeft);
            w.Write(m_startingHarvestCharges);
        }
        w.WriteIfThere(m_exists_deathTimer, m_deathTimerData);
        w.WriteIfThere(m_exists_constructible, m_constructibleData);
        w.WriteIfThere(m_exists_customLootBundle, m_customLootData);
        w.Write(m_exists_spawnChargesLeft);
        if (m_exists_spawnChargesLeft) w.Write(m_spawnChargesLeft);
        w.WriteIfThere(m_exists_objectLabelComponent, m_objectLabelComponent);
        w.WriteIfThere(m_exists_monsterData, m_monsterData);
        // Has no m_exists field of its own, so it is written with a constant true, and Read
        // ignores the answer of ReadIfThere.
        w.WriteIfThere(true, m_enemyNexusData);
        w.Write(m_hp);
        w.Write(m_exists_dynamicStrength);
        if (m_exists_dynamicStrength) w.Write(m_dynamicStrength);
        w.WriteIfThere(m_exists_monsterHome, m_monsterHomeComponent);
        w.Write(m_isBeingCarried);
        w.Write(m_wasDeadWhenSaved);
        w.Write(m_exists_alarmBonus);
        if (m_exists_alarmBonus)
        {
            w.Write(m_alarmBonusId);
            w.Write(m_alarmBonusStartingTime);
        }
        w.Write(m_widthInTiles);
        w.Write(m_heightInTiles);
        w.Write(m_requiresCellPlacement);
        w.Write(m_isOriginalObjectInitialized);
    }

    public void Read(QmBinaryReader r)
    {
        r.Read(out int format);
        r.Read(out m_guid);
        r.Read(out m_prefabName);
        // Read returns the flag that it has just read, so flag and value are taken in one step.
        if (r.Read(out m_exists_position)) m_position = Globals.InfinityAndNaNCheck(r.Read<Vector3>());
        if (r.Read(out m_exists_tapsLeft))
        {
            r.Read(out m_tapsLeft);
            r.Read(out m_startingTaps);
        }
        m_exists_tapRechargeTimer = r.ReadIfThere(out m_tapRechargeTimer);
        r.Read(out m_onTapCostPaid);
        if (r.Read(out m_exists_harvestCharges))
        {
            r.Read(out m_harvestChargesLeft);
            r.Read(out m_startingHarvestCharges);
        }
        m_exists_deathTimer = r.ReadIfThere(out m_deathTimerData);
        m_exists_constructible = r.ReadIfThere(out m_constructibleData);
        m_exists_customLootBundle = r.ReadIfThere(out m_customLootData);
        if (r.Read(out m_exists_spawnChargesLeft)) r.Read(out m_spawnChargesLeft);
        else if (IsValid && definition!.SpawnDefinition is { HasInfiniteSpawns: false } spawn) m_spawnChargesLeft = spawn.SpawnCycleCharges;
        m_exists_objectLabelComponent = r.ReadIfThere(out m_objectLabelComponent);
        m_exists_monsterData = r.ReadIfThere(out m_monsterData);
        // The list has to be read all the same, or everything after it would be taken from the
        // wrong place.
        if (format <= 2 && r.Read<bool>()) r.ReadList<string>();   // nobody needs them any more
        r.ReadIfThere(out m_enemyNexusData);
        r.Read(out m_hp);
        if (r.Read(out m_exists_dynamicStrength)) r.Read(out m_dynamicStrength);
        m_exists_monsterHome = r.ReadIfThere(out m_monsterHomeComponent);
        r.Read(out m_isBeingCarried);
        // Fields that a format lacks keep the values they had. A save of format 3 has this one,
        // but neither alarm bonus nor tile size.
        if (format >= 2) r.Read(out m_wasDeadWhenSaved);
        // The order of the conditions matters: below format 4 there is no flag in the stream, so
        // none may be read.
        if (format >= 4 && r.Read(out m_exists_alarmBonus))
        {
            r.Read(out m_alarmBonusId);
            r.Read(out m_alarmBonusStartingTime);
        }
        if (format >= 5)
        {
            r.Read(out m_widthInTiles);
            r.Read(out m_heightInTiles);
            r.Read(out m_requiresCellPlacement);
        }
        if (format >= 6) r.Read(out m_isOriginalObjectInitialized);
    }
}
