using System.Net.NetworkInformation;

namespace Nimbrook;

public static partial class UExt
{
    const string FirstNetwork = "en0";

    /// <summary>The address of a network card, or "" without any.</summary>
    public static string GetMacAddress()
    {
        var cards = NetworkInterface.GetAllNetworkInterfaces().Select(static card => (card.Description, Address: card.GetPhysicalAddress().ToString())).ToList();
        return cards.Find(static card => card.Description == FirstNetwork).Address ?? cards.Find(static card => card.Address != "").Address ?? "";
    }
}
