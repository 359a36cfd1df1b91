using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class LabelTextTests
{
    [Theory]
    [InlineData("a [FF0000]red[-] rose", "a red rose", "red")]
    [InlineData("[00FF0080]a [FF0000]red[-] rose[-]", "a red rose", "red")]     // the outer colour comes back
    [InlineData("[5] of [wood]", "[5] of [wood]", "")]                          // what is no tag is text
    [InlineData("[b]a[/b] [unclosed", "a [unclosed", "")]
    public void Tags_colour_and_vanish(string written, string shown, string red)
    {
        var read = Markup.Read(written);
        Assert.Equal(shown, read.Text);
        Assert.Equal(red, string.Concat(shown.Where((_, i) => read.At(i).Tint == new Color(1, 0, 0))));
    }

    [Theory]
    [InlineData("one two three", 4.6f, "one two|three")]
    [InlineData("one two three", 100, "one two three")]
    [InlineData("one\n\ntwo", 100, "one||two")]
    [InlineData("one   ", 2, "one")]                            // blanks at the end need no room
    [InlineData("merge-help", 4, "merge-|help")]
    [InlineData("one two-to", 4.6f, "one|two-to")]              // no two letters alone
    [InlineData("of 2026-12-28", 6, "of|2026-12-28")]
    [InlineData("Donaudampfer", 4, "Donaud|ampfer")]    // too long for any line
    [InlineData("", 4, "")]
    [InlineData("三个相同的，放在「一起」！", 5, "三个相同|的，放在|「一起」！")]
    [InlineData("キャンプへ帰ろう", 3, "キャン|プへ帰|ろう")]
    [InlineData("さんごドラゴン", 6, "さんご|ドラゴン")]
    [InlineData("같은 것 셋을", 3.5f, "같은 것|셋을")]
    public void Lines_end_between_words(string text, float width, string expected)
    {
        var shaped = new ShapedText(Markup.Plain(text), Fonts.Named("")!);
        var lines = new TextLines();
        lines.Cut(shaped, width);
        Assert.Equal(expected, string.Join('|', lines.Lines.Select(l => string.Concat(shaped.Glyphs[l.First..l.End].Select(g => text[g.Character])).Trim())));
        Assert.All(lines.Lines, l => Assert.InRange(l.Width, 0, width));
    }

    /// <summary>The font of titles has no "ş". It has a cedilla, but no place for it below an s.</summary>
    [Fact]
    public void A_cedilla_hangs_below_the_middle_of_its_letter()
    {
        var face = Fonts.Named("")!;
        if (new ShapedText(Markup.Plain("ş"), face).Glyphs is not [var letter, var cedilla]) throw new InvalidOperationException("it is one glyph");
        Assert.Equal(letter.Advance / 2, letter.Advance + cedilla.X + face.Middle(cedilla.Id), 0.01f);
    }
}
