using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;
using System.Reflection.Emit;
using System.Runtime.CompilerServices;
using System.Security.Cryptography;
using SkiaSharp;

namespace Nimbrook.Art;

/// <summary>
/// What a drawing is made from, as a short text: every number of its description, and all code of this project that takes part in it.
/// Drawings with the same text look the same, whatever else has changed around them.
/// </summary>
public sealed class Fingerprint
{
    static readonly Assembly ours = typeof(Fingerprint).Assembly;
    static readonly string outside = typeof(SKCanvas).Assembly.FullName + string.Concat(ours.GetManifestResourceNames().Order(StringComparer.Ordinal).Select(Resource));
    static readonly ConcurrentDictionary<int, (byte[] Steps, object[] Named)> bodies = [];
    static readonly ConcurrentDictionary<Type, FieldInfo[]> fields = [];
    static readonly Dictionary<short, OpCode> steps = typeof(OpCodes).GetFields().Select(code => (OpCode)code.GetValue(null)!).ToDictionary(code => code.Value);

    readonly BinaryWriter writer = new(new MemoryStream());
    readonly Dictionary<object, int> things = new(ReferenceEqualityComparer.Instance);
    readonly Dictionary<int, int> code = [];            // by metadata token, in the order in which it was met: names may change
    readonly Queue<int> methods = [];

    /// <param name="draw">Holds the description; where it is called plays no part.</param>
    public static string Of(Delegate draw)
    {
        var print = new Fingerprint();
        print.writer.Write(outside);
        print.Add(draw);
        while (print.methods.TryDequeue(out var method)) print.AddBody(method);
        return Convert.ToHexString(SHA256.HashData(((MemoryStream)print.writer.BaseStream).ToArray()))[..32];
    }

    void Add(object? value)
    {
        switch (value)
        {
            case null: writer.Write(false); return;
            case float number: writer.Write(number); return;
            case int number: writer.Write(number); return;
            case IConvertible simple: writer.Write(simple.ToString(null)!); return;
            case SKTypeface font: writer.Write(font.FamilyName); return;
        }
        var type = value.GetType();
        if (type.Namespace == typeof(ConcurrentDictionary<,>).Namespace) return; // filled by drawing
        if (!type.IsValueType && !IsNew(things, value)) return;

        AddType(type);
        switch (value)
        {
            case Delegate call:
                Add(call.Target);
                AddMethod(call.Method);
                return;
            case IEnumerable list:
                foreach (object? item in list) Add(item);
                writer.Write(things.Count);
                return;
        }
        foreach (var field in fields.GetOrAdd(type, FieldsOf)) Add(field.GetValue(value));
    }

    /// <summary>What may be called on a thing without its name being in the code.</summary>
    void AddType(Type type)
    {
        if (type.Assembly != ours) writer.Write(type.Name);
        for (Type? part = type; part?.Assembly == ours && IsNew(code, part.MetadataToken); part = part.BaseType)
            foreach (var method in part.GetMethods(OwnMembers | BindingFlags.Instance)
                .Where(method => method.IsVirtual && !method.IsAbstract).OrderBy(method => method.MetadataToken)) AddMethod(method);
    }

    void AddMethod(MethodBase method)
    {
        if (method.Module.Assembly != ours) writer.Write($"{method.DeclaringType?.Name}.{method.Name}({string.Join<string>(',', method.GetParameters().Select(p => p.ParameterType.Name))})");
        else if (IsNew(code, method.MetadataToken)) methods.Enqueue(method.MetadataToken);
    }

    void AddBody(int method)
    {
        var (steps, named) = bodies.GetOrAdd(method, static method => BodyOf(ours.ManifestModule.ResolveMethod(method)!));
        writer.Write(steps);
        foreach (object name in named)
            switch (name)
            {
                case string text: writer.Write(text); break;
                case Type type: AddType(type); break;
                case FieldInfo field: AddField(field); break;
                case MethodBase called:
                    if (called.IsConstructor) AddType(called.DeclaringType!);
                    AddMethod(called);
                    break;
            }
    }

    void AddField(FieldInfo field)
    {
        bool holdsBytes = field.DeclaringType!.Name == "<PrivateImplementationDetails>"; // and is named after them
        if (!field.IsStatic || holdsBytes || field.DeclaringType.Assembly != ours) writer.Write(field.Name);
        else if (field.IsInitOnly) Add(field.GetValue(null)); // others are filled by the code
    }

    /// <summary>Writes a number for it, which is the same one whenever it comes back.</summary>
    bool IsNew<T>(Dictionary<T, int> met, T thing) where T : notnull
    {
        bool isNew = met.TryAdd(thing, met.Count);
        writer.Write(met[thing]);
        return isNew;
    }

    const BindingFlags OwnMembers = BindingFlags.DeclaredOnly | BindingFlags.Public | BindingFlags.NonPublic;

    static FieldInfo[] FieldsOf(Type type) =>
        [.. type.BaseType is { } parent ? FieldsOf(parent) : [], .. type.GetFields(OwnMembers | BindingFlags.Instance).OrderBy(field => field.MetadataToken)];

    /// <summary>The steps of a method without the numbers by which it names others, for these move with every change elsewhere.</summary>
    static (byte[], object[]) BodyOf(MethodBase method)
    {
        byte[] all = method.GetMethodBody()?.GetILAsByteArray() ?? [];
        var own = new List<byte>();
        var named = new List<object>();
        Type[]? ofType = method.DeclaringType?.GetGenericArguments(), ofMethod = method.IsGenericMethod ? method.GetGenericArguments() : null;
        for (int at = 0; at < all.Length;)
        {
            int start = at;
            short value = all[at++];
            if (value == 0xFE) value = (short)(value << 8 | all[at++]);
            var kind = steps[value].OperandType;
            int token = kind is OperandType.InlineNone || at + 4 > all.Length ? 0 : BitConverter.ToInt32(all, at);
            at += kind switch
            {
                OperandType.InlineNone => 0,
                OperandType.ShortInlineBrTarget or OperandType.ShortInlineI or OperandType.ShortInlineVar => 1,
                OperandType.InlineVar => 2,
                OperandType.InlineI8 or OperandType.InlineR => 8,
                OperandType.InlineSwitch => 4 + 4 * token,
                _ => 4,
            };
            object? name = kind switch
            {
                OperandType.InlineString => method.Module.ResolveString(token),
                OperandType.InlineField or OperandType.InlineMethod or OperandType.InlineTok or OperandType.InlineType => method.Module.ResolveMember(token, ofType, ofMethod),
                _ => null,
            };
            if (name is not null) named.Add(name);
            own.AddRange(all.AsSpan(start, name is null ? at - start : at - start - 4));
        }
        return ([.. own], [.. named]);
    }

    static string Resource(string name)
    {
        using var stream = ours.GetManifestResourceStream(name)!;
        return name + Convert.ToHexString(SHA256.HashData(stream));
    }
}
