using System.Globalization;
using System.Text.Json.Nodes;

namespace Nimbrook;

/// <summary>The question of the week: one try, a gift for who is right, and some more for who is right again and again.</summary>
public sealed class FunQAManager : SingletonClass<FunQAManager>
{
    public const int LongestCombo = 10;                 // then it begins anew
    const int DaysOfWeek = 7;

    /// <summary>What so many right answers in a row bring besides.</summary>
    public static readonly (int Combo, string Thing, string Taken)[] ComboRewards =
    [
        (3, "Mystery_Egg_1_Nest", Consts.FunQAManager_GetCamboReward1), (5, "Premium_4_Root", Consts.FunQAManager_GetCamboReward2), (10, "Element_SoulEgg_6", Consts.FunQAManager_GetCamboReward3),
    ];

    static readonly DateTime firstDay = new(2023, 5, 5);        // when the operator names none

    readonly PackConfig<JsonObject> config = new("quiz");
    IReadOnlyList<FunQAData> configs = [];
    DateTime openDate, startTimeThisTime, endTimeThisTime;

    /// <summary>There is a page for it.</summary>
    public bool IsOffered => config.Value?["open"]?.ToString() == "true" && configs.Count > 0;

    public bool SerTimeUpdate { get; private set; }             // the time was known
    public FunQAData? TodayQA { get; private set; }
    public IReadOnlyList<int> OrderSort { get; private set; } = [];     // in which slot each answer stands
    public bool OpenNow { get; private set; }

    public static bool GetRewardThisWeek => LocalSaveManager.GetInt(Consts.FunQAManager_GetReward, 0) > 0;
    public static bool FinishedThisWeek => LocalSaveManager.GetInt(Consts.FunQAManager_GetFinish, 0) > 0;
    public static int ComboIndex => LocalSaveManager.GetInt(Consts.FunQAManager_CamboReward, 0);       // right answers in a row

    public List<GoodsData> RewardGroup => GoodsData.GetGoodsData(config.Value?["prize"]?.ToString());

    public void LoadData() => configs = FunQAData.LoadData();

    /// <summary>Whoever comes in another week finds another question.</summary>
    public void UpdateNewQA()
    {
        SerTimeUpdate = TimeC.IsOnlineBefore;
        if (!SerTimeUpdate || !IsOffered) return;

        bool hasMoved = ReadStart();
        var now = TimeC.Cn.Now;
        int week = Math.Max(0, (now.Date - openDate).Days) / DaysOfWeek;
        if (hasMoved || LocalSaveManager.GetInt(Consts.FunQAManager_Index, 0) != week || !LocalSaveManager.HasKey(Consts.FunQAManager_QuestionID)) Begin(week);

        int question = LocalSaveManager.GetInt(Consts.FunQAManager_QuestionID, 0);
        TodayQA = configs[question >= 0 && question < configs.Count ? question : 0];
        OrderSort = ReadOrder(TodayQA.Answers.Count);
        startTimeThisTime = openDate.AddDays(week * DaysOfWeek);
        endTimeThisTime = startTimeThisTime.AddDays(int.TryParse(config.Value?["day"]?.ToString(), CultureInfo.InvariantCulture, out int days) ? days : 0);
        OpenNow = startTimeThisTime <= now && now < endTimeThisTime;
    }

    /// <summary>True when the operator has moved the first day: then the weeks are counted anew.</summary>
    bool ReadStart()
    {
        string text = config.Value?["start"]?.ToString() ?? "", known = LocalSaveManager.GetString(Consts.FunQAManager_StartTime, "");
        if (!DateTime.TryParseExact(text, Consts.TimeFormat_Day, CultureInfo.InvariantCulture, DateTimeStyles.None, out openDate))
            (openDate, text) = (firstDay, firstDay.ToString(Consts.TimeFormat_Day, CultureInfo.InvariantCulture));
        if (known == text) return false;

        LocalSaveManager.SetString(Consts.FunQAManager_StartTime, text);
        return known != "";
    }

    void Begin(int week)
    {
        App.Settings.Transaction(() =>
        {
            LocalSaveManager.SetInt(Consts.FunQAManager_Index, week);
            LocalSaveManager.SetInt(Consts.FunQAManager_GetReward, 0);
            LocalSaveManager.SetInt(Consts.FunQAManager_GetFinish, 0);
            LocalSaveManager.SetInt(Consts.FunQAManager_QuestionID, Globals.RandomIntNoRepeat(0, configs.Count - 1, LocalSaveManager.GetInt(Consts.FunQAManager_QuestionID, -1)));
            LocalSaveManager.SetString(Consts.FunQAManager_OrderSort, "");
        });
    }

    /// <summary>Drawn anew when it doesn't fit the question, as after a change of the sheet.</summary>
    static int[] ReadOrder(int count)
    {
        int[] order = [.. LocalSaveManager.GetString(Consts.FunQAManager_OrderSort, "").Split(';').Select(static slot => int.TryParse(slot, CultureInfo.InvariantCulture, out int number) ? number : -1)];
        if (order.Order().SequenceEqual(Enumerable.Range(0, count))) return order;

        order = [.. Enumerable.Range(0, count)];
        for (int i = 0; i < count; i++)
        {
            int other = Globals.RandomInt(0, count - 1);
            (order[i], order[other]) = (order[other], order[i]);
        }
        LocalSaveManager.SetString(Consts.FunQAManager_OrderSort, string.Join(';', order));
        return order;
    }

    /// <summary>The one try of the week. What it brings is in the camp when this returns. Null: it was answered before, or nothing can be saved now.</summary>
    public List<GoodsData>? Answer(bool isRight)
    {
        if (FinishedThisWeek) return null;

        int combo = isRight ? ComboIndex + 1 : 0;
        var gifts = new List<GoodsData>();
        if (isRight && Globals.RandomElement(RewardGroup) is { } prize) gifts.Add(prize);
        if (Array.Find(ComboRewards, reward => reward.Combo == combo) is { Thing: { } more }) gifts.Add(new(more, 1));
        return Trade.Claim(gifts, RewardFromType.FriendGift, () => Mark(isRight, combo)) ? gifts : null;
    }

    static void Mark(bool isRight, int combo)
    {
        LocalSaveManager.SetInt(Consts.FunQAManager_GetFinish, 1);
        LocalSaveManager.SetInt(Consts.FunQAManager_GetReward, isRight ? 1 : 0);
        if (combo >= LongestCombo) combo = 0;
        LocalSaveManager.SetInt(Consts.FunQAManager_CamboReward, combo);
        foreach (var reward in ComboRewards) LocalSaveManager.SetInt(reward.Taken, combo >= reward.Combo ? 1 : 0);
    }

    /// <summary>Until the question can't be answered any more, or until the next one comes.</summary>
    public string TimeLeftString()
    {
        var now = TimeC.Cn.Now;
        var until = OpenNow && !FinishedThisWeek ? endTimeThisTime : now < openDate ? startTimeThisTime : startTimeThisTime.AddDays(DaysOfWeek);
        return UIGlobal.GetFormatTime(until - now);
    }
}
