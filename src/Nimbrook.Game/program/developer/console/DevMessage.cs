namespace Nimbrook;

/// <summary>Something that developers are told: a text, a failure, or both, and how it came about.</summary>
public sealed record DevMessage(string Message)
{
    public DevMessage(Exception exception, string message = "") : this(BuildDisplayMessage(exception, message)) { }

    static string BuildDisplayMessage(Exception exception, string message) => (message == "" ? exception.Message : $"Exception: {exception.Message}\n\n{message}") + $"\n{exception.StackTrace}";
}
