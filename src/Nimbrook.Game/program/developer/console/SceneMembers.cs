/*
 * Turns a dotted path written as text into a read, a write or a call on a live component. Use
 * splits the path, Find takes the first component that fits in any scene, and ValuesOf and
 * MethodsOf list its public members by reflection. Values go before methods of the same name.
 * TextValues converts in both directions, and the answer is text: a value, a message, or nothing
 * at all after a write or a void call.
 */
using System.Reflection;

namespace Nimbrook;

/// <summary>What is in the scenes, by name: nodes, what hangs on them, and the public members of that.</summary>
static class SceneMembers
{
    const BindingFlags Public = BindingFlags.Instance | BindingFlags.Public;

    public static IEnumerable<Node> Nodes => Scene.AllWithLasting.SelectMany(static scene => scene.Roots).SelectMany(WithAllBelow);

    /// <summary>
    /// Prepend puts a node ahead of its flattened subtree, so parents are found before their
    /// children. Nothing is kept; each query walks the scenes afresh.
    /// </summary>
    static IEnumerable<Node> WithAllBelow(Node node) => node.Children.SelectMany(WithAllBelow).Prepend(node);

    /// <summary>Several nodes may have the same name.</summary>
    public static IEnumerable<Component> On(string node) => Nodes.Where(found => IsSame(found.Name, node)).SelectMany(static found => found.Components);

    public static Component? Find(string node, string component) => On(node).FirstOrDefault(found => IsSame(found.GetType().Name, component));

    /// <summary>
    /// Special names are property accessors and the like, already covered by ValuesOf. Generic
    /// methods would need type arguments, which a path can't give. An override of ToString stays,
    /// as its declaring type is no longer object.
    /// </summary>
    public static IEnumerable<MethodInfo> MethodsOf(Component component) =>
        component.GetType().GetMethods(Public).Where(static method => !method.IsSpecialName && !method.IsGenericMethod && method.DeclaringType != typeof(object));

    public static IEnumerable<MemberInfo> ValuesOf(Component component) =>
        component.GetType().GetFields(Public).Concat<MemberInfo>(component.GetType().GetProperties(Public).Where(static property => property.GetIndexParameters().Length == 0));

    static bool IsSame(string name, string written) => name.Equals(written, StringComparison.OrdinalIgnoreCase);

    /// <summary>Reads "Camera.CameraManager.isLocked"; with a value behind it, writes, unless it is only to be read. Methods are called.</summary>
    public static string Use(string path, IReadOnlyList<string> arguments, bool onlyReads)
    {
        string[] parts = path.Split('.');
        if (parts is not [var node, var type, var name]) return $"{path} is no member: write Node.Component.Member";
        if (Find(node, type) is not { } component) return $"there is no {type} on {node}";

        var member = ValuesOf(component).FirstOrDefault(found => IsSame(found.Name, name));
        // onlyReads wins over a value that was passed, so nothing is changed then.
        if (member != null && (arguments.Count == 0 || onlyReads)) return Read(component, member);
        // Only the first argument is written, so a vector has to come as one: "1,2,3".
        if (member != null) return Write(component, member, arguments[0]);

        var methods = MethodsOf(component).Where(found => IsSame(found.Name, name)).ToList();
        if (methods.Count == 0) return $"{type} has no {name}";
        if (TextValues.BestOf(methods, arguments) is not { } call) return $"{name} needs {string.Join(", ", methods[0].GetParameters().Select(static value => value.Name))}";

        // Without DoNotWrapExceptions the caller would get a TargetInvocationException instead of
        // the method's own error.
        object? answer = call.Method.Invoke(component, BindingFlags.DoNotWrapExceptions, null, call.Values, null);
        return call.Method.ReturnType == typeof(void) ? "" : TextValues.Of(answer);
    }

    static string Read(Component component, MemberInfo member) => member switch
    {
        FieldInfo field => TextValues.Of(field.GetValue(component)),
        PropertyInfo { CanRead: true } property => TextValues.Of(property.GetValue(component, BindingFlags.DoNotWrapExceptions, null, null, null)),
        _ => $"{member.Name} can only be written",
    };

    static string Write(Component component, MemberInfo member, string text)
    {
        var type = member is FieldInfo at ? at.FieldType : ((PropertyInfo)member).PropertyType;
        // Parsing comes before the test for writability, so unreadable text for a read-only member
        // is answered with this message.
        if (!TextValues.TryParse(type, text, out object? value)) return $"Failed to set variable of type {type.Name}";

        switch (member)
        {
            case FieldInfo { IsInitOnly: false } field: field.SetValue(component, value); break;
            // A property with a private setter counts as read-only here.
            case PropertyInfo { SetMethod.IsPublic: true } property: property.SetValue(component, value, BindingFlags.DoNotWrapExceptions, null, null, null); break;
            default: return $"{member.Name} can only be read";
        }
        return "";
    }
}
