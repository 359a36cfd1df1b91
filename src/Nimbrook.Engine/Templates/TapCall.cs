using System.Reflection;

namespace Nimbrook.Engine;

/// <summary>Has a tap call a method, as the template says. Unlike handlers that code has set, it goes along into copies.</summary>
sealed class TapCall : Component
{
    const BindingFlags Any = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    Component target = null!;
    MethodInfo method = null!;

    /// <summary>A method that takes nothing or the node that was tapped.</summary>
    public static MethodInfo? Method(Type type, string name)
    {
        for (var at = type; at != null && at != typeof(Component); at = at.BaseType)
            if ((at.GetMethod(name, Any, []) ?? at.GetMethod(name, Any, [typeof(Node)])) is { } found) return found;
        return null;
    }

    public void Set(Component target, MethodInfo method)
    {
        (this.target, this.method) = (target, method);
        Node.On().Tapped += method.GetParameters().Length == 1 && method.ReturnType == typeof(void)
            ? method.CreateDelegate<Action<Node>>(target)
            : Call;
    }

    void Call(Node tapped)
    {
        if (method.Invoke(target, method.GetParameters().Length == 1 ? [tapped] : null) is Task running) running.Forget();
    }

    internal override void TakeOver(Component original, Func<Thing?, Thing?> inCopy)
    {
        var from = (TapCall)original;
        Set((Component)inCopy(from.target)!, from.method);
    }
}
