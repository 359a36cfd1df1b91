using System.Reflection;
using System.Reflection.Metadata;
using System.Runtime.Loader;

namespace Nimbrook.Engine;

/// <summary>Finds classes of the engine and of the game by their plain name.</summary>
public static class TypeNames
{
    static readonly Dictionary<(string, Type), Type?> found = [];
    static ILookup<string, string>? written;
    static Task<ILookup<string, string>>? writtenAhead;

    internal static Type? Component(string name) => Find(name, typeof(Component));

    /// <summary>One of this kind that can be made, or null.</summary>
    public static Type? Find(string name, Type kind)
    {
        if (found.TryGetValue((name, kind), out var known)) return known;

        string[] usual = [$"Nimbrook.{name}", $"Nimbrook.Engine.{name}"];
        return found[(name, kind)] = Find(usual, kind) ?? Find(Written[name], kind);
    }

    static Type? Find(IEnumerable<string> names, Type kind) => Assemblies.SelectMany(assembly => names.Select(assembly.GetType))
        .FirstOrDefault(type => type is { IsAbstract: false, ContainsGenericParameters: false } && type.IsSubclassOf(kind));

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

    static ILookup<string, string> Written => written ??= writtenAhead?.Result ?? In(Assemblies);

    internal static void ReadAhead(Assembly game) => writtenAhead = Tasks.RunBeside(() => In([game, typeof(TypeNames).Assembly]));

    /// <summary>The full names of all classes by their plain ones. Read from the files: to ask the runtime for its types takes it a tenth of the start.</summary>
    static unsafe ILookup<string, string> In(IEnumerable<Assembly> assemblies)
    {
        var names = new List<(string Plain, string Full)>();
        foreach (var assembly in assemblies)
        {
            if (!assembly.TryGetRawMetadata(out byte* start, out int length)) continue;

            var file = new MetadataReader(start, length);
            foreach (var handle in file.TypeDefinitions)
            {
                var type = file.GetTypeDefinition(handle);
                string name = file.GetString(type.Name);
                if (!type.IsNested) names.Add((name, $"{file.GetString(type.Namespace)}.{name}".TrimStart('.')));
            }
        }
        return names.ToLookup(static name => name.Plain, static name => name.Full);
    }
}
