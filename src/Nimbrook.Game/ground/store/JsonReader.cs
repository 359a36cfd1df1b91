/*
 * Turns the text of a save into plain objects in one pass: nodes become dictionaries, arrays
 * become lists, and the rest strings, bools, ints and floats. Value looks at the next character
 * through Next and hands over to the method for that kind; Node and List call Value again for what
 * they hold. All share one position, at, and whoever reads a value leaves it just behind that
 * value. Malformed text throws FormatException at any depth, and Read alone catches it and returns
 * null.
 */
using System.Globalization;
using System.Text;

namespace Nimbrook;

/// <summary>Reads the JSON of saves: whole numbers as 32-bit ints, all others as 32-bit floats.</summary>
ref struct JsonReader
{
    /// <summary>
    /// Nodes and lists recurse through Value, so depth in the text is depth on the stack, and a
    /// stack overflow cannot be caught. The 501st open bracket throws instead, and Read gives null
    /// for the whole text.
    /// </summary>
    internal const int Deepest = 500;   // saves of other players are read too

    // A camp has a hundred thousand values, most of them one of these.
    static readonly object yes = true, no = false;
    static readonly object[] smallNumbers = [.. Enumerable.Range(0, 32).Select(static number => (object)number)];

    readonly ReadOnlySpan<char> text;
    /// <summary>
    /// Serves as one stack: an inner node puts its members behind those of the outer one and
    /// removes them before the outer adds the finished node, so the members of each node stand
    /// together.
    /// </summary>
    readonly List<(string Name, object? Value)> members = [];   // of the nodes that are still open
    int at, depth;

    JsonReader(ReadOnlySpan<char> text) => this.text = text;

    /// <summary>The first value of the text. Null when it is no JSON, and for "null".</summary>
    public static object? Read(string? json)
    {
        // A null string becomes an empty span, where Next throws at once, so it gives null too.
        // What follows the first value is not looked at.
        try { return new JsonReader(json).Value(); }
        catch (FormatException) { return null; }
    }

    object? Value()
    {
        switch (Next())
        {
            case '{': return Node();
            case '[': return List();
            case '"': return Text();
            case 't': Word("true"); return yes;
            case 'f': Word("false"); return no;
            case 'n': Word("null"); return null;
            default: return Number();
        }
    }

    Dictionary<string, object?> Node()
    {
        Enter();
        int first = members.Count;
        if (Next() != '}')
            while (true)
            {
                // After a comma another name must follow, so a node that ends in ",}" is refused.
                // In a list Number refuses the same, as it finds no digit before the bracket.
                if (Next() != '"') throw new FormatException();
                string name = Text();
                Take(':');
                members.Add((name, Value()));
                if (Next() != ',') break;
                at++;
            }
        Take('}');
        depth--;

        // In {"1":{"2":3},"4":5} the inner node adds one member and takes it away again, and the
        // outer one then finds two from first on. A name that comes twice keeps its last value.
        var node = new Dictionary<string, object?>(members.Count - first);
        for (int i = first; i < members.Count; i++) node[members[i].Name] = members[i].Value;
        members.RemoveRange(first, members.Count - first);
        return node;
    }

    List<object?> List()
    {
        Enter();
        var list = new List<object?>();
        if (Next() != ']')
            while (true)
            {
                list.Add(Value());
                if (Next() != ',') break;
                at++;
            }
        Take(']');
        depth--;
        return list;
    }

    void Enter()
    {
        at++;
        if (++depth > Deepest) throw new FormatException();
    }

    string Text()
    {
        at++;
        int plain = text[at..].IndexOfAny('"', '\\');
        if (plain < 0) throw new FormatException();
        if (text[at + plain] == '"')
        {
            at += plain + 1;
            // at is already behind the closing quote. For "abc" with its opening quote at 0, at
            // went from 1 to 5, and the slice begins at 5 - 3 - 1 = 1.
            return WithoutCopy(text.Slice(at - plain - 1, plain)) ?? text.Slice(at - plain - 1, plain).ToString();
        }

        // A backslash comes before the closing quote. The search did not move at, so the text is
        // read again from its first character, up to and including that quote.
        var made = new StringBuilder();
        while (Read() is var c and not '"')
        {
            if (c != '\\') { made.Append(c); continue; }

            switch (Read())
            {
                case 'b': made.Append('\b'); break;
                case 't': made.Append('\t'); break;
                case 'n': made.Append('\n'); break;
                case 'f': made.Append('\f'); break;
                case 'r': made.Append('\r'); break;
                case 'u': made.Append((char)Code()); break;
                case var same and ('"' or '\\' or '/'): made.Append(same); break;
            }
        }
        return made.ToString();
    }

    /// <summary>Keys of records are small numbers, each of them thousands of times in a camp.</summary>
    static string? WithoutCopy(ReadOnlySpan<char> word) => word switch
    {
        [>= '0' and <= '9' and var one] => IntToString.Get(one - '0'),
        [>= '1' and <= '9' and var ten, >= '0' and <= '9' and var one] => IntToString.Get((ten - '0') * 10 + one - '0'),
        _ => null,
    };

    int Code()
    {
        // Four hex digits make one UTF-16 unit. A character that needs two units comes as two
        // escapes, and appending both puts it together.
        if (at + 4 > text.Length) throw new FormatException();
        at += 4;
        return int.Parse(text.Slice(at - 4, 4), NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture);
    }

    object Number()
    {
        int length = text[at..].IndexOfAnyExcept("+-.0123456789eE");
        if (length < 0) length = text.Length - at;
        // Value sends whatever it does not recognise here, so a stray letter or a missing value
        // ends the reading at this point.
        if (length == 0) throw new FormatException();

        var number = text.Slice(at, length);
        at += length;
        // 31 gives a shared box; 32 and -1 get new ones, as the cast to uint makes -1 huge.
        // 5000000000 does not fit an int and gives 0. 1e3 has an exponent and becomes the float
        // 1000.
        if (number.IndexOfAny('.', 'e', 'E') < 0)
            return int.TryParse(number, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out int whole) ? (uint)whole < smallNumbers.Length ? smallNumbers[whole] : whole : smallNumbers[0];
        return float.TryParse(number, NumberStyles.Float, CultureInfo.InvariantCulture, out float value) ? value : 0f;
    }

    void Word(string word)
    {
        if (!text[at..].StartsWith(word)) throw new FormatException();
        at += word.Length;
    }

    void Take(char expected)
    {
        if (Next() != expected) throw new FormatException();
        at++;
    }

    /// <summary>
    /// Skips blanks but does not step over the character it returns; callers do that themselves. It
    /// is asked only where something has to follow, so the end of the text is an error.
    /// </summary>
    char Next()
    {
        while (at < text.Length && text[at] is ' ' or '\t' or '\n' or '\r') at++;
        return at < text.Length ? text[at] : throw new FormatException();
    }

    char Read() => at < text.Length ? text[at++] : throw new FormatException();
}
