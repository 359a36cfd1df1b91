using System.Numerics;
using Nimbrook.Engine;

namespace Nimbrook.Local;

/// <summary>Asks the player whether to buy. Nothing is charged, and the page says so.</summary>
static class ShopPage
{
    const double SecondsOfDoubleTap = 0.3;

    static readonly Color blue = new(0.11f, 0.44f, 0.87f), gray = new(0.42f, 0.45f, 0.5f);
    static readonly Vector2 button = new(300, 96);

    public static void Ask(Product product, Action buy, Action cancel, Action fail)
    {
        double opened = Time.RealNow;
        var page = new ServicePage(new(1080, 620));
        page.Text("Nimbrook Store", new(0, 245), new(960, 50), 32, gray);
        page.Text(product.Title, new(0, 150), new(960, 90), 60);
        page.Text(product.PriceText, new(0, 45), new(960, 110), 84, blue);
        page.Text("No money is taken. The game is played offline, and everything in it is a gift.", new(0, -70), new(900, 90), 32, gray);
        page.Button("Cancel", new(-340, -210), button, gray, Then(cancel));
        page.Button("Let it fail", new(0, -210), button, gray, Then(fail));
        page.Button("Buy", new(340, -210), button, blue, () => { if (Time.RealNow - opened > SecondsOfDoubleTap) Then(buy)(); });   // the second tap on a card is no answer
        page.Back = Then(cancel);

        Action Then(Action answer) => () =>
        {
            page.Close();
            answer();
        };
    }
}
