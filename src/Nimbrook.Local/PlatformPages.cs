using Nimbrook.Engine;

namespace Nimbrook.Local;

/// <summary>The pages of a platform for small games. Nothing leaves the computer, and they say so.</summary>
static class PlatformPages
{
    static readonly Color blue = new(0.11f, 0.44f, 0.87f), gray = new(0.42f, 0.45f, 0.5f);

    /// <summary>The player finds the game among others, and opens it from there.</summary>
    public static void SideBar(Action opened) => Ask("Nimbrook", "SideBar/Games", "Board/Go", opened, "Forest/BackToIt", static () => { });

    /// <param name="kinds">A line each.</param>
    public static void Notices(string kinds, Action<bool> answered) =>
        Ask("Notices/Title", $"{kinds}\n\n{Label.Translated("Notices/Offline")}", "Script/Button_Okay", () => answered(true), "Pass/Leave/Yes", () => answered(false));

    public static void Share(string length, Action<bool> answered) =>
        Ask($"Nimbrook · {length}", "Clip/Offline", "Clip/Share", () => answered(true), "Pass/Leave/Yes", () => answered(false));

    /// <summary>Before developers get what others save for. They can also try what the game makes of a payment that fails.</summary>
    public static void Shop(Product product, Action buy, Action cancel, Action fail)
    {
        var page = Ask(product.Title, "Shop/Says/Gems", "Challenge/Take", buy, "Pass/Leave/Yes", cancel);
        page.Button("Let it fail", new(0, -100), new(380, 96), gray, () =>
        {
            page.Close();
            fail();
        });
    }

    /// <summary>What the services have kept of the player, a line each, for developers.</summary>
    public static void Kept(string title, string lines)
    {
        var page = new ServicePage(new(1500, 900));
        page.Text(title, new(0, 380), new(1360, 70), 44);
        var text = page.Text(lines == "" ? "None." : lines, new(0, 320), new(1360, 620), 26);
        (text.Pivot, text.Align) = (Pivot.Top, Align.Left);
        page.Button("Close", new(0, -370), new(320, 92), gray, page.Close);
        page.Back = page.Close;
    }

    static ServicePage Ask(string title, string text, string yes, Action agreed, string no, Action refused)
    {
        var page = new ServicePage(new(1080, 620));
        page.Text(Label.Translated(title), new(0, 225), new(960, 80), 48);
        page.Text(Label.Translated(text), new(0, 35), new(900, 260), 32, gray);
        page.Button(Label.Translated(no), new(-210, -210), new(380, 96), gray, Then(refused));
        page.Button(Label.Translated(yes), new(210, -210), new(380, 96), blue, Then(agreed));
        page.Back = Then(refused);
        return page;

        Action Then(Action answer) => () =>
        {
            page.Close();
            answer();
        };
    }
}
