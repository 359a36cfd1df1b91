namespace Nimbrook;

/// <summary>What the program is called, and where it runs.</summary>
public static partial class AppSettings
{
    public static string version => App.Version;
}
