namespace Nimbrook;

/// <summary>Tickets that skip a clip and still bring its reward.</summary>
public sealed class ADTicketManager : SingletonClass<ADTicketManager>
{
    public const string TicketObjectPrefabName = "Element_ADTicket";
    const string ADTicketAmountKey = "ADTicketAmountKey";

    public int TicketAmount => LocalSaveManager.GetInt(ADTicketAmountKey, 0);

    /// <param name="num">Below zero to spend some. There are never less than none.</param>
    public void AddADTicketAmount(int num, string source)
    {
        LocalSaveManager.SetInt(ADTicketAmountKey, Math.Max(0, TicketAmount + num));
        QmAnalyticsHelper.TrackAddADTicket(num, TicketAmount, source);
    }
}
