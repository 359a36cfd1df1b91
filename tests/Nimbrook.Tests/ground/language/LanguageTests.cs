/*
 * Checks translated texts on three levels: the packed table against its written source, the choice
 * of a language with its fallback to English, and labels in a running game. LanguageManager is
 * static and holds the table and the chosen code, so the tests that load or change it run inside
 * Fresh.Start. Small tables in a temporary folder stand for whole languages where a test needs
 * gaps in a translation. Filling in values and choosing a plural form need no table and are tried
 * directly.
 */
using System.Text.RegularExpressions;
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class LanguageTests
{
    [Fact]
    public void The_packed_texts_are_the_written_ones() => Fresh.Start(static () =>
    {
        LanguageManager.Initialize();
        Assert.Equal(("en", "English"), (LanguageManager.CurrentLangaugeCode, LanguageManager.GetCurrentLanguageName()));
        // The first row holds the headers and is skipped. The source writes a line break as a
        // backslash and an n, which must become a real one before the two can be equal.
        foreach (string[] row in SourceContent.Table("texts/en.tsv")[1..]) Assert.Equal(row[1].Replace("\\n", "\n"), LanguageManager.GetText(row[0]));
        // An unknown key comes back as itself, neither null nor empty.
        Assert.Equal("No/Such/Text", LanguageManager.GetText("No/Such/Text"));
        // The number picks the form and is written with a thousands separator. A text without a
        // place for it ignores the value.
        Assert.Equal(("Merge once", "Merge 2,000 times", "Done"), (LanguageManager.GetText("Goals/Text/Merge").With(1), LanguageManager.GetText("Goals/Text/Merge").With(2000), LanguageManager.GetText("Menu/Done").With(1)));
    });

    [Fact]
    public void A_chosen_language_is_remembered_and_falls_back_to_English()
    {
        using var folder = new TemporaryFolder();
        File.WriteAllText(folder["en.tsv"], "key\tEnglish\na\tOne\\nline\nb\tTwo\nc\tone | {#}\n");
        // Two kinds of gap: b has an empty cell and c has no row at all. Both have to fall back to
        // English.
        File.WriteAllText(folder["ru.tsv"], "key\tRussian\na\tОдна\\nстрока\nb\t\n");
        Fresh.Start(folder.Path, static folder =>
        {
            LanguageManager.Initialize(folder);
            Assert.Equal(("One\nline", "English Русский"), (LanguageManager.GetText("a"), string.Join(' ', LanguageManager.OfferedLanguages)));

            // No offered language has one of these names. "Deutsch" is here because the folder
            // holds no German table, so the code must stay "en".
            foreach (string none in new[] { "...", "Nowhere", "Deutsch" }) LanguageManager.PlayerSelectedNewLanguage(none);
            Assert.Equal("en", LanguageManager.CurrentLangaugeCode);
            // A carriage return after the name must not spoil the match.
            LanguageManager.PlayerSelectedNewLanguage("Русский\r");
            Assert.Equal(("Одна\nстрока", "Two", "One\nline"), (LanguageManager.GetText("a"), LanguageManager.GetText("b"), LanguageManager.GetEnglish("a")));
            // Key c exists only in English. English puts 21 in its second form, which is just the
            // number, while Russian counts 21 like 1 and would wrongly give "one".
            Assert.Equal("21", LanguageManager.GetText("c").With(21));      // by the rule of the language that it is said in

            // Loading again without choosing anything must bring back Russian, so the choice has
            // to outlast the first Initialize.
            LanguageManager.Initialize(folder);
            Assert.Equal(("ru", "Русский"), (LanguageManager.CurrentLangaugeCode, LanguageManager.GetCurrentLanguageName()));
        });
    }

    /// <summary>
    /// A region that isn't offered is dropped (de-AT gives de), a bare language finds its regional
    /// table (pt gives pt-BR), and traditional script leads to zh-TW even for Hong Kong. With no
    /// match the result is null.
    /// </summary>
    [Theory]
    [InlineData("de-AT", "de")]
    [InlineData("pt", "pt-BR")]
    [InlineData("zh-CN", "zh-CN")]
    [InlineData("zh-Hant-HK", "zh-TW")]
    [InlineData("fi-FI", null)]
    public void The_first_language_is_that_of_the_computer(string computers, string? expected) => Assert.Equal(expected, LanguageManager.OfComputer(computers));

    /// <summary>
    /// Places are filled by index, in any order and more than once. An index without a value, a
    /// word in braces and a lone brace stay as written.
    /// </summary>
    [Theory]
    [InlineData("{0} of {1}", "3 of 4")]
    [InlineData("{1}: {0}, {0}", "4: 3, 3")]
    [InlineData("{2} {NAME} {", "{2} {NAME} {")]
    public void Values_come_to_their_places(string text, string expected) => Assert.Equal(expected, text.With(3, 4));

    /// <summary>
    /// Filled-in values must not be searched for places again. Replacing {0} and then {1} over the
    /// whole text would give "Burr likes Burr".
    /// </summary>
    [Fact]
    public void A_name_that_looks_like_a_place_stays_as_it_was_written() => Assert.Equal("{1} likes Burr", "{0} likes {1}".With("{1}", "Burr"));

    /// <summary>
    /// Each digit is the index of the form for the number in that position. Russian shows why the
    /// last digit alone isn't enough: 1, 21 and 1001 take form 0, but 11 and 111 take form 2.
    /// </summary>
    [Theory]
    [InlineData("en", "1011111111")]        // the form for 0, 1, 2, 5, 11, 12, 21, 22, 111 and 1001
    [InlineData("fr", "0011111111")]
    [InlineData("ru", "2012220120")]
    [InlineData("ja", "0000000000")]
    public void Each_language_counts_in_its_own_way(string language, string forms) =>
        Assert.Equal(forms, string.Concat(new[] { 0, 1, 2, 5, 11, 12, 21, 22, 111, 1001 }.Select(number => Plurals.Form(language, number))));

    [Fact]
    public void Texts_in_the_world_follow_the_language()
    {
        using var folder = new TemporaryFolder();
        File.WriteAllText(folder["en.tsv"], "key\tEnglish\nlevel\tLevel {#}\ngifts\tOne is yours. | {#} are yours.\n");
        File.WriteAllText(folder["de.tsv"], "key\tGerman\nlevel\tStufe {#}\n");
        Fresh.Start(folder.Path, static folder =>
        {
            using var host = GameHost.Headless(new(typeof(Game).Assembly, "CommonUIRoot"));
            LanguageManager.Initialize(folder);
            var (byKey, literal) = (Text(), Text());
            // The first text is only the part before and the part after, "3/5". When the language
            // changes, the text is built from the key again with 7 in its place: "3", "Stufe 7",
            // "/5".
            byKey.SetText_ByLocKey("level", "3", "/5", "7", isShowLockKey: false);
            literal.SetText_ByLocKey("level");
            // A literal text replaces the key set just before, so a later change of language must
            // leave "+12" alone. The second argument goes in front.
            literal.SetText("12", "+");
            var onlyInEnglish = new Node().Add<Localization_ObjectHiderShower>();
            (onlyInEnglish.m_showInEnglish, onlyInEnglish.m_showInNonEnglish, onlyInEnglish.m_pollForLanguageUpdate) = (true, false, true);
            onlyInEnglish.Node.IsOn = true;
            Assert.Equal(("3/5", "+12"), (byKey.GetText(), literal.GetText()));
            Assert.Equal("One is yours. 12 are yours.", $"{LanguageManager.GetText("gifts").With(1)} {LanguageManager.GetText("gifts").With(12)}");

            LanguageManager.PlayerSelectedNewLanguage("Deutsch");
            // The components poll for the language, so frames must run before they can show the
            // change.
            host.Seconds(0.5f);
            Assert.Equal(("3Stufe 7/5", "+12", false), (byKey.GetText(), literal.GetText(), onlyInEnglish.Node.IsOn));
        });

        static Localization_TextObjectToggler Text()
        {
            var text = new Node().Add<Label>().Node.Add<Localization_TextObjectToggler>();
            text.m_pollForLanguageUpdate = true;
            return text;
        }
    }

    /// <summary>Chosen in the settings, in the middle of a lesson and in a grown camp. Japanese needs no Latin letters, but brooklings keep their names.</summary>
    [Fact]
    public void Nothing_keeps_the_language_before() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.AtHome(folder.Path);
        // Waits for the guide's dialog, so that the first change happens while a lesson is on the
        // screen.
        Assert.True(game.Until(static () => UI_TutorManager.Instance.guideTomeTipDlg is { IsInFront: true }));
        Choose("日本語");
        Assert.Empty(InLatin());
        Choose("English");
        PlayedStart.SkipLessons(game);
        GrownCamp.Grow().Forget();
        game.Seconds(4);
        Choose("日本語");
        Assert.Empty(InLatin());

        // Takes the player's way through the settings panel, with a second after each step for the
        // screen to follow. It leaves the panel closed, so it can be called again.
        void Choose(string language)
        {
            UIManager.Instance.OpenUIPanel(Consts.UIPanel_Setting);
            game.Seconds(1);
            game.Tap("More/Language");
            game.Seconds(1);
            Everywhere.All<LanguageSelectorItem>().Find(item => item.Language == language)!.Event_Tapped();
            game.Tap("Container/Done");
            game.Seconds(1);
            // Checked while the panel is still open. That English does yield Latin labels proves
            // that the search finds them, without which the empty results would mean nothing.
            Assert.Equal((language, language == "English"), (LanguageManager.GetCurrentLanguageName(), InLatin().Any()));
            UIManager.Instance.GetLastShowingUI()!.ClickCloseBtnEvent();
            game.Seconds(2);
        }

        // Tags in square brackets are cut out first, since their letters are not shown as text.
        // Three Latin letters in a row are needed, so short units and signs pass, as does a label
        // that is exactly a brookling's first name.
        static IEnumerable<string> InLatin() => Everywhere.All<Label>().Select(static label => Regex.Replace(label.Text, @"\[[^\]]*\]", ""))
            .Where(static text => Regex.IsMatch(text, "[A-Za-z]{3}") && !Monster.Monsters.Exists(one => one.FirstName == text));
    });
}
