/*
 * Holds the JSON reader and writer to each other: good text survives a round trip unchanged, and
 * text that is cut short, followed by more or otherwise invalid reads as null.
 */
using Xunit;

namespace Nimbrook.Tests;

public class QuenbyJsonTests
{
    [Theory]
    [InlineData("""{"a":[1,2.5,"ä\"\n",true,false,null],"b":{"c":-9000000000}}""")]
    [InlineData("[]")]
    [InlineData("\"x\"")]
    public void Text_comes_back_as_it_was(string text) => Assert.Equal(text, QuenbyJson.Serialize(QuenbyJson.Deserialize(text)));

    /// <summary>
    /// The last case has sound braces and quotes, but its lone half of a surrogate pair is refused.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("{\"a\":1")]
    [InlineData("{} {}")]
    [InlineData("soon")]
    [InlineData("""{"name":"\ud83d"}""")]
    public void Anything_else_is_nothing(string text) => Assert.Null(QuenbyJson.Deserialize(text));

    [Fact]
    public void Other_objects_are_written_too() => Assert.Equal("""{"a":{"b":1.5},"c":["d"]}""", QuenbyJson.Serialize(new Dictionary<string, object?> { ["a"] = new { b = 1.5f }, ["c"] = new[] { "d" } }));
}
