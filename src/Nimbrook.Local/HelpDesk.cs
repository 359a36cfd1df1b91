using System.Globalization;
using Nimbrook.Engine;

namespace Nimbrook.Local;

/// <summary>Takes one question at a time. The answer comes a little later, so that the player can go on playing; until he has read it, it is counted.</summary>
sealed class HelpDesk(ISettingsStore store, Action<string, string> say)
{
    const string Question = "help question", Asked = "help asked", Read = "help read";
    const int SecondsToAnswer = 20, LongestQuestion = 90;

    static readonly Color blue = new(0.11f, 0.44f, 0.87f), gray = new(0.42f, 0.45f, 0.5f);

    bool HasQuestion => store.GetText(Question, "") != "";
    bool IsAnswered => HasQuestion && Now >= long.Parse(store.GetText(Asked, "0"), CultureInfo.InvariantCulture) + SecondsToAnswer;

    static long Now => new DateTimeOffset(Time.Utc, TimeSpan.Zero).ToUnixTimeSeconds();

    public void TellUnread() => say("unreadMessageCount", IsAnswered && store.GetInt(Read, 0) == 0 ? "1" : "0");

    /// <param name="about">The player, for whoever helps him.</param>
    public void Show(string about)
    {
        var page = new ServicePage(new(1180, 940));
        page.Text(Label.Translated("Menu/Help"), new(0, 400), new(1040, 80), 56);
        var question = page.Text("", new(0, 310), new(1000, 90), 32, gray);
        var answer = page.Text("", new(0, 250), new(1000, 300), 36);
        answer.Pivot = Pivot.Top;
        var field = page.Field(Label.Translated("Dialogs/Report_Detail_Placeholder"), new(-110, -160), new(800, 96));
        field.MaxLength = LongestQuestion;
        page.Button(Label.Translated("Help/Ask"), new(410, -160), new(200, 96), blue, Ask);
        page.Button(Label.Translated("Help/Details"), new(-220, -370), new(420, 92), gray, () =>
        {
            page.Close();
            HelpPage.Show(about);
        });
        page.Button(Label.Translated("Menu/Done"), new(220, -370), new(420, 92), gray, page.Close);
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
