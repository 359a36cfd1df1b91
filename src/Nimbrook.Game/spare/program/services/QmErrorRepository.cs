namespace Nimbrook;

public static partial class QmErrorRepository
{
    public static bool IsStarted() => flagStarted;
}
