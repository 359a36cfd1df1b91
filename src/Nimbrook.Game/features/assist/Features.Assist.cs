namespace Nimbrook;

public static partial class Features
{
    static Feature Assist() => new()
    {
        Buttons =
        [
            new("mergeAssistantBtn", HudRow.Right)
            {
                Shelf = Shelf.Camp, Order = 35, Icon = "icon_merge_help", Tapped = UIPanel_MainPanel.MergeAssistantTapped,
                Shows = static place => place.IsAHomeArea && !Board.Instance.m_fogMap!.Has(FogGroupID.H),       // its far south is out of the mist
            },
            new("mergeAssistantBtn_Island", HudRow.Right)
            {
                Shelf = Shelf.Camp,
                Order = 35,
                Icon = "icon_merge_help",
                Tapped = UIPanel_MainPanel.MergeAssistantTapped,
                After = TutorStep.Tip_DemonIsland_DemonShip1,
                Shows = static place => place.IsDemonIsland,
                TitleNow = static () => "Board/mergeAssistantBtn",
                Task = static () => LanguageManager.GetText("Tip/Body/Tip_MergeAssist"),
            },
            new("Event_mergeAssistantBtn", HudRow.Right)
            {
                Order = 35, Icon = "icon_merge_help", Tapped = UIPanel_MainPanel.MergeAssistantTapped, TitleNow = static () => "Board/Event_mergeAssistantBtn",
                Shows = static _ => Game.InAnEventArea && !GameCfgC.IsBlockPayment(),
            },
        ],
        Lessons = { [TutorStep.Tip_Broom] = Lesson.When(static () => Broom.IsThere) with { Then = Broom.Show } },
        PlaceReady = Broom.Bring,
        Daily = [new(LocalDB.FreeSorts, 1), new(LocalDB.FreeMerges, 1)],
        Gallery =
        [
            new("UIPanel_MergeAssist", static () => UIManager.Show(Consts.UIPanel_MergeAssist), Consts.LEVEL_START_3),
            new("UIPanel_MergeAssist_OpenTips", static () => UIManager.Show(Consts.UIPanel_MergeAssist_OpenTips)),
        ],
    };
}
