/*
 * Ties the adverts to the moments of the game by filling a Feature with delegates. Saving and
 * loading the player go to EnergySystemManager, and other hooks serve the ready game, the ready
 * place and a new day. The gallery opens three advert panels by themselves.
 */
namespace Nimbrook;

public static partial class Features
{
    /// <summary>
    /// The gallery's dialogs carry sample values, such as 40 minutes or a delay of 5 seconds, and
    /// empty actions, so a film watched from there brings nothing.
    /// </summary>
    static Feature Adverts() => new()
    {
        WritePlayer = EnergySystemManager.OnSave,
        ReadPlayer = EnergySystemManager.OnLoad,
        GameReady = static () => { if (!UI_TutorManager.Instance.GetTutorState(TutorStep.SD_DragonEggs)) InterstitialAD.OpenGame.ShowAD(); },
        PlaceReady = BackHomeInterstitialAD.SetBackHomeInterstitialAD,
        BeginDay = static () =>
        {
            // Films for energy need no call here: EnergySystemManager compares the day itself when
            // asked how many are left.
            SkipGoalVideoAD.BeginDay();
            InterstitialAD.BeginDay();
        },
        Gallery =
        [
            new(Consts.UIPanel_ADTicket, static () => UIManager.Show(new UIPanelData_ADTicket(static () => { }, static () => { }, static () => { }), UILayer.Normal)),
            new("UIPanel_AdConfirm", static () => UIManager.Show(
                new ModalDefinition_AD(
                    LanguageManager.GetText("Script/RV_VictoryChestSpeed_GetDialog_Header"),
                    LanguageManager.GetText("Script/RV_VictoryChestSpeed_GetDialog_Body"), AdManager.ADTag.ChestRoom, static () => { }, null,
                    TimeSpan.FromMinutes(40)),
                UILayer.Normal)),
            new("UIPanel_AutoToAd", static () => UIManager.Show(
                new ModalAutoToAdDefinition(
                    LanguageManager.GetText("Script/RV_Chalice_GetDialog_Header"), LanguageManager.GetText("Script/RV_Chalice_Autoplay_Body"), 5,
                    AdManager.ADTag.Energy, static () => { }),
                UILayer.Normal)),
        ],
    };
}
