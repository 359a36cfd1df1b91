namespace Nimbrook;

public enum MailFromType { Normal, Rank, OuterSpaceControlMsg }
public enum MailCategory { Default, Home, CommonEvent, FestivalEvent, Special_ElfRetrieve, Local, HyperLink, DemonIsland }

/// <summary>A mail to the player. Times are written "2026-12-24 18:00".</summary>
public sealed class MailData
{
    public string? mailId;                              // of the backend; null for those that the game sends itself
    public string mailTitle = "", mailContent = "";
    public List<GoodsData>? goodsList;
    public string mailFrom = "", mailStartTime = "", mailEndTime = "";
    public bool hasRead;
    public MailCategory mailCategory;
    public bool hasLink;                                // its link was opened
}
