using System.Collections.Concurrent;
using System.Collections.Generic;
using System.Collections.Immutable;
using System.Linq;
using System.Threading;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp.Syntax;
using Microsoft.CodeAnalysis.Diagnostics;

namespace Nimbrook.Analyzers;

/// <summary>
/// What lies in the folder ground is used by the whole game, and uses nothing of it. Play, show and program work without any feature: each can be
/// taken out with its folder and its line. And what lies in spare is used by nobody: whoever needs it moves it back.
/// </summary>
[DiagnosticAnalyzer(LanguageNames.CSharp)]
public sealed class GroundCarriesOnly : DiagnosticAnalyzer
{
    static readonly DiagnosticDescriptor Rule = new("NB002", "What others stand on knows nothing of them",
        "'{0}' lies in {1}, of which {2} knows nothing. Let the caller hand it over, let the feature add it to a list of Feature, or move one of the two files.", "Design", DiagnosticSeverity.Warning, true);

    const string ListOfFeatures = "Features.cs", Attribute = "Attribute";

    public override ImmutableArray<DiagnosticDescriptor> SupportedDiagnostics => ImmutableArray.Create(Rule);

    public override void Initialize(AnalysisContext context)
    {
        context.ConfigureGeneratedCodeAnalysis(GeneratedCodeAnalysisFlags.None);
        context.EnableConcurrentExecution();
        context.RegisterCompilationStartAction(static start =>
        {
            var ways = new ConcurrentDictionary<string, HashSet<string>>();
            start.RegisterSemanticModelAction(context => Check(context, here => ways.GetOrAdd(here, _ => WaysIn(start.Compilation.Assembly.GlobalNamespace, here, start.CancellationToken))));
        });
    }

    /// <summary>The compiler has to understand a whole method to say what a name in it means. It is asked only where one may lead to something unknown, and then about all names.</summary>
    static void Check(SemanticModelAnalysisContext context, System.Func<string, HashSet<string>> waysInto)
    {
        string? here = Storey(context.SemanticModel.SyntaxTree);
        if (here is null or "spare" || System.IO.Path.GetFileName(context.SemanticModel.SyntaxTree.FilePath) == ListOfFeatures) return;

        var names = context.SemanticModel.SyntaxTree.GetRoot(context.CancellationToken).DescendantNodes().OfType<SimpleNameSyntax>().ToList();
        var ways = waysInto(here);
        if (!names.Exists(name => ways.Contains(name.Identifier.ValueText) && UnknownStoreyOf(name) != null)) return;

        foreach (var name in names)
            if (UnknownStoreyOf(name) is { } storey) context.ReportDiagnostic(Diagnostic.Create(Rule, name.GetLocation(), name.Identifier.Text, storey, here));

        string? UnknownStoreyOf(SimpleNameSyntax name) => context.SemanticModel.GetSymbolInfo(name, context.CancellationToken).Symbol is { } symbol and not INamespaceSymbol ? UnknownStorey(symbol, here) : null;
    }

    /// <summary>
    /// By what names a file there can come to something that it must not know: types, what they add to anything, and what is added to classes that it does know.
    /// All else of an unknown type is only reached through one of these.
    /// </summary>
    static HashSet<string> WaysIn(INamespaceOrTypeSymbol place, string here, CancellationToken cancelled)
    {
        var ways = new HashSet<string>();
        Add(place);
        return ways;

        void Add(INamespaceOrTypeSymbol place)
        {
            bool extends = place is INamedTypeSymbol { MightContainExtensionMethods: true };
            cancelled.ThrowIfCancellationRequested();
            foreach (var member in place.GetMembers())
            {
                if (member is INamespaceSymbol inner) { Add(inner); continue; }

                bool isUnknown = UnknownStorey(member, here) != null;
                if (isUnknown) ways.Add(member.Name);
                if (isUnknown && member.Name.EndsWith(Attribute, System.StringComparison.Ordinal)) ways.Add(member.Name.Substring(0, member.Name.Length - Attribute.Length));
                if (member is INamedTypeSymbol type && (!isUnknown || extends || type.MightContainExtensionMethods)) Add(type);
            }
        }
    }

    /// <summary>Where it lies, if whoever lies here must not know it.</summary>
    static string? UnknownStorey(ISymbol symbol, string here)
    {
        var storeys = symbol.OriginalDefinition.DeclaringSyntaxReferences.Select(static place => Storey(place.SyntaxTree)).ToList();
        bool isUnknown = storeys.Count > 0 && (here == "ground" ? !storeys.Contains("ground") : storeys.TrueForAll(storey => storey == "spare" || storey == "features" && here != "features"));
        return isUnknown ? storeys[0] ?? "" : null;
    }

    /// <summary>The folder below the game's project in which a file lies.</summary>
    static string? Storey(SyntaxTree file)
    {
        string[] folders = file.FilePath.Split('/', '\\');
        int project = System.Array.LastIndexOf(folders, "Nimbrook.Game");
        return project < 0 ? null : folders[project + 1];
    }
}
