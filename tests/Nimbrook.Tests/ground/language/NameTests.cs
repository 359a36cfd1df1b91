/*
 * Checks the filters for names and for free text. IsProfane and IsProfaneCN only accept or refuse
 * a name, while ContentCheck masks the blocked words held by WordsLibrary, which must be filled
 * before the search.
 */
using MyGame;
using Xunit;

namespace Nimbrook.Tests;

public class NameTests
{
    [Theory]
    [InlineData("Wick", false)]
    [InlineData("P0T", true)]
    [InlineData("Drummer", true)]
    [InlineData("Cass1e", false)]
    [InlineData("Cassie Pot", true)]
    [InlineData("VD", false)]
    public void Bad_words_are_found_inside_a_name(string name, bool isRefused) => Assert.Equal(isRefused, ProfanityCheck.IsProfane(name));

    /// <summary>
    /// Digits and a space between letters are allowed, but a sign or a name of nothing but spaces
    /// is refused.
    /// </summary>
    [Theory]
    [InlineData("小龙2", false)]
    [InlineData("小 龙", false)]
    [InlineData("Flöckchen", false)]
    [InlineData("Пушок", false)]
    [InlineData("もも", false)]
    [InlineData("小龍!", true)]
    [InlineData("  ", true)]
    public void Names_have_letters_of_any_language_and_no_signs(string name, bool isRefused) => Assert.Equal(isRefused, ProfanityCheck.IsProfaneCN(name));

    [Fact]
    public void Signs_between_the_letters_hide_no_blocked_word() => Fresh.Start(static () =>
    {
        WordsLibrary.Instance.Use("ab", "abc", "abcde", "天使", "*");
        // The longest word wins, so "abcx" loses three letters and not two. A space inside a word
        // is skipped and kept, but another letter breaks the word, as in "a天b".
        foreach (var (text, masked) in new[] { ("xaby", "x**y"), ("a b", "* *"), ("a天b", "a天b"), ("天 使", "* *"), ("abcx", "***x"), ("hello", "hello") })
        {
            Assert.Equal(masked, ContentCheck.Instance.FindSensitiveWords(text));
            Assert.Equal(text != masked, ContentCheck.Instance.FindSensitiveWords2(text));
        }
    });
}
