/*
 * Carries the values of one component over to its copy. Of lists once per class what can be read
 * and set, Copy sets each on the new component, and Follow redirects what points into the copied
 * tree. Node.Copy calls this only after it has made all the copies, since inCopy could not find
 * those still to come.
 */
using System.Collections;
using System.Reflection;

namespace Nimbrook.Engine;

/// <summary>What a copied component takes along: public fields, and for components of the engine also public properties.</summary>
static class Members
{
    readonly record struct Member(Func<object, object?> Get, Action<object, object?> Set);

    static readonly Dictionary<Type, Member[]> known = [];

    public static void Copy(Component from, Component to, Func<Thing?, Thing?> inCopy)
    {
        foreach (var member in Of(from.GetType())) member.Set(to, Follow(member.Get(from), inCopy));
        to.TakeOver(from, inCopy);
    }

    static Member[] Of(Type type)
    {
        if (known.TryGetValue(type, out var members)) return members;

        var found = new List<Member>();
        // Stops before Thing, whose own members stay behind. Each class is asked only for what it
        // declares, as its base has its own round.
        for (var at = type; at != typeof(Thing); at = at!.BaseType)
        {
            const BindingFlags own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.DeclaredOnly;
            foreach (var field in at!.GetFields(own))
                if (!field.IsInitOnly && !IsHandler(field.FieldType)) found.Add(new(field.GetValue, field.SetValue));
            // Skips the properties only; the loop still goes on to the bases, which may be the
            // engine's.
            if (at.Assembly != typeof(Component).Assembly) continue;

            foreach (var property in at.GetProperties(own))
                if (property.GetMethod is { IsPublic: true } && property.SetMethod is { IsPublic: true } && property.GetIndexParameters().Length == 0
                    && !IsHandler(property.PropertyType) && property.Name != nameof(Drawing.Material))    // reading that would make one; the shared one says it all
                    found.Add(new(property.GetValue, property.SetValue));
        }
        return known[type] = [.. found];
    }

    /// <summary>
    /// A handler holds its target, so a copied one would go on calling the original's objects.
    /// </summary>
    static bool IsHandler(Type type) => type.IsSubclassOf(typeof(Delegate));

    /// <summary>Lists are copied with what they hold.</summary>
    static object? Follow(object? value, Func<Thing?, Thing?> inCopy)
    {
        if (value is Thing thing) return inCopy(thing);
        // Other objects, a dictionary for one, are shared between original and copy.
        if (value is not IList list || value is not Array && !(value.GetType() is { IsGenericType: true } type && type.GetGenericTypeDefinition() == typeof(List<>))) return value;

        var copy = value is Array array ? (IList)array.Clone() : (IList)Activator.CreateInstance(value.GetType())!;
        // For an array of a and b with only a in the copied tree, the copy holds a's copy and b
        // itself. An array is filled in place, a new list grows.
        for (int i = 0; i < list.Count; i++)
            if (copy.IsFixedSize) copy[i] = Follow(list[i], inCopy);
            else copy.Add(Follow(list[i], inCopy));
        return copy;
    }
}
