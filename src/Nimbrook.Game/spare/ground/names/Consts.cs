namespace Nimbrook;

public static partial class Consts
{
    public const string PlayerGroupNumber = "";             // where players chat
}
