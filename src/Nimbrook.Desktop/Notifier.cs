using System.ComponentModel;
using System.Diagnostics;
using Nimbrook.Engine;

namespace Nimbrook.Desktop;

/// <summary>Messages of the desktop. On Linux whatever program it has for them shows them, if it has any.</summary>
static class Notifier
{
    const string Service = "org.freedesktop.Notifications";
    const int Milliseconds = 10_000;

    public static void Tell(string title, string text)
    {
        if (!OperatingSystem.IsLinux()) return;

        _ = TryStart("notify-send", "--app-name=Nimbrook", "--", title, text)
            || TryStart("gdbus", "call", "--session", "--dest", Service, "--object-path", "/org/freedesktop/Notifications", "--method", Service + ".Notify",
                "--", "Nimbrook", "uint32 0", "", title, text, "@as []", "@a{sv} {}", $"int32 {Milliseconds}");
    }

    static bool TryStart(string program, params string[] arguments)
    {
        try
        {
            using var started = Process.Start(new ProcessStartInfo(program, arguments) { RedirectStandardOutput = true, RedirectStandardError = true });
            return started != null;
        }
        catch (Win32Exception) { return false; }        // there is no such program
    }
}
