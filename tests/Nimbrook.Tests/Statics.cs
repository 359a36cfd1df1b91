using System.Reflection;

namespace Nimbrook.Tests;

/// <summary>
/// Lets programs follow one another in one process, each with new statics. The build writes our assemblies once more (<see cref="StaticsWriter"/>):
/// whoever uses a static field there asks for its type first, and what the static constructor did happens here, once for each program.
/// </summary>
public static class Statics
{
    public const string Ask = "<ask>";

    static readonly object gate = new();
    static readonly List<Action> used = [];         // how to forget each type that has begun

    public static void Begin(ref int thread, ref bool isReady, Action begin, Action forget)
    {
        int self = Environment.CurrentManagedThreadId;
        lock (gate)
        {
            if (thread == self) return;             // on its way through the beginning of this type
            if (thread != 0)
            {
                while (!isReady) Monitor.Wait(gate);
                return;
            }
            thread = self;
            used.Add(forget);
        }
        try { begin(); }
        finally
        {
            lock (gate)
            {
                isReady = true;
                Monitor.PulseAll(gate);
            }
        }
    }

    /// <summary>The program is over.</summary>
    public static void Forget()
    {
        lock (gate)
        {
            foreach (var forget in used) forget();
            used.Clear();
        }
    }

    /// <summary>Fields that are found by their name don't ask by themselves.</summary>
    public static object? Get(FieldInfo field, object? owner) => Asked(field).GetValue(owner);
    public static void Set(FieldInfo field, object? owner, object? value) => Asked(field).SetValue(owner, value);

    static FieldInfo Asked(FieldInfo field)
    {
        if (field.IsStatic) field.DeclaringType!.GetMethod(Ask, BindingFlags.Static | BindingFlags.NonPublic)?.Invoke(null, null);
        return field;
    }
}
