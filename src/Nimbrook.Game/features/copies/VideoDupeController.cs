using System.Globalization;

namespace Nimbrook;

/// <summary>How often somebody is offered a second copy for films. Whoever lets them pass, or sells them, is left in peace until he has earned more points at home.</summary>
public sealed class VideoDupeController : SingletonClass<VideoDupeController>
{
    const int StartScore = 5000;                        // points of the place; newcomers have enough that is new
    const string Allow = "VD_Allow", Left = "VD_Left", SaveLeft = "VD_SaveLeft", Overtime = "VD_Overtime", Sale = "VD_Sale", Score = "VD_Score", SaveScore = "VD_SaveScore";

    readonly bool isEnable;
    readonly float overwriteDupeChance = 0.5f;          // none: that of the kind
    readonly int showOneDay, saleLimit, overtimeLimit, showAgainScore;

    public VideoDupeController()
    {
        var set = RemoteConfigData.Of(RemoteConfigKey.dupe_video);
        isEnable = bool.TryParse(set?["show"]?.ToString(), out bool shown) && shown;
        if (float.TryParse(set?["percent"]?.ToString(), CultureInfo.InvariantCulture, out float percent)) overwriteDupeChance = percent;
        (showOneDay, saleLimit, overtimeLimit, showAgainScore) = (Number("times", 10), Number("coins", 50, unreadable: 30), Number("disappear", 5), Number("score", 1000));
        if (!isEnable) return;

        Shift(Left, SaveLeft, showOneDay);
        Shift(Score, SaveScore, showAgainScore);

        int Number(string key, int usual, int? unreadable = null) =>
            set?[key]?.ToString() is not { } text ? usual : int.TryParse(text, CultureInfo.InvariantCulture, out int number) ? number : unreadable ?? usual;
    }

    bool IsAllowed => LocalSaveManager.GetInt(Allow, 1) > 0;
    int timesLeftToday => LocalSaveManager.GetInt(Left, showOneDay);

    /// <summary>A setting that has changed moves what is running by the difference.</summary>
    static void Shift(string running, string lastSetting, int setting)
    {
        int before = LocalSaveManager.GetInt(lastSetting, setting);
        if (before != setting && LocalSaveManager.HasKey(running)) LocalSaveManager.SetInt(running, LocalSaveManager.GetInt(running, before) + setting - before);
        LocalSaveManager.SetInt(lastSetting, setting);
    }

    public void BeginDay() => LocalSaveManager.SetInt(Left, showOneDay);

    /// <summary>Only asks. What was made of it is counted with <see cref="CountOffer"/>.</summary>
    public bool ShouldDupe(DrawnObject thing, bool isEvent) =>
        isEnable && DrawnObject.CurrentLevel is { Points: > StartScore } && IsAllowed && timesLeftToday > 0 && !Board.Instance.BoardTooFullFor(thing.Definition!)
        && Globals.Chance(overwriteDupeChance > 0 ? overwriteDupeChance : thing.Definition!.GetDupeChance(isEvent));

    public void CountOffer() => LocalSaveManager.SetInt(Left, timesLeftToday - 1);

    public void DisappearByOvertime() => CountLoss(Overtime, 1, overtimeLimit);

    /// <param name="count">The coins it brought.</param>
    public void DisappearBySale(int count) => CountLoss(Sale, count, saleLimit);

    void CountLoss(string kind, int more, int limit)
    {
        if (isEnable && !(IsAllowed && Game.InAHomeArea)) return;

        int count = LocalSaveManager.GetInt(kind, 0) + more;
        LocalSaveManager.SetInt(kind, count);
        if (!isEnable || count < limit) return;

        LocalSaveManager.SetInt(Allow, 0);
        LocalSaveManager.SetInt(Overtime, 0);
        LocalSaveManager.SetInt(Sale, 0);
    }

    /// <summary>Points at home, also lost ones, bring the offers nearer again or further away.</summary>
    public void CheckScoreCountToUnlock(int count)
    {
        if (!isEnable || IsAllowed || !Game.InAHomeArea) return;

        int scoreNeeded = LocalSaveManager.GetInt(Score, showAgainScore) - count;
        if (scoreNeeded < 1) LocalSaveManager.SetInt(Allow, 1);
        LocalSaveManager.SetInt(Score, scoreNeeded < 1 ? showAgainScore : scoreNeeded);
    }
}
