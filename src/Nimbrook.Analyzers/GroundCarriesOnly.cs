using System.Collections.Immutable;
using System.Linq;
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

    const string ListOfFeatures = "Features.cs";

    public override ImmutableArray<DiagnosticDescriptor> SupportedDiagnostics => ImmutableArray.Create(Rule);

    public override void Initialize(AnalysisContext context)
    {
        context.ConfigureGeneratedCodeAnalysis(GeneratedCodeAnalysisFlags.None);
        context.EnableConcurrentExecution();
        context.RegisterSemanticModelAction(Check);
    }

    static void Check(SemanticModelAnalysisContext context)
    {
        string? here = Storey(context.SemanticModel.SyntaxTree);
        if (here is null or "spare" || System.IO.Path.GetFileName(context.SemanticModel.SyntaxTree.FilePath) == ListOfFeatures) return;

        foreach (var name in context.SemanticModel.SyntaxTree.GetRoot(context.CancellationToken).DescendantNodes().OfType<SimpleNameSyntax>())
        {
            var symbol = context.SemanticModel.GetSymbolInfo(name, context.CancellationToken).Symbol;
            if (symbol is null or INamespaceSymbol) continue;

            var storeys = symbol.OriginalDefinition.DeclaringSyntaxReferences.Select(static place => Storey(place.SyntaxTree)).ToList();
            if (storeys.Count > 0 && (here == "ground" ? !storeys.Contains("ground") : storeys.TrueForAll(storey => storey == "spare" || storey == "features" && here != "features")))
                context.ReportDiagnostic(Diagnostic.Create(Rule, name.GetLocation(), name.Identifier.Text, storeys[0], here));
        }
    }

    /// <summary>The folder below the game's project in which a file lies.</summary>
    static string? Storey(SyntaxTree file)
    {
        string[] folders = file.FilePath.Split('/', '\\');
        int project = System.Array.LastIndexOf(folders, "Nimbrook.Game");
        return project < 0 ? null : folders[project + 1];
    }
}
