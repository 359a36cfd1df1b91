namespace Nimbrook;

public static partial class Features
{
    static Feature Rankings() => new();
}
