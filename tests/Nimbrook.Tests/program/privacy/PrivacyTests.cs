/*
 * Checks the dialogs about data: which addresses they accept, whether the translations agree, and
 * which dialog follows each answer. The address test calls ShowMyDataDialog directly. The language
 * test takes the phrases of the starting language as the measure and compares the others with
 * them. The last test plays a started game, taps through a list of steps and asks
 * GDPRDialogController after each one what is shown.
 */
using System.Text.RegularExpressions;
using Nimbrook.Engine;
using Xunit;
using static Nimbrook.Tests.PlayedStart;

namespace Nimbrook.Tests;

/// <summary>The dialogs about data: what they ask, and in which language.</summary>
public class PrivacyTests
{
    /// <summary>
    /// The last part may have three or four letters, as the good cases show, but not one or six. A
    /// plus sign is refused. The case with the line break matters because in a .NET pattern a
    /// dollar sign also matches before a final line break.
    /// </summary>
    [Theory]
    [InlineData("a@b.net", true)]
    [InlineData("a.b-c@d-e.f.info", true)]
    [InlineData("", false)]
    [InlineData("a@b", false)]
    [InlineData("a@b.c", false)]
    [InlineData("a@b.museum", false)]
    [InlineData("a+b@c.net", false)]
    [InlineData("a@b.net\n", false)]
    public void An_address_is_checked(string text, bool isGood) => Assert.Equal(isGood, ShowMyDataDialog.IsEmail(text));

    [Fact]
    public void Every_language_says_the_same_and_has_all_its_signs() => Fresh.Start(static () =>
    {
        // This has to be read before the loop switches the language, or the measure would be a
        // translation.
        var english = Translator.Instance.Keys.ToDictionary(static key => key, static key => Fixed(Translator.Instance.GetPhrase(key)));
        foreach (var language in Enum.GetValues<SupportedLanguage>())
        {
            Translator.SwitchTranslation(language);
            var font = Fonts.Named(Translator.Instance.CustomFont)!;
            foreach (var (key, parts) in english)
            {
                string phrase = Translator.Instance.GetPhrase(key);
                Assert.Equal(parts, Fixed(phrase));
                // A line break is not drawn, so it needs no sign. The font asked is the one that
                // Fonts.For picks for the sign, not simply the language's own.
                Assert.DoesNotContain(phrase, sign => sign != '\n' && !Fonts.For(font, sign).Has(sign));
            }
        }
        // Adding or removing a phrase means changing this number.
        Assert.Equal(50, english.Count);
        Assert.Equal("{unknown}", Translator.Instance.GetPhrase("unknown"));

        // Placeholders and bracketed marks are made distinct and sorted, so a translation may
        // reorder or repeat them: "{1} [b]x[/b] {0} {1}" gives "[/b] [b] {0} {1}". Only
        // placeholders with one digit are found.
        static string Fixed(string phrase) => string.Join(' ', Regex.Matches(phrase, @"\{\d\}|\[.*?\]").Select(static part => part.Value).Distinct().Order(StringComparer.Ordinal));
    });

    [Fact]
    public void Each_answer_leads_to_the_next_dialog()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder["player"], static folder =>
        {
            using var game = Begin(folder);
            Enter(game);
            Assert.True(game.Until(IsHome, atMostSeconds: 30));
            SkipLessons(game);
            PrivacyTools.Show(DialogType.Notice);
            var dialogs = Node.First<GDPRDialogController>()!;
            foreach (var (tap, next) in new[]
                     {
                         ("NoticeDialog/Accept", DialogType.Consent),
                         ("AllowDeny/Accept", DialogType.PrivacySettings),
                         ("Buttons/Consent", DialogType.Consent),
                         ("Footer/Switch", DialogType.Consent),
                         ("Footer/Ok", DialogType.None),
                         ("", DialogType.ShowMyData),
                         ("EnterCode", DialogType.ShowMyData),
                         ("ShowMyDataDialog/Submit", DialogType.ShowMyData),
                         ("a@b.net", DialogType.ShowMyData),
                         ("ShowMyDataDialog/Submit", DialogType.Confirmation),
                         ("NewCode", DialogType.Confirmation), ("1234", DialogType.Confirmation), ("ConfirmationDialog/Submit", DialogType.Success), ("SuccessDialog/Ok", DialogType.None),
                         ("", DialogType.DeleteMyData), ("DeleteMyDataDialog/Yes", DialogType.DeleteMyDataConfirmation), ("DeleteMyDataConfirmationDialog/Cancel", DialogType.None),
                     })
            {
                // The form of the step decides: an empty one opens the dialog directly, one with a
                // capital first is tapped, and anything else, such as 1234, is typed into the open
                // WritingDialog. Typed text must therefore not begin with a capital.
                if (tap == "") dialogs.ShowDialog(next);
                else if (char.IsUpper(tap[0])) game.Tap(tap);
                else Node.First<WritingDialog>()!.field.Text = tap;
                game.Seconds(0.2f);
                // The step stands on both sides only so that a failure names it.
                Assert.Equal((tap, next), (tap, dialogs.CurrentDialogType));
            }
            dialogs.PutCurrentIntoQueue();                      // nothing is shown, so nothing waits
            Assert.Equal(DialogType.None, dialogs.Dequeue());
            Assert.Empty(game.Errors);
        });
    }
}
