/*
 * Checks that a WrapList shows a long list with a handful of nodes, which it fills again as the
 * list scrolls. TestList builds a ScrollView of 200 by 300 with the list inside, and its Fill
 * callback notes which entry each node was last given. A test sets the count or the sizes, scrolls
 * by Pull or GoTo, lets the list come to rest and reads Seen.
 */
using System.Numerics;
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class WrapListTests
{
    /// <summary>A window of 300 over lines of 100, or of their own sizes, and the entries of which at least a third is seen in it.</summary>
    [Theory]
    [InlineData("10 entries", "stay", "0 1 2")]
    [InlineData("10 entries", "pull 350", "3 4 5 6")]                           // a line at each edge is cut
    [InlineData("10 entries", "pull 2000", "7 8 9")]                            // no further than the last
    [InlineData("endless", "pull 2000", "20 21 22")]
    [InlineData("1 entries", "stay", "0")]                                      // the other nodes have nothing to show
    [InlineData("0 entries", "stay", "")]
    [InlineData("5000 entries", "go to 4000", "3999 4000 4001")]
    [InlineData("10 entries", "go to 9", "7 8 9")]
    [InlineData("11 entries by 3", "stay", "0 1 2 3 4 5 6 7 8")]
    [InlineData("11 entries by 3", "pull 2000", "3 4 5 6 7 8 9 10")]            // the last line is not full
    [InlineData("sizes 100 60 80 200 100 40 100", "stay", "0 1 2")]
    [InlineData("sizes 100 60 80 200 100 40 100", "go to 3", "2 3 4")]
    [InlineData("sizes 100 60 80 200 100 40 100", "pull 2000", "4 5 6")]
    public void Few_nodes_show_a_long_list(string kind, string deed, string expected) => Fresh.Start(kind, deed, expected, static (kind, deed, expected) =>
    {
        string[] words = kind.Split(' ');
        // Only "11 entries by 3" has four words, and the last is the number of entries in a line.
        var list = new TestList(perLine: words.Length == 4 ? int.Parse(words[3]) : 1);
        // Sizes are set instead of Count. For "endless" neither is set, and the list has no end to
        // stop at.
        if (words[0] == "sizes") list.Wrap.Sizes = [.. words[1..].Select(int.Parse)];
        else if (words[0] != "endless") list.Wrap.Count = int.Parse(words[0]);
        list.Screen.Frames(2);

        // The last word is the distance or the entry, and "stay" stands for 0.
        float way = float.Parse(deed.Split(' ')[^1] is var last && last != "stay" ? last : "0");
        if (deed.StartsWith("go to")) list.Wrap.GoTo((int)way);
        if (deed.StartsWith("pull")) list.Pull(way);
        // Four seconds, so that a list pulled beyond its end is back at rest before it is read.
        list.Screen.Frames(240);

        Assert.Equal(expected, list.Seen);
    });

    [Fact]
    public void A_refresh_fills_new_nodes_and_shows_new_entries_but_nothing_that_was_off() => Fresh.Start(static () =>
    {
        var list = new TestList(nodes: 3);
        list.Wrap.HideInactive = true;
        var template = list.Screen.Add<Image>("template", list.Wrap.Node, 0, 0, 200, 100).Node;
        template.IsOn = false;
        list.Wrap.Count = 2;
        list.Screen.Frames(2);
        Assert.Equal("0 1", list.Seen);

        list.Wrap.Count = 20;
        // Copies of a template that is off are switched on, making five nodes of three. The new
        // ones take part after Refresh, and the four entries seen at the end need more than the
        // first three nodes.
        for (int i = 0; i < 2; i++) template.Copy(list.Wrap.Node).IsOn = true;
        list.Wrap.Refresh();
        list.Pull(450);
        list.Screen.Frames(240);
        Assert.Equal("4 5 6 7", list.Seen);
        Assert.False(template.IsOn);
    });

    sealed class TestList
    {
        /// <summary>
        /// A node that is used again overwrites its old entry, so what is kept is what it shows
        /// now.
        /// </summary>
        readonly Dictionary<Node, int> filled = [];
        readonly Panel window;

        public TestList(int perLine = 1, int nodes = 5)
        {
            window = Screen.Add<Panel>("list", null, 0, 0, 200, 300);
            window.Node.Add<ScrollView>();
            // The window's top is at 150, so a first line of 100 has its middle at 100.
            var node = new Node("lines", window.Node) { Position = new(0, 100, 0) };
            // The nodes are there before the WrapList is added: five lines of them unless the test
            // says otherwise.
            for (int i = 0; i < nodes * perLine; i++) Screen.Add<Image>($"node {i}", node, 0, 0, 200 / perLine, 40);
            Wrap = node.Add<WrapList>();
            (Wrap.PerLine, Wrap.Across) = (perLine, 200 / perLine);
            Wrap.Fill = (item, _, entry) => filled[item] = entry;
        }

        public TestScreen Screen { get; } = new();
        public WrapList Wrap { get; }

        /// <summary>By place, so that an entry which stands in the wrong one is seen.</summary>
        public string Seen => string.Join(' ', filled.Where(one => one.Key.IsShown && MathF.Abs(one.Key.WorldPosition.Y) < 170)
            .OrderByDescending(static one => MathF.Round(one.Key.WorldPosition.Y)).ThenBy(static one => one.Key.WorldPosition.X).Select(static one => one.Value));

        /// <summary>Holds still before it lets go.</summary>
        public void Pull(float way)
        {
            float done = 0;
            Screen.Send(InputKind.TouchDown, new(0, -100));
            // Goes up in steps of 25 a frame, so a way that is no multiple of 25 is rounded up.
            for (; done < way; done += 25) Screen.Send(InputKind.TouchMove, new(0, -75 + done));
            // Half a second almost on the spot, so that no speed is left at the release and the
            // expected entries depend on the way alone.
            for (int i = 0; i < 30; i++) Screen.Send(InputKind.TouchMove, new(0, -100 + done + i % 2 * 0.01f));
            Screen.Send(InputKind.TouchUp, new(0, -100 + done));
        }
    }
}
