using System.Globalization;

namespace Nimbrook;

// The backend's letters.
public sealed partial class MailC
{
    const int FirstShiftedCategory = (int)MailCategory.Local;       // the backend does not know those of the game itself
    static readonly int[] languages = [1, 4, 4, 4, 15, 4, 3, 20, 4, 4, 33, 2];
    const int OtherLanguage = 4;

    readonly HashSet<string> unreadable = [];                       // told once

    /// <summary>While somebody looks at it, nothing leaves the mailbox by itself.</summary>
    internal bool IsOpen;

    /// <summary>What the backend calls the player's language.</summary>
    public static int GetBrevinLanguageId() => languages.ElementAtOrDefault(LanguageManager.CurrentLanguage) is > 0 and var id ? id : OtherLanguage;

    /// <param name="done">In any case.</param>
    public void RequestMailData(Action? done = null)
    {
        var body = new Dictionary<string, object?> { ["lid"] = GetBrevinLanguageId(), ["versionName"] = QuenbySdk.GetConfig(QuenbySdk.CONFIG_KEY_VERSION_NAME) };
        CloudAsk.Send(CloudFuncC.FuncName.Mail_Get, QuenbyJson.Serialize(body), null, answer =>
        {
            if (answer is { IsGood: true, Data: Dictionary<string, object?> letters })
            {
                Take(letters);
                GoOnReceiving().Forget();
            }
            done?.Invoke();
        });
    }

    /// <summary>
    /// Letters that are there already stay the same, for somebody may be reading them. Those that this save has had stay away, whatever the backend sends.
    /// </summary>
    void Take(Dictionary<string, object?> letters)
    {
        var before = mailDataList.Where(static mail => mail.mailId != null).ToDictionary(static mail => mail.mailId!);
        var listed = letters.Where(static letter => letter.Key != "" && letter.Value != null && LocalSaveManager.GetInt(MAIL_ID + letter.Key, 0) != ThrownAway)
            .Select(letter => before.GetValueOrDefault(letter.Key) ?? TryRead(letter.Key, letter.Value)).OfType<MailData>()
            .Where(static mail => !mail.IsHad).ToList();
        if (IsOpen) listed = [.. mailDataList.Where(static mail => mail.mailId != null).Union(listed)];
        mailDataList.RemoveAll(static mail => mail.mailId != null);
        mailDataList.InsertRange(0, listed);
    }

    MailData? TryRead(string id, object? letter)
    {
        try { return Read(id, (Dictionary<string, object?>)letter!); }
        catch (Exception error)
        {
            if (unreadable.Add(id)) Log.Error(error, $"the letter {id} cannot be read:");
            return null;
        }
    }

    static MailData Read(string id, Dictionary<string, object?> letter)
    {
        var words = (Dictionary<string, object?>)letter["emails"]!;
        int category = ServerUtils.GetInt(letter, "category");
        var mail = new MailData
        {
            mailId = id, mailFrom = ServerUtils.GetString(letter, "efrom"), mailStartTime = TimeIn(letter, "start_time"), mailEndTime = TimeIn(letter, "end_time"),
            mailTitle = ServerUtils.GetString(words, "eTitle"), mailContent = ServerUtils.GetString(words, "eContent"),
            goodsList = letter["goods"] is List<object?> { Count: > 0 } goods ? ReadGoods(goods) : null,
            mailCategory = (MailCategory)(category >= FirstShiftedCategory ? category + 1 : category),
        };
        mail.InitReadState();
        mail.InitLinkState();
        if (!mail.IsControl) return mail;

        mail.UpdateReadState(true);
        if (mail.mailTitle.Contains("GameDeniedFromOuterSpace", StringComparison.Ordinal)) Game.Instance.GameInBlackBoard();
        return mail;
    }

    static string TimeIn(Dictionary<string, object?> letter, string key) =>
        ServerUtils.GetLong(letter, key) is not 0 and var seconds ? TimeC.Cn.FromUnixTime(seconds).ToString(MailData.TimeFormat, CultureInfo.InvariantCulture) : "";

    /// <summary>As letters and codes name them.</summary>
    internal static List<GoodsData> ReadGoods(List<object?> list)
    {
        var goods = new List<GoodsData>();
        foreach (var entry in list.OfType<Dictionary<string, object?>>())
        {
            var kind = (GoodsType)ServerUtils.GetInt(entry, "goods_type");
            string name = kind switch
            {
                GoodsType.Premium => Currencies.CurrencyIconPrefabs[CurrencyID.Premium],
                GoodsType.Energy => PrefabDB.kPrefabName_Currency_Energy,
                _ => ServerUtils.GetString(entry, "goods_id"),
            };
            int count = int.TryParse(ServerUtils.GetString(entry, "goods_num"), CultureInfo.InvariantCulture, out int number) ? Math.Abs(number) : 1;
            if (kind > GoodsType.None) goods.Add(new(kind, name, count));
        }
        return goods;
    }
}
