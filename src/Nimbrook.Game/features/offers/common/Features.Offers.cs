namespace Nimbrook;

public static partial class Features
{
    static Feature Offers() => new()
    {
        Tools = [new("offers", Offer.ShowAll)],
    };
}
