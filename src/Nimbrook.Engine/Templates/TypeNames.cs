using System.Reflection;
using System.Runtime.Loader;

namespace Nimbrook.Engine;

/// <summary>Finds classes of the engine and of the game by their plain name.</summary>
static class TypeNames
{
    static readonly Dictionary<string, Type?> found = [];
    static Dictionary<string, Type>? all;
    static Task<Dictionary<string, Type>>? allAhead;

    /// <summary>A component that can be made, or null.</summary>
    public static Type? Component(string name)
    {
        if (found.TryGetValue(name, out var known)) return known;

        foreach (var assembly in Assemblies)
            if ((assembly.GetType($"Nimbrook.{name}") ?? assembly.GetType($"Nimbrook.Engine.{name}")) is { } type && IsComponent(type)) return found[name] = type;
        return found[name] = All.GetValueOrDefault(name);
    }

    static bool IsComponent(Type type) => type is { IsAbstract: false, ContainsGenericParameters: false } && type.IsSubclassOf(typeof(Component));

    /// <summary>The game's first: a second start in the same process has its own.</summary>
    static IEnumerable<Assembly> Assemblies
    {
        get
        {
            var engine = typeof(TypeNames).Assembly;
            if (App.Game is { } game) return [game, engine];

            string name = engine.GetName().Name!;
            return AssemblyLoadContext.GetLoadContext(engine)!.Assemblies.Where(other => other == engine || other.GetReferencedAssemblies().Any(used => used.Name == name));
        }
    }

    static Dictionary<string, Type> All => all ??= allAhead?.Result ?? In(Assemblies);

    /// <summary>By a worker: the runtime is slow with it.</summary>
    public static void ReadAhead(Assembly game) => allAhead = Tasks.RunBeside(() => In([game, typeof(TypeNames).Assembly]));

    static Dictionary<string, Type> In(IEnumerable<Assembly> assemblies)
    {
        var types = new Dictionary<string, Type>();
        foreach (var assembly in assemblies)
            foreach (var type in assembly.GetTypes())
                if (IsComponent(type)) types.TryAdd(type.Name, type);
        return types;
    }
}
