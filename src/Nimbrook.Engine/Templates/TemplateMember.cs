/*
 * Reaches public fields and properties by name through reflection, so that values read from text
 * can be put into classes known only at run time. A lookup is made once per type and name and then
 * kept. A member holds either a field or a setter with an optional getter, and reading and writing
 * choose between them by whether the field is there.
 */
using System.Collections;
using System.Reflection;

namespace Nimbrook.Engine;

/// <summary>A public field or property that templates can set.</summary>
sealed class TemplateMember
{
    const BindingFlags Open = BindingFlags.Instance | BindingFlags.Public;

    /// <summary>
    /// The name is kept as it was asked for, so "speed" and "Speed" have entries of their own. A
    /// null is kept as well, which spares a second search for a name that the class lacks.
    /// </summary>
    static readonly Dictionary<(Type, string), TemplateMember?> known = [];

    readonly FieldInfo? field;
    readonly MethodInvoker? setter, getter;

    TemplateMember(FieldInfo field) => (this.field, Name, Type) = (field, field.Name, field.FieldType);
    TemplateMember(PropertyInfo property) =>
        (Name, setter, getter, Type) = (property.Name, MethodInvoker.Create(property.SetMethod!), property.GetMethod is { } get ? MethodInvoker.Create(get) : null, property.PropertyType);

    public string Name { get; }
    public Type Type { get; }

    /// <summary>By its name, in whatever case; null when the class has none.</summary>
    public static TemplateMember? Of(Type type, string name)
    {
        if (known.TryGetValue((type, name), out var member)) return member;
        // Exact case goes first, so a class with both "Size" and "size" gives the one that was
        // written; "SIZE" gets whichever the second search meets first.
        return known[(type, name)] = Find(type, name, StringComparison.Ordinal) ?? Find(type, name, StringComparison.OrdinalIgnoreCase);
    }

    static TemplateMember? Find(Type type, string name, StringComparison comparison)
    {
        // Fields win over properties of the same name, and readonly ones are passed over.
        foreach (var field in type.GetFields(Open))
            if (field.Name.Equals(name, comparison) && !field.IsInitOnly) return new(field);
        foreach (var property in type.GetProperties(Open))
            if (property.Name.Equals(name, comparison) && property.SetMethod is { IsPublic: true }) return new(property);
        return null;
    }

    public object? Get(object target) => field != null ? field.GetValue(target) : getter?.Invoke(target);

    public void Set(object target, object? value)
    {
        // The copy is shallow: each target gets its own array or list, but the things in it stay
        // shared.
        if (value is Array array) value = array.Clone();            // what is written once belongs to many
        else if (value is IList list) value = Activator.CreateInstance(list.GetType(), list);

        if (field != null) field.SetValue(target, value);
        else setter!.Invoke(target, value);
    }

    /// <summary>What a list holds, or the type itself.</summary>
    public Type ItemType => Type.IsArray ? Type.GetElementType()! : IsList ? Type.GetGenericArguments()[0] : Type;
    bool IsList => Type.IsGenericType && Type.GetGenericTypeDefinition() == typeof(List<>);

    /// <summary>Puts a thing into the field, or at the end of a list.</summary>
    public void Give(object target, object thing)
    {
        if (Type.IsArray)
        {
            var before = Get(target) as Array;
            // An array cannot grow, so a longer one replaces it: null becomes length 1, and length
            // 3 becomes 4 with the thing at index 3.
            var after = Array.CreateInstance(ItemType, (before?.Length ?? 0) + 1);
            before?.CopyTo(after, 0);
            after.SetValue(thing, after.Length - 1);
            Set(target, after);
        }
        else if (IsList)
        {
            if (Get(target) is not IList list) Set(target, list = (IList)Activator.CreateInstance(Type)!);
            list.Add(thing);
        }
        else Set(target, thing);
    }
}
