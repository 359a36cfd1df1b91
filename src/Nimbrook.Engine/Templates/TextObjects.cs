namespace Nimbrook.Engine;

/// <summary>Fills objects of the game's own from texts that are written like templates.</summary>
public static class TextObjects
{
    /// <summary>Each setting of the line goes into the public member of that name. Reports the settings that mean nothing.</summary>
    public static void Fill(object target, TemplateLine line, Action<string> report)
    {
        foreach (var (key, text) in line.Settings)
            if (TemplateMember.Of(target.GetType(), key) is not { } member) report($"{target.GetType().Name} has no {key}");
            else if (TemplateValues.TryRead(text, member.Type, out object? value)) member.Set(target, value);
            else report($"{key} of {target.GetType().Name} cannot be \"{text}\"");
    }
}
