namespace Nimbrook;

public static partial class Features
{
    static Feature Island() => new()
    {
        Daily =
        [
            new(Consts.DIM_HornDropTimesToday),
            new(Consts.DIM_WeekendShowToday, OnlyWith: Consts.DIM_WeekendShowToday),
            new(Consts.DIM_WorkdayShowToday, OnlyWith: Consts.DIM_WorkdayShowToday),
            new(Consts.DIM_DailyShowToday, OnlyWith: Consts.DIM_DailyShowToday),
            new(Consts.DIM_QuickShowToday, OnlyWith: Consts.DIM_QuickShowToday),
            new(Consts.DIM_WorkerShowToday, OnlyWith: Consts.DIM_WorkerShowToday),
            new(Consts.DIM_OnceValueToday, OnlyWith: Consts.DIM_OnceValueToday),
        ],
    };
}
