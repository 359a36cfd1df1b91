using System.Numerics;
using Nimbrook.Engine;

namespace Nimbrook.Local;

/// <summary>Says what something takes, and asks whether to buy it. No money is charged.</summary>
static class ShopPage
{
    const double SecondsOfDoubleTap = 0.3;

    static readonly Color brown = new(0.36f, 0.2f, 0.14f), green = new(0.12f, 0.35f, 0.2f);
    static readonly Vector2 button = new(320, 100);

    /// <param name="price">In evenings, of which the player has so many.</param>
    /// <param name="daysLeft">On which it is still sold after today.</param>
    public static void Ask(Product product, int price, int has, int daysLeft, Action buy, Action cancel, Action fail)
    {
        double opened = Time.RealNow;
        bool isEnough = has >= price;
        var page = new ServicePage(new(1080, 560), frame: "panel_parchment");
        page.Back = Then(cancel);
        page.Text(App.IsForDevelopers ? product.Title : Label.Translated(!isEnough ? "Shop/Evenings/NotYet" : product.Called != "" ? product.Called : "Menu/ForYou"), new(0, 155), new(900, 90), 60, brown).Font = "";
        Say(price == 0 ? Label.Translated("Shop/Says/Gems") : $"{Label.Counted("Shop/Evenings/Takes", price)} {Label.Translated("Shop/Evenings/Has").Replace("{0}", $"{has}")}", 55, 38);
        if (price > 0) Say(isEnough ? Label.Translated("Shop/Evenings/More") : price - has > daysLeft ? Label.Translated("Shop/Evenings/Leaves") : Label.Counted("Shop/Evenings/Missing", price - has), -15, 32);
        if (!isEnough)
        {
            page.Button(Label.Translated("Script/Button_Okay"), new(0, -160), button, "button_wood", brown, Then(cancel));
            return;
        }

        page.Button(Label.Translated("Pass/Leave/Yes"), new(App.IsForDevelopers ? -340 : -200, -160), button, "button_wood", brown, Then(cancel));
        if (App.IsForDevelopers) page.Button("Let it fail", new(0, -160), button, "button_wood", brown, Then(fail));
        page.Button(
            Label.Translated("Challenge/Take"), new(App.IsForDevelopers ? 340 : 200, -160), button, "button_green", green,
            () => { if (Time.RealNow - opened > SecondsOfDoubleTap) Then(buy)(); });   // the second tap on a card is no answer

        void Say(string text, float y, float size) => page.Text(text, new(0, y), new(900, 60), size, brown);

        Action Then(Action answer) => () =>
        {
            page.Close();
            answer();
        };
    }
}
