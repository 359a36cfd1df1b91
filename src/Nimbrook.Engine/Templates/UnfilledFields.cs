using System.Reflection;

namespace Nimbrook.Engine;

/// <summary>On a field that not every template has something for. Of all others a mistake is told.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class MayBeEmptyAttribute : Attribute;

/// <summary>
/// Gives each public field that a template should have filled an empty node with that component. It is never shown and shared by all
/// objects of the class, so the game needs no test for it.
/// </summary>
static class UnfilledFields
{
    static readonly Dictionary<Type, (FieldInfo Field, Thing Empty)[]> known = [];
    static readonly Dictionary<Type, TemplateMember[]> wanted = [];
    static readonly NullabilityInfoContext nullability = new();
    static readonly Node home = Node.Apart("Unfilled fields");

    /// <summary>Called for every component before it is told anything.</summary>
    public static void Fill(Component component)
    {
        foreach (var (field, empty) in Of(component.GetType()))
            if (field.GetValue(component) == null) field.SetValue(component, empty);
    }

    /// <summary>A node or component that is declared as never null. A nullable one belongs to the code.</summary>
    public static bool IsForTemplates(FieldInfo field) =>
        typeof(Thing).IsAssignableFrom(field.FieldType) && !typeof(Asset).IsAssignableFrom(field.FieldType) && !field.FieldType.IsAbstract && IsFilled(field);

    static bool IsForSeveral(FieldInfo field) =>
        field.FieldType.IsGenericType && field.FieldType.GetGenericTypeDefinition() == typeof(List<>) && typeof(Thing).IsAssignableFrom(field.FieldType.GetGenericArguments()[0]) && IsFilled(field);

    static bool IsFilled(FieldInfo field) => !field.IsInitOnly && nullability.Create(field).ReadState == NullabilityState.NotNull;

    /// <summary>What a template with such a component has to fill.</summary>
    public static TemplateMember[] WantedBy(Type type)
    {
        if (type.Assembly == typeof(Component).Assembly) return [];
        if (wanted.TryGetValue(type, out var members)) return members;

        var fields = type.GetFields(BindingFlags.Instance | BindingFlags.Public).Where(static field => (IsForTemplates(field) || IsForSeveral(field)) && !field.IsDefined(typeof(MayBeEmptyAttribute)));
        return wanted[type] = [.. fields.Select(field => TemplateMember.Of(type, field.Name)!)];
    }

    static (FieldInfo, Thing)[] Of(Type type)
    {
        if (known.TryGetValue(type, out var fields)) return fields;

        known[type] = [];               // a class that has a field of its own kind ends here
        if (type.Assembly == typeof(Component).Assembly) return [];

        var found = new List<(FieldInfo, Thing)>();
        foreach (var field in type.GetFields(BindingFlags.Instance | BindingFlags.Public))
            if (IsForTemplates(field) && Empty(field) is { } empty) found.Add((field, empty));
        return known[type] = [.. found];
    }

    static Thing? Empty(FieldInfo field)
    {
        if (field.FieldType.IsSubclassOf(typeof(Component)) && Activator.CreateInstance(field.FieldType) is Component component)
            return new Node(field.Name, home).Add(component);
        return field.FieldType == typeof(Node) ? new Node(field.Name, home) : null;
    }
}
