using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;
using MyGame.Task;

namespace Nimbrook;

/// <summary>What a party calls its tables, its places in the store, its panels and its hammers.</summary>
public sealed record JarNames(string Party)
{
    public required string LastStartTime { get; init; }
    public required string LastEndTime { get; init; }
    public required string Task { get; init; }
    public required string TaskOther { get; init; }
    public required string Pack { get; init; }
    public required string Activity { get; init; }
    public required string WaitingHammers { get; init; }
    public required string ActivityPanel { get; init; }
    public required string HammerPanel { get; init; }
    public required string TaskPanel { get; init; }
    public required string PackPanel { get; init; }
    public required RewardFromType Prize { get; init; }
    public required RewardFromType TaskReward { get; init; }
    public required Action<string, int, string> TrackActivity { get; init; }
    public required Action<string, string, int, int, int> TrackTask { get; init; }

    public string RemoteKey => Party + "2024";
    public string TaskExcelName => Party + "Task";
    public string ProgressRewardExcelName => Party + "Goals";
    public string PrizePool => Party + "PrizePool";
    public string Hammer => Party + "Hammer";
    public string Key(string text) => $"{Party}Activity/{text}";
    public string Text(string name) => LanguageManager.GetText(Key(name));
}

/// <summary>
/// A party in the camp that lasts some days: tasks and packs bring hammers, and each hammer brings a prize. The backend says when it is. Its
/// opening time is the name under which progress is kept: another one begins anew.
/// </summary>
public abstract partial class JarActivity(JarNames names) : TaskDays
{
    const int LeastGlow = 40;
    const string TimeFormat = "yyyyMMddHH";

    /// <summary>Of its own, for panels that serve all of them.</summary>
    public JarNames Names => names;

    DateTime _startTime, _endTime;
    bool _isInit, isTried;
    int answer;                                         // of the backend, that was read

    /// <summary>The sheets, which need no party.</summary>
    public void LoadSheets()
    {
        Load(names.TaskExcelName, names.ProgressRewardExcelName);
        _allPrizeList = new ExcelTextDatabase().InitByResources(names.PrizePool).Rows.ConvertAll(static row => new JarPrize(row));
    }

    /// <summary>The camp glows enough, and it is time. Not in the moments of beginning and end themselves.</summary>
    public bool IsOpen()
    {
        var now = TimeC.Cn.Now;
        return _startTime < now && now < _endTime && (isTried || GameUtil.GetCampDragonPower() >= LeastGlow);
    }

    /// <summary>It goes on, and all that the player has of it was read.</summary>
    public bool IsReady => _isInit && IsOpen();

    public override DateTime Task_GetEndTime => _endTime;
    public DateTime GetEndTime() => _endTime;

    public void OpenPanel_Activity() => UIManager.Instance.OpenUIPanel(names.ActivityPanel);
    public void OpenPanel_Pack() => UIManager.Instance.OpenUIPanel(names.PackPanel);

    /// <summary>Another day.</summary>
    public void Look()
    {
        TryInit();
        TryPreDuelTask();
    }

    /// <summary>Each look tries again until it succeeds: the party may begin, or the camp may glow more.</summary>
    public void TryInit()
    {
        if (_isInit && TimeC.Cn.Now < _endTime) return;
        LoadConfig_Remote();
        if (IsLastOver) Endings.Run(EndLast);
        if (!IsOpen()) return;

        Endings.Run(() =>
        {
            CheckNewActivity();
            LoadSaveData_Pack();
            LoadSaveData_Task();
            LoadSaveData_Activity(LocalSaveManager.GetString(names.Activity, "").Split(';'));
            _isInit = true;
            TakeWaitingHammers();
        });
        TryPreDuelTask();
    }

    /// <summary>For developers: whatever day it is, and however dark the camp.</summary>
    public void BeginNow()
    {
        LoadConfig_Remote();
        (_startTime, _endTime, isTried, _isInit) = (TimeC.Cn.Now.Date, TimeC.Cn.Now.Date.AddDays(7), true, false);
        Look();
    }

    /// <summary>Once for each answer. Times that cannot be read keep the party closed, and nothing of it is stored; without its packs it goes on.</summary>
    void LoadConfig_Remote()
    {
        if (answer == RemoteCfgC.Instance.Answers) return;

        answer = RemoteCfgC.Instance.Answers;
        _allPackDict.Clear();
        (_startTime, _endTime) = (default, default);
        string text = RemoteCfgC.Instance.TryGetConfigString(names.RemoteKey);
        if (text == "") return;

        try
        {
            var config = (JsonObject)JsonNode.Parse(text)!;
            if (!TryRead("openTime", out var start) || !TryRead("endTime", out var end) || end <= start) throw new FormatException("its times");

            (_startTime, _endTime) = (start, end);
            ReadPacks(config["pack"]);

            bool TryRead(string name, out DateTime time) => DateTime.TryParseExact(config[name]?.ToString(), TimeFormat, CultureInfo.InvariantCulture, DateTimeStyles.None, out time);
        }
        catch (Exception problem) when (problem is JsonException or FormatException or InvalidCastException or InvalidOperationException) { Log.Error(problem, $"Deserialize error  {names.RemoteKey}"); }
    }

    void CheckNewActivity()
    {
        string start = _startTime.ToString(TimeFormat, CultureInfo.InvariantCulture);
        LocalSaveManager.SetString(names.LastEndTime, _endTime.ToString(TimeFormat, CultureInfo.InvariantCulture));
        if (LocalSaveManager.GetString(names.LastStartTime, "") == start) return;

        LocalSaveManager.SetString(names.LastStartTime, start);
        ClearSave();
    }

    /// <summary>The player was at a party of which the end has not been made up yet.</summary>
    bool IsLastOver => LocalSaveManager.GetString(names.Activity, "") != ""
        && (IsOpen() ? LocalSaveManager.GetString(names.LastStartTime, "") != _startTime.ToString(TimeFormat, CultureInfo.InvariantCulture)
            : DateTime.TryParseExact(LocalSaveManager.GetString(names.LastEndTime, ""), TimeFormat, CultureInfo.InvariantCulture, DateTimeStyles.None, out var end) && end <= TimeC.Cn.Now);

    /// <summary>What was reached and not taken comes by post, and with it what the hammers that are left still find.</summary>
    void EndLast()
    {
        LoadSaveData_Task();
        LoadSaveData_Activity(LocalSaveManager.GetString(names.Activity, "").Split(';'));
        var left = TakeLeftovers().ToLookup(goods => goods.goodsName == names.Hammer);
        GetHammerAmount += left[true].Sum(static goods => goods.goodsCount);
        Letter.SendLeftovers([.. left[false], .. SpendHammers()], Title);
        ClearSave();
        _isInit = false;
    }

    void ClearSave()
    {
        foreach (string key in new[] { names.Task, names.TaskOther, names.Pack, names.Activity }) LocalSaveManager.DeleteKey(key);
    }

    /// <summary>The saves were replaced: all is read again at the next look.</summary>
    public void ReloadFromSave() => (_isInit, isTried, answer) = (false, false, 0);
}
