using System.Collections.Generic;
using System.Collections.Immutable;
using System.Linq;
using System.Threading;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Diagnostics;
using Microsoft.CodeAnalysis.Operations;

namespace Nimbrook.Analyzers;

/// <summary>Keys, templates and files have names, so that all places that use one are found. Everyday words may be typed again.</summary>
[DiagnosticAnalyzer(LanguageNames.CSharp)]
public sealed class TextHasAName : DiagnosticAnalyzer
{
    static readonly DiagnosticDescriptor Rule = new("NB003", "This text has a name",
        "Write {1} for \"{0}\"", "Maintainability", DiagnosticSeverity.Warning, true);

    public override ImmutableArray<DiagnosticDescriptor> SupportedDiagnostics => ImmutableArray.Create(Rule);

    public override void Initialize(AnalysisContext context)
    {
        context.ConfigureGeneratedCodeAnalysis(GeneratedCodeAnalysisFlags.None);
        context.EnableConcurrentExecution();
        context.RegisterCompilationStartAction(static start =>
        {
            var names = new System.Lazy<ILookup<string, IFieldSymbol>>(() => Constants(start.Compilation.Assembly.GlobalNamespace, start.CancellationToken)
                .ToLookup(static field => (string)field.ConstantValue!));
            start.RegisterOperationAction(context => Check(context, names), OperationKind.Literal);
        });
    }

    static void Check(OperationAnalysisContext context, System.Lazy<ILookup<string, IFieldSymbol>> names)
    {
        if (context.Operation is not { IsImplicit: false, ConstantValue.Value: string text } || !IsAName(text) || context.ContainingSymbol is IFieldSymbol { IsConst: true }) return;

        var type = context.ContainingSymbol as INamedTypeSymbol ?? context.ContainingSymbol.ContainingType;
        var known = names.Value[text].Where(field => context.Compilation.IsSymbolAccessibleWithin(field, type)).ToList();
        if (known.Count == 0) return;

        var nearest = known.Find(field => SymbolEqualityComparer.Default.Equals(field.ContainingType, type));
        if (nearest != null && context.ContainingSymbol is IFieldSymbol) return;     // a list beside the names

        nearest ??= known[0];
        context.ReportDiagnostic(Diagnostic.Create(Rule, context.Operation.Syntax.GetLocation(), text, nearest.ToDisplayString(SymbolDisplayFormat.CSharpShortErrorMessageFormat)));
    }

    /// <summary>"_playerData", "Level_1_1", "Data/Keys", "BirthDate": nobody types the same by chance. "accessToken" could be a field of anybody's data.</summary>
    static bool IsAName(string text)
    {
        if (text.Length < 4 || text.Contains(' ')) return false;

        for (int i = 1; i < text.Length; i++)
            if (text[i] is '_' or '/' || char.IsUpper(text[0]) && char.IsUpper(text[i]) && char.IsLower(text[i - 1])) return i < text.Length - 1;
        return text[0] == '_';
    }

    static IEnumerable<IFieldSymbol> Constants(INamespaceOrTypeSymbol place, CancellationToken cancelled)
    {
        cancelled.ThrowIfCancellationRequested();
        foreach (var member in place.GetMembers())
            if (member is IFieldSymbol { IsConst: true, ConstantValue: string } field) yield return field;
            else if (member is INamespaceOrTypeSymbol inner)
                foreach (var deeper in Constants(inner, cancelled)) yield return deeper;
    }
}
