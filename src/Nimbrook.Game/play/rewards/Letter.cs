namespace Nimbrook;

/// <summary>What the game itself writes to a player who may be anywhere. Rewards can come with it: <see cref="Rewards.Give"/>.</summary>
/// <param name="Title">The name of a text, or a <see cref="Line"/>, as <paramref name="Text"/>: it is read in the language that the player speaks by then.</param>
/// <param name="Until">So long it can be read.</param>
public sealed record Letter(string Title, string Text, DateTime Until) : RewardPlace("by post")
{
    const int DaysOfLeftovers = 14;

    /// <summary>The template of the place that it comes from, if it shows one.</summary>
    public string Picture { get; init; } = "";

    /// <summary>A text that tells of something: of other texts, by their names, of numbers, or of whoever has a name.</summary>
    public static string Line(string text, params ReadOnlySpan<object> facts) => $"{text}\t\t{string.Join('\t', facts)}";

    /// <summary>What somebody has earned and not taken when its time ends.</summary>
    /// <param name="from">The name of what has ended.</param>
    public static void SendLeftovers(IReadOnlyList<GoodsData> goods, string from) => Send(goods, CnConst.Mail.RankProgress.Unknown, DaysOfLeftovers, title: from);

    /// <summary>Rewards that somebody cannot give at once. They are the player's when this returns, and belong to the transaction in which the caller is.</summary>
    /// <param name="title">What they come from, so that letters of one morning can be told apart.</param>
    public static void Send(IReadOnlyList<GoodsData> goods, string text, int days, string picture = "", string? title = null) =>
        Rewards.Give(goods, RewardFromType.Mail, new Letter(title ?? CnConst.Mail.CommonMailTitle, text, TimeC.Cn.Now.AddDays(days)) { Picture = picture });

    /// <summary>What comes of an ending waits until that is sure. Where there is no post, its goods are given at once.</summary>
    public void Carry(IReadOnlyList<GoodsData> goods)
    {
        if (Endings.Holds(this, goods)) return;
        if (Array.Find(Features.All, static feature => feature.Post != null) is { } mail) mail.Post!(this, goods);
        else Rewards.Give(goods, RewardFromType.Mail);
    }
}
