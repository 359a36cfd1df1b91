namespace Nimbrook;

public static partial class Features
{
    static Feature LandRankings() => new()
    {
        Buttons =
        [
            new("eventLevelRankBtn", HudRow.Right)
            {
                Order = 10,
                Icon = "icon_trophy",
                TitleNow = static () => "Challenge/Ranks",
                Tapped = UIPanel_Common_Rank_EnterPanel.OnEventLevelRankClick,
                Shows = static _ => EventArea.Here is { } area && EventLevelFirestoreRank.Of(area).Visit != null,
                Note = static () => EventArea.Here is { } area && Game.Instance.CurrentLevel!.Points >= EventLevelConfig.RankOpenScoreLimit ? TextOfPlace(area) : "",
            },
            OfLastLand("homeEventRankBtn", EventArea.Event),
            OfLastLand("homeFestivalRankBtn", EventArea.Festival),
        ],
        PlaceReady = static () =>
        {
            EventArea.Here?.Schedule.Request();                             // the game may have been started there
            LookAtLastBoard(EventArea.Event);
            LookAtLastBoard(EventArea.Festival);
        },
        EverySecond = UIPanel_Common_Rank_EnterPanel.IntroduceOnce,
        Every3Seconds = static () => { if (EventArea.Here is { } area) EventLevelFirestoreRank.Of(area).Report().Forget(); },
        Gallery =
        [
            new(Consts.UIPanel_Event_Rank, static () => OnBoard(Consts.UIPanel_Event_Rank).Forget()),
            new(Consts.UIPanel_Event_Rank_EnterPanel, static () => OnBoard(Consts.UIPanel_Event_Rank_EnterPanel).Forget()),
        ],
    };

    /// <summary>At home, for a day after it has gone.</summary>
    static HudButton OfLastLand(string name, EventArea area) => new(name, HudRow.Right)
    {
        Shelf = Shelf.Week, Order = 25, Icon = "icon_trophy", TitleNow = () => area.LastBoard is { } over ? EventArea.KeyOf(over.Land) : $"Board/{name}",
        Tapped = () => { if (area.LastBoard is { } board) UIPanel_Common_EventLevelRank.Open(area, board); },
        Shows = place => place.IsAHomeArea && area.LastBoard != null, Note = static () => LanguageManager.GetText("UI/Event/End"),
        Task = () => TextOfPlace(area) is { Length: > 0 } place ? place : LanguageManager.GetText($"Board/{name}/Do"),
        Free = () => BoardWithGift(area) != null ? 1 : 0, TakeAll = () => { if (BoardWithGift(area) is { } board) CommonMythicDungeon.ClaimRankReward(area, board).Forget(); },
    };

    /// <summary>The player's place stands on its card, also after a restart.</summary>
    static void LookAtLastBoard(EventArea area)
    {
        var ranks = EventLevelFirestoreRank.Of(area);
        if (Game.InHomeCampArea && ranks.RankIdx == 0 && area.LastBoard is { } board) ranks.RequestGetRankList(board.Land, board.Key, board.RankId).Forget();
    }

    static ClosedBoard? BoardWithGift(EventArea area) => area.LastBoard is { } board && area.ClosedBoards.Contains(board) ? board : null;

    static string TextOfPlace(EventArea area) => EventLevelFirestoreRank.Of(area).RankIdx is > 0 and var place ? LanguageManager.GetText("Rank/Place").With(place) : "";

    static async Task OnBoard(string panel)
    {
        if (EventArea.Here == null)
        {
            await Wait.Until(static () => EventArea.Event.Schedule.Current != null);
            EventTools.Visit(EventArea.Event, EventArea.Event.Schedule.Current!.eventId);
            await Wait.Until(static () => EventArea.Here != null && Game.GameState == GameStateID.InLevel && !Game.IsChangingScenes);
            Game.Instance.CurrentLevel!.UpdateEventLevelScore(700, autoSave: false);
        }
        UIManager.Instance.OpenUIPanel(panel, afferentData: new EventRankPanelData(EventArea.Event, null));
    }
}
