namespace Nimbrook;

public static partial class Features
{
    static Feature Backups() => new()
    {
        Buttons =
        [
            new("saveBtn", HudRow.More)
            {
                Shelf = Shelf.Camp,
                Order = 95,
                Icon = "icon_cloud",
                Tapped = Modal_CloudSaveSettings.Open,
                After = TutorStep.Tip_ItemStore,
            },
        ],
        Gallery =
        [
            new(Consts.UIPanel_CampCopies, static () => KeepTwo().Forget()),
            new(Consts.UIPanel_CampCopyConfirm, static () => UIPanelMismatchDataConfirm.Ask(CampBackup.OfNow(), static () => { })),
        ],
    };

    static async Task KeepTwo()
    {
        for (int i = 0; i < 2; i++) await CampBackups.Keep();
        Modal_CloudSaveSettings.Open();
    }
}
