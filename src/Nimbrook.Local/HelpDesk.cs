using System.Globalization;
using Nimbrook.Engine;

namespace Nimbrook.Local;

/// <summary>Takes one question at a time. The answer comes a little later, so that the player can go on playing; until he has read it, it is counted.</summary>
sealed class HelpDesk(ISettingsStore store, Action<string, string> say)
{
    const string Question = "help question", Asked = "help asked", Read = "help read";
    const int SecondsToAnswer = 20, LongestQuestion = 90;

    static readonly Color brown = new(0.36f, 0.2f, 0.14f), green = new(0.12f, 0.35f, 0.2f);

    bool HasQuestion => store.GetText(Question, "") != "";
    bool IsAnswered => HasQuestion && Now >= long.Parse(store.GetText(Asked, "0"), CultureInfo.InvariantCulture) + SecondsToAnswer;

    static long Now => new DateTimeOffset(Time.Utc, TimeSpan.Zero).ToUnixTimeSeconds();

    public void TellUnread() => say("unreadMessageCount", IsAnswered && store.GetInt(Read, 0) == 0 ? "1" : "0");

    /// <param name="about">The player, for whoever helps him.</param>
    public void Show(string about)
    {
        var page = new ServicePage(new(1180, 940), frame: "panel_parchment");
        page.Text(Label.Translated("Menu/Help"), new(0, 370), new(1000, 90), 60, brown).Font = "";
        page.Picture("portrait_wick_points", new(-410, 120), new(260, 400));
        var question = page.Text("", new(140, 270), new(760, 90), 32, brown);
        var answer = page.Text("", new(140, 210), new(760, 300), 36, brown);
        answer.Pivot = Pivot.Top;
        var field = page.Field(Label.Translated("Dialogs/Report_Detail_Placeholder"), new(-110, -160), new(800, 96));
        field.MaxLength = LongestQuestion;
        page.Button(Label.Translated("Help/Ask"), new(410, -160), new(220, 100), "button_green", green, Ask);
        page.Button(Label.Translated("Help/Details"), new(-220, -370), new(420, 100), "button_wood", brown, () =>
        {
            page.Close();
            HelpPage.Show(about);
        });
        page.Button(Label.Translated("Menu/Done"), new(220, -370), new(420, 100), "button_wood", brown, page.Close);
        (field.Entered, page.Back) = (_ => Ask(), page.Close);
        bool? wasAnswered = null;
        page.Frame += _ => Look();
        Look();

        void Ask()
        {
            if (string.IsNullOrWhiteSpace(field.Text)) return;

            Take(field.Text.Trim());
            (field.Text, wasAnswered) = ("", null);
        }

        void Look()
        {
            if (wasAnswered == IsAnswered) return;

            wasAnswered = IsAnswered;
            question.Text = store.GetText(Question, "");
            answer.Text = !HasQuestion ? "" : IsAnswered ? HelpAnswers.To(question.Text) ?? Label.Translated("Help/Unknown") : Label.Translated("Help/Soon");
            if (!IsAnswered) return;

            store.Set(Read, 1);
            TellUnread();
        }
    }

    void Take(string question)
    {
        store.Transaction(() =>
        {
            store.Set(Question, question);
            store.Set(Asked, Now.ToString(CultureInfo.InvariantCulture));
            store.Set(Read, 0);
        });
        TellLater().Forget();
    }

    async Task TellLater()
    {
        await Wait.RealSeconds(SecondsToAnswer + 1);
        TellUnread();
    }
}
