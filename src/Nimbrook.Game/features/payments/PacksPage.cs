/*
 * Builds a grid of buttons from a list of labels and actions: one for each pack in the catalogue,
 * then the extra services. Open lays the page out to fit their number, and each button closes the
 * page before it runs its action.
 */
namespace Nimbrook;

/// <summary>For developers: everything in the catalogue, to be bought the real way, and the other pages of the services. The key left of the 1 opens it.</summary>
static class PacksPage
{
    const int Columns = 3, OwnChoice = 1020;

    /// <summary>
    /// A step is larger than a button, which leaves gaps of 30 across and 20 down.
    /// </summary>
    static readonly Vector2 button = new(480, 84), step = new(510, 104);
    static readonly Color gray = new(0.3f, 0.34f, 0.4f);

    public static void Open()
    {
        // Opening it again while a service page is up does nothing, so pages do not pile up.
        if (ServicePage.IsOpen) return;

        var choices = PremiumCurrencyPackDefinition.Definitions.ConvertAll(static pack => ($"{pack.SaveID}  {UIGlobal.GetOrrinIdPrice(pack)}", (Action)(() => Billing.Instance.TryMakePurchase(pack))));
        choices.Add(($"own choice  {UIGlobal.GetOrrinIdPrice(OwnChoice)}", static () => Billing.Instance.PayWithPayload(new(OwnChoice, [new("gems", 40), new("Fruit_Grapes", 1)]))));
        choices.Add(("a clip", static () => QuenbySdk.ShowRewardAd("Default", 1)));
        choices.Add(("the help desk", static () => AIHelpC.ShowAIHelp("developer")));

        // The label is chosen when the page opens; as a tap closes the page, it is chosen anew the
        // next time.
        choices.Add((EventsList.IsOpen ? "hide counted events" : "show counted events", EventsList.Toggle));

        // Rounds up, so a last row that is not full gets its space: 10 choices give 12 / 3 = 4
        // rows, and a height of 160 + 4 * 104 = 576.
        int rows = (choices.Count + Columns - 1) / Columns;
        float height = 160 + rows * step.Y, top = height / 2;
        var page = new ServicePage(new(Columns * step.X + 60, height));
        page.Text("Developer: packs and services", new(0, top - 70), new(1400, 60), 44);
        for (int i = 0; i < choices.Count; i++)
        {
            // Declared inside the loop, so each button keeps its own action.
            var (label, buy) = choices[i];
            // The remainder less 1 gives -1, 0 or 1, which centres three columns on x = 0. Choice
            // 4 lands in the middle of the second row, at y = top - 284.
            page.Button(label, new((i % Columns - 1) * step.X, top - 180 - i / Columns * step.Y), button, gray, () =>
            {
                page.Close();
                buy();
            });
        }
        page.Back = page.Close;
    }
}
