namespace Nimbrook;

public static partial class SaveLoad
{
    /// <summary>One more for the orb in which gifts of the islets come home.</summary>
    public static void AddItemToSavedBringHomeRewards(string prefabName, BringHomeFromType fromType) =>
        Rewards.Give([new(GoodsType.Item, prefabName, 1)], fromType == BringHomeFromType.DemonIsland ? RewardFromType.DemonIsland : RewardFromType.None, RewardPlace.Home.InOrb);

    public static void AddItemToSavedBringHomeRewards(SaveData_DrawnObject reward, BringHomeFromType fromType) => AddItemToSavedBringHomeRewards(reward.m_prefabName ?? "", fromType);

    /// <summary>Asks first.</summary>
    public static void DELETE_ALL_SAVES() => UIManager.Show(ModalGeneric2ButtonDefinition.Presets.Simple2Button(
        "WARNING!", "Do you want to delete ALL SAVE DATA? This includes your balance of currencies!", "DELETE SAVES", obscureScreen: true, DELETE_ALL_SAVES_CONFIRMED));

    public static void DELETE_ALL_SAVES_CONFIRMED()
    {
        Game.BlockSaveAndUpload = true;                 // until the new camp stands: the old one must not be written again
        LocalSaveManager.ForgetWaiting();
        LocalSaveManager.DeleteAll();
        Game.Instance.ReloadFromSave(null);
    }
}
