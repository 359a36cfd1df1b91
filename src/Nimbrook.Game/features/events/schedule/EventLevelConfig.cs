using System.Globalization;

namespace Nimbrook;

/// <summary>Whether driftlands come at all, for whom, and whether there are rankings.</summary>
public sealed partial class EventLevelConfig
{
    public const int RankOpenScoreLimit = 10;           // points that open the ranking

    public static EventLevelConfig Instance { get; } = new();

    public bool eventOpened, rankOpend;
    public bool hasGiftsAgain;                          // a gift that was taken is sold once more
    public int dragonPowerLimit = 50;                   // the glow of the camp that the calendar asks for

    /// <summary>The player's own land, wherever he is.</summary>
    public bool CheckEventReady() => eventOpened && LocalDB.TryGetHomeDragonPower() >= dragonPowerLimit && LevelDataManager.Level1EverCompleted;

    public bool GetRankOpened(bool isCommonEvent) => rankOpend && !QmSaveLoad.OptionSetting.BlockRank && !(isCommonEvent && CommonMythicDungeon.IsNewPlayerEvent(LocalDB.curEventLevelId));

    public void RequestConfig()
    {
        if (RemoteConfigData.Of(RemoteConfigKey.remains_show) is not { } settings) return;

        if (settings["show"] is { } show) eventOpened = bool.TryParse($"{show}", out bool isOn) && isOn;
        if (settings["rank"] is { } rank) rankOpend = bool.TryParse($"{rank}", out bool isOn) && isOn;
        if (settings["gift_again"] is { } again) hasGiftsAgain = bool.TryParse($"{again}", out bool isOn) && isOn;
        if (settings["open_power"] is { } power) dragonPowerLimit = int.TryParse($"{power}", CultureInfo.InvariantCulture, out int least) ? least : 0;
    }
}
