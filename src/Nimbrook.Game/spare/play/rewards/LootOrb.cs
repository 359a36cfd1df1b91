/*
 * Adds treasure to the custom loot bundle of the orb's own drawn object.
 */
namespace Nimbrook;

public partial class LootOrb
{
    public void AddTreasure(SaveData_DrawnObject drawnObjsSaveData) => m_drawnObject.CustomLootBundle.AddLoot(drawnObjsSaveData);
}
