/*
 * Fixes the text format of QmSyncObject and the rules for reading, patching and copying it. Saves
 * and sync commands rest on these nodes, so a change in number format, conversion or patch rules
 * shows here first. The last test covers KeyValueContainer, which stands apart from the nodes.
 */
using Xunit;

namespace Nimbrook.Tests;

public class SyncTests
{
    /// <summary>
    /// 16777217 is 2^24 + 1, which a float can't hold, so an int must not pass through one. NaN has
    /// no JSON form and becomes 0.
    /// </summary>
    [Theory]
    [InlineData("a \"quote\" \\ é 😀 / \n\u0001", """{"0":"a \"quote\" \\ \u00e9 \ud83d\ude00 / \n\u0001"}""")]
    [InlineData(2.0f, """{"0":2}""")]
    [InlineData(0.1f, """{"0":0.1}""")]
    [InlineData(0.0001f, """{"0":0.0001}""")]
    [InlineData(1e-5f, """{"0":1E-05}""")]
    [InlineData(1.5e9f, """{"0":1.5E+09}""")]
    [InlineData(1e7f, """{"0":1E+07}""")]
    [InlineData(12345678f, """{"0":12345678}""")]
    [InlineData(16777217, """{"0":16777217}""")]
    [InlineData(float.NaN, """{"0":0}""")]
    [InlineData(true, """{"0":true}""")]
    [InlineData(null, """{"0":null}""")]
    public void Values_have_one_text_and_come_back(object? value, string text)
    {
        var data = new QmSyncObject();
        data.SetValue(0, value);
        Assert.Equal(text, data.ToString());

        var again = new QmSyncObject(text);
        // The number 12345678 may come back with .0 behind it, which counts as equal here.
        Assert.Equal(text, again.ToString().Replace("12345678.0", "12345678"));
        if (value is float number && float.IsFinite(number)) Assert.Equal(number, again.GetFloat(0));
        if (value is string) Assert.Equal(value, again.GetString(0));
    }

    /// <summary>
    /// [1] is valid JSON, but the root must be an object.
    /// </summary>
    [Theory]
    [InlineData("""{"a":1""")]
    [InlineData("""{"a":"x""")]
    [InlineData("""{"a" 1}""")]
    [InlineData("""[1]""")]
    [InlineData("""{"a":tru}""")]
    [InlineData("")]
    public void Spoilt_text_is_an_empty_node(string text)
    {
        Assert.False(QmSyncObject.TryParse(text, out _));
        Assert.True(new QmSyncObject(text).IsEmpty());
    }

    /// <summary>
    /// A repeated key keeps its first place and takes its last value, and text after the closing
    /// brace is ignored. A number too large for an int becomes 0, and an unknown escape such as \q
    /// vanishes.
    /// </summary>
    [Theory]
    [InlineData(""" { "a" : [ 1 , 2.5 ] , "b" : { } , "a" : 7 } rest""", """{"a":7,"b":{}}""")]
    [InlineData("""{"a":99999999999,"b":"\q\/\u0041"}""", """{"a":0,"b":"/A"}""")]
    public void Other_writers_are_understood(string text, string ours) => Assert.Equal(ours, new QmSyncObject(text).ToString());

    /// <summary>
    /// A stack overflow can't be caught in .NET and would end the process, so nesting this deep has
    /// to be refused before it gets that far.
    /// </summary>
    [Fact]
    public void Text_of_another_player_cannot_bring_the_game_down() => Assert.False(QmSyncObject.TryParse(string.Concat(Enumerable.Repeat("{\"a\":", 100_000)), out _));

    [Fact]
    public void Reads_convert_as_saves_need_it()
    {
        // A missing key gives 0 or null, and 1.5 is 2 as an int but 0 as a long. A number read as
        // a bool, or letters read as an int, throw.
        var data = new QmSyncObject("""{"0":2,"1":"1767225500000","2":1.5,"3":true,"4":"x"}""");
        Assert.Equal((2f, 1767225500000, 0L, 0L), (data.GetFloat(0), data.GetLong(1), data.GetLong(2), data.GetLong(9)));
        Assert.Equal((2, 1, "2", "True", null), (data.GetInt(2), data.GetInt(3), data.GetString(0), data.GetString(3), data.GetString(9)));
        Assert.Throws<ValueOfWrongKind>(() => data.GetBool(0));
        Assert.Throws<ValueOfWrongKind>(() => data.GetInt(4));
        Assert.True(data.GetSyncObject(0).IsEmpty());
    }

    [Fact]
    public void A_patch_sets_what_it_names_and_clears_what_it_leaves_empty()
    {
        var data = new QmSyncObject("""{"0":{"1":1},"3":4,"5":{"1":1,"2":2}}""");
        // An empty node clears key 0, key 5 is merged, and key 3 isn't named and stays.
        data.ApplyPatch(new QmSyncObject("""{"0":{},"5":{"2":3},"6":{"1":{}}}"""));
        Assert.Equal("""{"0":{},"3":4,"5":{"1":1,"2":3},"6":{"1":{}}}""", data.ToString());

        // The value comes first and then its path; the missing node 7 is made on the way.
        data.InsertValue(8, 5, 7, 1);
        Assert.Equal("""{"1":1,"2":3,"7":{"1":8}}""", data.GetSyncObject(5).ToString());
    }

    [Fact]
    public void A_command_carries_a_patch_of_its_own()
    {
        var change = new QmSyncObject("""{"1":{"2":3}}""");
        var command = new SyncAction_UnsafePatchFile("camp", change);
        // Emptying the caller's node afterwards must not reach the command, which therefore needs
        // a copy.
        change.GetSyncObjectReference(1).Clear();
        Assert.Equal(("unsafe_patch", """{"1":{"2":3}}"""), (command.Name, command.Patch["camp"].ToString()));

        var record = new QmSyncObject("""{"1":1}""");
        record.ApplyPatch(new SyncAction_ClearFile("camp").Patch["camp"]);
        Assert.True(record.IsEmpty());
    }

    [Fact]
    public void A_container_changes_a_value_only_when_it_is_told_to()
    {
        // A null key is ignored and not counted, and an unknown key reads as 0.
        var stars = new KeyValueContainer<string, int>("stars");
        stars.Put("islet", 1, updateIfExists: false);
        stars.Put("islet", 2, updateIfExists: false);
        Assert.Equal(1, stars.Get("islet"));
        stars.Put("islet", 3, updateIfExists: true);
        stars.Put(null, 4, updateIfExists: true);
        Assert.Equal((3, 0, false, 1), (stars.Get("islet"), stars.Get("shore"), stars.Contains(null), stars.Count()));
    }
}
