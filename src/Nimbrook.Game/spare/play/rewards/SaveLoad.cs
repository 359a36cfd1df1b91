namespace Nimbrook;

public static partial class SaveLoad
{
    /// <summary>Asks first.</summary>
    public static void DELETE_ALL_SAVES() => UIManager.Show(ModalGeneric2ButtonDefinition.Presets.Simple2Button(
        "WARNING!", "Do you want to delete ALL SAVE DATA? This includes your balance of currencies!", "DELETE SAVES", obscureScreen: true, DELETE_ALL_SAVES_CONFIRMED));

    public static void DELETE_ALL_SAVES_CONFIRMED()
    {
        Game.BlockSaveAndUpload = true;                 // until the new camp stands: the old one must not be written again
        ForgetUnsaved();
        LocalSaveManager.DeleteAll();
        Game.Instance.ReloadFromSave(null);
    }
}
