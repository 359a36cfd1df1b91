using System.Runtime.CompilerServices;
using Mono.Cecil;
using Mono.Cecil.Cil;
using Mono.Cecil.Rocks;
using static Mono.Cecil.MethodAttributes;

namespace Nimbrook.Tests;

/// <summary>Writes one of our assemblies once more, so that its types can begin anew with each program.</summary>
sealed class StaticsWriter
{
    const string Ours = "Nimbrook.";

    readonly ModuleDefinition module;
    readonly MethodReference begin, get, set;

    /// <summary>The build calls it with a folder and the assemblies that it shall write there.</summary>
    public static void WriteAll(string given)
    {
        string[] parts = given.Split(';');
        foreach (string file in parts[1..]) new StaticsWriter(file).Write(Path.Combine(parts[0], Path.GetFileName(file)));
    }

    StaticsWriter(string file)
    {
        module = ModuleDefinition.ReadModule(file, new ReaderParameters { ReadSymbols = true });
        begin = Method(nameof(Statics.Begin));
        get = Method(nameof(Statics.Get));
        set = Method(nameof(Statics.Set));
    }

    MethodReference Method(string name) =>
        (MethodReference?)module.GetType(typeof(Statics).FullName)?.Methods.Single(method => method.Name == name) ?? module.ImportReference(typeof(Statics).GetMethod(name));

    void Write(string file)
    {
        var types = module.GetTypes().Where(static type => type.Name != "<Module>" && type.FullName != typeof(Statics).FullName).ToArray();
        foreach (var method in types.SelectMany(static type => type.Methods))
            if (method.HasBody) LetAsk(method);
        foreach (var type in types)
            if (CanBegin(type) && (type.GetStaticConstructor() != null || StaticsOf(type).Any())) LetBegin(type);

        // Each of them may ask the types of the others.
        var friend = module.ImportReference(typeof(InternalsVisibleToAttribute).GetConstructor([typeof(string)]));
        foreach (string other in (string[])["Game", "Local", "Tests"]) module.Assembly.CustomAttributes.Add(new(friend) { ConstructorArguments = { new(module.TypeSystem.String, Ours + other) } });
        module.Write(file, new WriterParameters { WriteSymbols = true });
    }

    /// <summary>What the compiler keeps for itself, such as functions without a memory, is the same for each program.</summary>
    static bool CanBegin(TypeReference type) => type.Name[0] != '<' && (type.Scope is ModuleDefinition || type.Scope.Name.StartsWith(Ours, StringComparison.Ordinal));

    static IEnumerable<FieldDefinition> StaticsOf(TypeDefinition type) => type.Fields.Where(static field => field.IsStatic && !field.IsLiteral);

    /// <summary>Whoever uses a static field asks for its type before, once on each way through the method.</summary>
    void LetAsk(MethodDefinition method)
    {
        var body = method.Body;
        var targets = body.Instructions.SelectMany(static one => one.Operand switch { Instruction target => [target], Instruction[] several => several, _ => Array.Empty<Instruction>() })
            .Concat(body.ExceptionHandlers.SelectMany(static handler => new[] { handler.TryStart, handler.FilterStart, handler.HandlerStart })).ToHashSet();
        var asked = new HashSet<string>();
        var places = new List<(Instruction, TypeReference)>();

        // A written static constructor also runs before methods and new objects.
        var owner = method.DeclaringType;
        if (!owner.IsBeforeFieldInit
            && CanBegin(owner)
            && owner.GetStaticConstructor() is { } constructor
            && constructor != method
            && (method.IsStatic || method.IsConstructor))
            Add(body.Instructions[0], Self(owner));
        foreach (var one in body.Instructions)
        {
            if (targets.Contains(one)) asked.Clear();
            if (one.OpCode.Code == Code.Callvirt && one.Operand is MethodReference { DeclaringType.FullName: "System.Reflection.FieldInfo" } called)
            {
                if (called.Name == "GetValue") (one.OpCode, one.Operand) = (OpCodes.Call, get);
                if (called is { Name: "SetValue", Parameters.Count: 2 }) (one.OpCode, one.Operand) = (OpCodes.Call, set);
            }
            if (one.OpCode.Code is Code.Ldsfld or Code.Ldsflda or Code.Stsfld && one.Operand is FieldReference { DeclaringType: var type } && CanBegin(type))
                Add(one.Previous is { OpCode.Code: Code.Volatile } prefix ? prefix : one, type);
        }
        if (places.Count == 0) return;

        body.SimplifyMacros();
        var writer = body.GetILProcessor();
        foreach (var (place, type) in places)
        {
            var moved = writer.Create(OpCodes.Nop);
            (moved.OpCode, moved.Operand) = (place.OpCode, place.Operand);
            writer.InsertAfter(place, moved);
            (place.OpCode, place.Operand) = (OpCodes.Call, new MethodReference(Statics.Ask, module.TypeSystem.Void, type));      // in the old one's place, for whoever jumps there
        }
        body.OptimizeMacros();

        void Add(Instruction place, TypeReference type)
        {
            if (asked.Add(type.FullName)) places.Add((place, type));
        }
    }

    /// <summary>The static constructor becomes a method, beside one that forgets what all static fields hold.</summary>
    void LetBegin(TypeDefinition type)
    {
        var self = Self(type);
        foreach (var field in StaticsOf(type)) field.IsInitOnly = false;

        var first = type.GetStaticConstructor() ?? Add(".cctor", static writer => writer.Emit(OpCodes.Ret));
        first.Name = "<begin>";
        first.IsSpecialName = first.IsRuntimeSpecialName = false;

        var thread = Field("<thread>", module.TypeSystem.Int32);
        var isReady = Field("<is ready>", module.TypeSystem.Boolean);
        var forget = Add("<forget>", writer =>
        {
            foreach (var field in StaticsOf(type))
            {
                writer.Emit(OpCodes.Ldsflda, new FieldReference(field.Name, field.FieldType, self));
                writer.Emit(OpCodes.Initobj, field.FieldType is IModifierType modified ? modified.ElementType : field.FieldType);
            }
            writer.Emit(OpCodes.Ret);
        });
        var renew = Add("<renew>", writer =>
        {
            writer.Emit(OpCodes.Ldsflda, thread);
            writer.Emit(OpCodes.Ldsflda, isReady);
            foreach (var step in (MethodDefinition[])[first, forget])
            {
                writer.Emit(OpCodes.Ldnull);
                writer.Emit(OpCodes.Ldftn, Of(step));
                writer.Emit(OpCodes.Newobj, module.ImportReference(typeof(Action).GetConstructors()[0]));
            }
            writer.Emit(OpCodes.Call, begin);
            writer.Emit(OpCodes.Ret);
        });
        Add(Statics.Ask, writer =>
        {
            var end = writer.Create(OpCodes.Ret);
            writer.Emit(OpCodes.Ldsfld, isReady);
            writer.Emit(OpCodes.Brtrue, end);
            writer.Emit(OpCodes.Call, Of(renew));
            writer.Append(end);
        }).IsAssembly = true;

        FieldReference Field(string name, TypeReference kind)
        {
            type.Fields.Add(new(name, FieldAttributes.Static | FieldAttributes.Private, kind));
            return new(name, kind, self);
        }
        MethodDefinition Add(string name, Action<ILProcessor> write)
        {
            var method = new MethodDefinition(name, Static | Private | HideBySig, module.TypeSystem.Void);
            type.Methods.Add(method);
            write(method.Body.GetILProcessor());
            return method;
        }
        MethodReference Of(MethodDefinition method) => new(method.Name, method.ReturnType, self);
    }

    static TypeReference Self(TypeDefinition type) => type.HasGenericParameters ? type.MakeGenericInstanceType([.. type.GenericParameters]) : type;
}
