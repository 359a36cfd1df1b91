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
        foreach (string[] row in SourceContent.Table("texts/en.tsv")[1..]) Assert.Equal(row[1].Replace("\\n", "\n"), LanguageManager.GetText(row[0]));
        Assert.Equal("No/Such/Text", LanguageManager.GetText("No/Such/Text"));
        Assert.Equal(("Merge once", "Merge {#} times", "Done"), (LanguageManager.GetText("Goals/Text/Merge", 1), LanguageManager.GetText("Goals/Text/Merge", 2), LanguageManager.GetText("Menu/Done", 1)));
    });

    [Fact]
    public void A_chosen_language_is_remembered_and_falls_back_to_English() => Fresh.Start(static () =>
    {
        const string Texts = "key\tEnglish\ten\tDeutsch\tde\na\tOne\\nline\tEine\\nZeile\nb\tTwo\t\n";
        LanguageManager.Initialize(LanguageSource.Read(Texts));
        Assert.Equal(Texts, LanguageSource.Read(Texts).Write());
        Assert.Equal("One\nline", LanguageManager.GetText("a"));

        LanguageManager.PlayerSelectedNewLanguage("...");
        LanguageManager.PlayerSelectedNewLanguage("Nowhere");
        Assert.True(LanguageManager.CurrentLanguageIsEnglish);
        LanguageManager.PlayerSelectedNewLanguage("Deutsch\r");
        Assert.Equal(("Eine\nZeile", "Two", "One\nline"), (LanguageManager.GetText("a"), LanguageManager.GetText("b"), LanguageManager.GetEnglish("a")));

        LanguageManager.Initialize(LanguageSource.Read(Texts));
        Assert.Equal("de", LanguageManager.CurrentLangaugeCode);
        LanguageManager.Initialize(LanguageSource.Read("key\tEnglish\ten\tChinese (Simplified)\tzh-CN\n"));
        Assert.Equal("中文", LanguageManager.GetCurrentLanguageName());
    });

    [Fact]
    public void Texts_in_the_world_follow_the_language() => Fresh.Start(static () =>
    {
        using var host = GameHost.Headless(new(typeof(Game).Assembly, "CommonUIRoot"));
        LanguageManager.Initialize(LanguageSource.Read("key\tEnglish\ten\tDeutsch\tde\nlevel\tLevel {#}\tStufe {#}\n"));
        var (byKey, literal) = (Text(), Text());
        byKey.SetText_ByLocKey("level", "3", "/5", "7", isShowLockKey: false);
        literal.SetText_ByLocKey("level");
        literal.SetText("12", "+");
        var onlyInEnglish = new Node().Add<Localization_ObjectHiderShower>();
        (onlyInEnglish.m_showInEnglish, onlyInEnglish.m_showInNonEnglish, onlyInEnglish.m_pollForLanguageUpdate) = (true, false, true);
        onlyInEnglish.Node.IsOn = true;
        Assert.Equal(("3/5", "+12"), (byKey.GetText(), literal.GetText()));

        LanguageManager.PlayerSelectedNewLanguage("Deutsch");
        host.Seconds(0.5f);
        Assert.Equal(("3Stufe 7/5", "+12", false), (byKey.GetText(), literal.GetText(), onlyInEnglish.Node.IsOn));

        static Localization_TextObjectToggler Text()
        {
            var text = new Node().Add<Label>().Node.Add<Localization_TextObjectToggler>();
            text.m_pollForLanguageUpdate = true;
            return text;
        }
    });
}
