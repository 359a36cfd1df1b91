namespace Nimbrook;

public static partial class LocalDB
{
    public static bool isELF_LimitlessWork;             // while unlimited work runs
}
