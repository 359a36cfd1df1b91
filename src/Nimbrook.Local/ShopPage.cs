using System.Numerics;
using Nimbrook.Engine;

namespace Nimbrook.Local;

/// <summary>Asks the player whether to buy. Nothing is charged, and the page says so.</summary>
static class ShopPage
{
    const double SecondsOfDoubleTap = 0.3;

    static readonly Color brown = new(0.36f, 0.2f, 0.14f), green = new(0.12f, 0.35f, 0.2f);
    static readonly Vector2 button = new(320, 100);

    public static void Ask(Product product, Action buy, Action cancel, Action fail)
    {
        double opened = Time.RealNow;
        var page = new ServicePage(new(1080, 560), frame: "panel_parchment");
        page.Text(App.IsForDevelopers ? product.Title : Label.Translated("Menu/ForYou"), new(0, 140), new(900, 90), 60, brown).Font = "";
        page.Text(Label.Translated("Shop/Says/Gems"), new(0, 10), new(860, 90), 34, brown);
        page.Button(Label.Translated("Pass/Leave/Yes"), new(App.IsForDevelopers ? -340 : -200, -160), button, "button_wood", brown, Then(cancel));
        if (App.IsForDevelopers) page.Button("Let it fail", new(0, -160), button, "button_wood", brown, Then(fail));
        page.Button(
            Label.Translated("Challenge/Take"), new(App.IsForDevelopers ? 340 : 200, -160), button, "button_green", green,
            () => { if (Time.RealNow - opened > SecondsOfDoubleTap) Then(buy)(); });   // the second tap on a card is no answer
        page.Back = Then(cancel);

        Action Then(Action answer) => () =>
        {
            page.Close();
            answer();
        };
    }
}
