namespace Nimbrook;

public static partial class Features
{
    static Feature InLevelEvents() => new()
    {
        Tables = [new("games of driftlands", FFEventManager.InitSpecEventData, Reports: LoadScriptID.FFEvent)],
        Buttons =
        [
            new("Bar_Pharaoh", HudRow.Left)
            {
                Order = 1,
                Look = Consts.Bar_Pharaoh,
                Shows = static _ => FFEventManager.curEnterEventID == EventLevelID.Pharaoh,
                Tapped = PharaohEventManager.ShowIconDetail,
            },
        ],
        GameReady = static () =>
        {
            DrawnObject.OnObjectSpawn -= BeautyEventManager.Instance.CreateHeartIcon;
            DrawnObject.OnObjectSpawn += BeautyEventManager.Instance.CreateHeartIcon;
        },
        PlaceReady = static () => FFEventManager.Here?.OnEnterLevel(),
        EventOver = static area => FFEventManager.ResetEventData(area.Current),
        Tools =
        [
            new("all lanterns burn", static () => Game.Instance.CurrentLevel?.UpdateEventLevelScore(1_000_000, autoSave: true)),
            new("+10 points of this driftland's game", static () => FFEventManager.Here?.AddPoint(10)),
            new("+100 points of this driftland's game", static () => FFEventManager.Here?.AddPoint(100)),
        ],
    };
}
