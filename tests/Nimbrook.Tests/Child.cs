using System.Diagnostics;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Nimbrook.Tests;

/// <summary>This test program started again to do one thing, so that it can be killed while it does.</summary>
public static class Child
{
    const string wanted = "NIMBROOK_CHILD";

    /// <summary>The work is a static method that takes a text. What it prints can be read from the process.</summary>
    public static Process Start(Action<string> work, string argument)
    {
        var start = new ProcessStartInfo(Path.Combine(AppContext.BaseDirectory, "Nimbrook.Tests"), [argument]) { RedirectStandardOutput = true };
        start.Environment[wanted] = $"{work.Method.DeclaringType!.FullName}:{work.Method.Name}";
        // Most of its code runs only a few times, so what makes a start quicker counts: code that isn't guarded against writing, nor compiled a second time, and no collection in its midst.
        start.Environment["DOTNET_EnableWriteXorExecute"] = "0";
        start.Environment["DOTNET_TC_CallCounting"] = "0";
        start.Environment["DOTNET_GCgen0size"] = "0x8000000";
        return Process.Start(start)!;
    }

    [ModuleInitializer]
    internal static void WorkIfAsked()
    {
        if (Environment.GetEnvironmentVariable(wanted) is not { } work) return;

        Environment.SetEnvironmentVariable(wanted, null);   // what it starts in turn has work of its own
        string[] names = work.Split(':');
        typeof(Child).Assembly.GetType(names[0])!.GetMethod(names[1], BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic)!.CreateDelegate<Action<string>>()(Environment.GetCommandLineArgs()[^1]);
        Environment.Exit(0);
    }
}
