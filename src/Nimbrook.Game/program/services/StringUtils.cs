using System.Text.RegularExpressions;

namespace Nimbrook;

public static partial class StringUtils
{
    // A line feed at the very end is accepted.
    [GeneratedRegex("^[a-zA-Z]+$")] static partial Regex Letters { get; }
    [GeneratedRegex("^[a-zA-Z0-9]+$")] static partial Regex LettersAndDigits { get; }
    [GeneratedRegex("^[a-zA-Z0-9_]+$")] static partial Regex Identifier { get; }
}
