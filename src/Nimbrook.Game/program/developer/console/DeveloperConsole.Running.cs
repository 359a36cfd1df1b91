using System.Reflection;
using System.Text;

namespace Nimbrook;

// What a line does.
public sealed partial class DeveloperConsole
{
    const string Print = "print ";

    /// <summary>A cheat with its values, or a member of something in the scene. Answers what is to be shown; with "print" also what a command gives back.</summary>
    internal static string RunLine(string line)
    {
        bool prints = line.StartsWith(Print, StringComparison.OrdinalIgnoreCase);
        var words = Words(prints ? line[Print.Length..] : line);
        if (words.Count == 0) return "";

        string name = words[0];
        words.RemoveAt(0);
        try { return name.Contains('.') ? SceneMembers.Use(name, words, prints) : RunMethod(name, words); }
        catch (Exception error) { return new DevMessage(error, line).Message; }
    }

    static string RunMethod(string name, List<string> arguments)
    {
        var methods = Cheats.All.Where(cheat => cheat.Name.Equals(name, StringComparison.OrdinalIgnoreCase)).ToList();
        if (methods.Count == 0) return $"there is no command {name}";
        if (TextValues.BestOf(methods, arguments) is { } call) return TextValues.Of(call.Method.Invoke(null, BindingFlags.DoNotWrapExceptions, null, call.Values, null));

        return $"{methods[0].Name} needs {string.Join(", ", methods[0].GetParameters().Select(static value => $"{value.Name}{(value.HasDefaultValue ? " or not" : "")}"))}";
    }

    /// <summary>Spaces part them, but not between quotes.</summary>
    internal static List<string> Words(string line)
    {
        var words = new List<string>();
        var word = new StringBuilder();
        bool isQuoted = false;
        foreach (char sign in line + ' ')
        {
            if (sign == '"' || sign == ' ' && !isQuoted)
            {
                if (word.Length > 0) words.Add(word.ToString());
                word.Clear();
                isQuoted ^= sign == '"';
            }
            else word.Append(sign);
        }
        if (word.Length > 0) words.Add(word.ToString().TrimEnd());     // a quote without its end
        return words;
    }
}
