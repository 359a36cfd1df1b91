using System.Runtime.CompilerServices;

namespace Nimbrook.Engine;

/// <summary>Marks what is declared but not built yet; each place is listed once in the report when it is reached.</summary>
public static class NotBuilt
{
    public static void Yet(string what, [CallerFilePath] string file = "", [CallerLineNumber] int line = 0) => Report.AddNotBuilt(what, file, line);

    public static T Yet<T>(string what, T neutral, [CallerFilePath] string file = "", [CallerLineNumber] int line = 0)
    {
        Yet(what, file, line);
        return neutral;
    }
}
