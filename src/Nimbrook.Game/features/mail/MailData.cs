using System.Text.Json.Serialization;

namespace Nimbrook;

public enum MailFromType { Normal, Rank, OuterSpaceControlMsg }
public enum MailCategory { Default, Home, CommonEvent, FestivalEvent, Special_ElfRetrieve, Local, HyperLink, DemonIsland }

/// <summary>A mail to the player. Times are written "2026-12-24 18:00".</summary>
public sealed class MailData
{
    public const string TimeFormat = "yyyy-MM-dd HH:mm";

    public string? mailId;                              // of the backend; null for those that the game sends itself
    public string mailTitle = "", mailContent = "";
    public List<GoodsData>? goodsList;
    public string mailFrom = "", mailStartTime = "", mailEndTime = "";      // for one with a link mailFrom is the address
    public bool hasRead;
    public MailCategory mailCategory;
    public bool hasLink;                                // its link was opened
    public string place = "";                           // the template of the place from which it comes

    [JsonIgnore] public bool HasRewardReceive => goodsList is { Count: > 0 };

    /// <summary>What the game itself sent and nobody took stays, however long the player is away.</summary>
    [JsonIgnore] public bool KeepsThings => mailId == null && HasRewardReceive && !hasRead;

    /// <summary>Its gift is taken. It goes when the next post comes.</summary>
    [JsonIgnore] public bool IsHad => mailId != null && HasRewardReceive && hasRead;

    /// <summary>How long it stays. Null: until the player throws it away.</summary>
    [JsonIgnore] public TimeSpan? Left => TimeC.Helper.ParseTime(mailEndTime, TimeFormat) is var end && end != TimeC.Cn.Epoch && !KeepsThings && !IsHad ? end - TimeC.Cn.Now : null;

    [JsonIgnore] public string Title => InWords(mailTitle);
    [JsonIgnore] public string Words => InWords(mailContent);

    /// <summary>Letters name their text, so that it is read in the player's language. Behind it may stand, each after a tab, a code and what the text tells of: other texts or numbers.</summary>
    static string InWords(string text)
    {
        if (text.Split('\t') is not [var key, var code, .. var facts]) return LanguageManager.GetText(text);

        string words = LanguageManager.GetText(key).With([.. facts.Select(InWordsOrNumber)]);
        return code == "" ? words : $"{words}\n\n{LanguageManager.GetText("Mail/OnTheBow").With(code)}";
    }

    static object InWordsOrNumber(string fact) => int.TryParse(fact, out int number) ? number : fact.Contains('/') ? LanguageManager.GetText(fact) : fact;

    /// <summary>Something for the game, not for the player.</summary>
    [JsonIgnore] public bool IsControl => mailFrom == nameof(MailFromType.OuterSpaceControlMsg);

    /// <summary>Energy beyond what one can hold is lost.</summary>
    [JsonIgnore] public int Energy => goodsList?.Where(static goods => goods.goodsType == GoodsType.Energy).Sum(static goods => goods.goodsCount) ?? 0;
    [JsonIgnore] public bool HasTooMuchEnergy => Energy > 0 && Energy + Currencies.Energy > Rewards.MostEnergy;

    /// <summary>For the time being not to be had: its land has drifted on, or its link was not looked at.</summary>
    [JsonIgnore] public bool IsClosed => mailCategory switch
    {
        MailCategory.CommonEvent => !EventArea.Event.IsRunning,
        MailCategory.FestivalEvent => !EventArea.Festival.IsRunning,
        MailCategory.HyperLink => !hasLink,
        _ => false,
    };

    /// <summary>What waits on a driftland or on the island.</summary>
    [JsonIgnore] public List<GoodsData> ForElsewhere => goodsList?.FindAll(mailCategory is MailCategory.CommonEvent or MailCategory.FestivalEvent or MailCategory.DemonIsland ? static _ => true
        : static goods => !Game.InDemonIsland && MatchObjectDefinition.GetDefinition(goods.goodsName) is { IsForShore: true }) ?? [];

    /// <summary>Each driftland has things of its own in the place of those that all have.</summary>
    public string ObjectFor(GoodsData goods) => mailCategory switch
    {
        MailCategory.CommonEvent when EventArea.Event.IsRunning => EventArea.Event.ObjectOf(goods.goodsName),
        MailCategory.FestivalEvent when EventArea.Festival.IsRunning => EventArea.Festival.ObjectOf(goods.goodsName),
        _ => goods.IconName,
    };

    public void InitReadState() => hasRead = LocalSaveManager.GetInt(MailC.MAIL_ID + mailId, 0) > 0;
    public void InitLinkState() => hasLink = LocalSaveManager.GetInt(MailC.MAIL_ID + "Link" + mailId, 0) > 0;

    public void UpdateReadState(bool read)
    {
        hasRead = read;
        if (mailId == null) LocalDB.UpdateLocalMailData();
        else LocalSaveManager.SetInt(MailC.MAIL_ID + mailId, read ? 1 : 0);
    }

    public void UpdateLinkState()
    {
        hasLink = true;
        if (mailId == null) LocalDB.UpdateLocalMailData();
        else LocalSaveManager.SetInt(MailC.MAIL_ID + "Link" + mailId, 1);
    }
}
