using Nimbrook.Engine;

namespace Nimbrook.Local;

/// <summary>The pages of a platform for small games. Nothing leaves the computer, and they say so.</summary>
static class PlatformPages
{
    static readonly Color blue = new(0.11f, 0.44f, 0.87f), gray = new(0.42f, 0.45f, 0.5f);

    /// <summary>The player finds the game among others, and opens it from there.</summary>
    public static void SideBar(Action opened) => Ask("Side bar", "Your games are always here. Nimbrook is one of them.", "Open Nimbrook", opened, "Back", static () => { });

    /// <param name="kinds">A line each.</param>
    public static void Notices(string kinds, Action<bool> answered) =>
        Ask("Nimbrook would like to tell you:", $"{kinds}\n\nAs long as you play offline, nothing will be sent.", "Allow", () => answered(true), "Not now", () => answered(false));

    public static void Share(string length, Action<bool> answered) =>
        Ask($"Your clip of {length}", "Here you would send it to your friends. Offline it stays with you.", "Share", () => answered(true), "Not now", () => answered(false));

    /// <summary>What would be sent while the player is away, for developers.</summary>
    public static void Waiting(string notices)
    {
        var page = new ServicePage(new(1500, 900));
        page.Text("Notices that would be sent", new(0, 380), new(1360, 70), 44);
        var text = page.Text(notices == "" ? "None." : notices, new(0, 320), new(1360, 620), 26);
        (text.Pivot, text.Align) = (Pivot.Top, Align.Left);
        page.Button("Close", new(0, -370), new(320, 92), gray, page.Close);
        page.Back = page.Close;
    }

    static void Ask(string title, string text, string yes, Action agreed, string no, Action refused)
    {
        var page = new ServicePage(new(1080, 620));
        page.Text(title, new(0, 225), new(960, 80), 48);
        page.Text(text, new(0, 35), new(900, 260), 32, gray);
        page.Button(no, new(-210, -210), new(380, 96), gray, Then(refused));
        page.Button(yes, new(210, -210), new(380, 96), blue, Then(agreed));
        page.Back = Then(refused);

        Action Then(Action answer) => () =>
        {
            page.Close();
            answer();
        };
    }
}
