namespace Nimbrook;

public static partial class Features
{
    static Feature Discovery() => new()
    {
        PlaceReady = Menu_ItemsDiscovered.LookAround,
    };
}
