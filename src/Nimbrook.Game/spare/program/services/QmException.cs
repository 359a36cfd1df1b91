/*
 * Builds exceptions that carry a number along with a readable message. With a source type, the
 * template comes from QmErrorRepository and the type's name is appended; with a text, that text is
 * the template and no lookup is made. Both then go through Fill.
 */
namespace Nimbrook;

/// <summary>A numbered error of the framework or of a service.</summary>
public sealed class QmException(int errorCode, string message, Exception? cause = null) : Exception(message, cause)
{
    public int ErrorCode => errorCode;
}

/// <summary>Writes the messages of numbered errors.</summary>
public static class QmExceptionHelper
{
    /// <summary>
    /// A bare null as second argument fits both overloads and does not compile; cast it to the one
    /// meant.
    /// </summary>
    public static QmException CreateException(int code, Type? source, params string[] args) => new(code, CreateErrorMessage(code, source, args));
    public static QmException CreateException(int code, string? message, params string[] args) => new(code, CreateErrorMessage(code, message, args));

    /// <summary>With the registered message of the code.</summary>
    public static string CreateErrorMessage(int code, Type? source, params string[] args) => QmErrorRepository.GetErrorMessage(code) is { Length: > 0 } template
        ? Fill($"[{code}] {template} [source:{source?.FullName ?? "undefined_source"}]", args)
        : $"[{code}] [message_not_defined]";

    public static string CreateErrorMessage(int code, string? message, params string[] args)
    {
        if (!string.IsNullOrEmpty(message)) return $"[{code}] {Fill(message, args)}";

        // Without a text the arguments are still shown: code 7 with "a" and "b" ends in [args:a,
        // b].
        string values = args.Length > 0 ? $"[args:{string.Join(", ", args)}]" : "";
        return $"[{code}]  [message_not_defined] {values}";
    }

    static string Fill(string text, string[] args)
    {
        // Replaces {0}, {1} and so on in turn. Unlike string.Format, it leaves other braces and
        // places without an argument as they are.
        for (int i = 0; i < args.Length; i++) text = text.Replace($"{{{i}}}", args[i]);
        return text;
    }
}
