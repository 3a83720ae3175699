/*
 * Reports each line that is longer than max_line_length as a compile error. Check reads the limit
 * for each syntax tree from that tree's own options, so folders may differ, and then measures the
 * text line by line without regard to what it means.
 */
using System.Collections.Immutable;
using System.Globalization;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Diagnostics;
using Microsoft.CodeAnalysis.Text;

namespace Fairground.Generators;

/// <summary>Holds lines to the length that .editorconfig gives: the compiler's own style check doesn't read it.</summary>
[DiagnosticAnalyzer(LanguageNames.CSharp)]
public sealed class LineRules : DiagnosticAnalyzer
{
    static readonly DiagnosticDescriptor tooLong = new("FAIR009", "Lines can be read without scrolling",
        "This line has {0} characters: break it, or give a part of it a name, until none has more than {1}", "Lines",
        DiagnosticSeverity.Error, isEnabledByDefault: true);

    public override ImmutableArray<DiagnosticDescriptor> SupportedDiagnostics { get; } = [tooLong];

    public override void Initialize(AnalysisContext context)
    {
        context.EnableConcurrentExecution();
        // Generated files are left unchecked.
        context.ConfigureGeneratedCodeAnalysis(GeneratedCodeAnalysisFlags.None);
        context.RegisterSyntaxTreeAction(Check);
    }

    static void Check(SyntaxTreeAnalysisContext context)
    {
        var options = context.Options.AnalyzerConfigOptionsProvider.GetOptions(context.Tree);
        // NumberStyles.None takes digits only, so a missing entry, "off" or "-1" switches the
        // check off for this tree.
        if (!options.TryGetValue("max_line_length", out var wish)
            || !int.TryParse(wish, NumberStyles.None, CultureInfo.InvariantCulture, out var most))
            return;
        foreach (var line in context.Tree.GetText(context.CancellationToken).Lines)
        {
            // Span leaves out the line break, and the limit itself is allowed: with 120, a line of
            // 121 is the first to fail.
            if (line.Span.Length <= most)
                continue;
            // Marks only what sticks out: the last 10 characters of 130 where 120 are allowed.
            var rest = Location.Create(context.Tree, TextSpan.FromBounds(line.Start + most, line.End));
            context.ReportDiagnostic(Diagnostic.Create(tooLong, rest, line.Span.Length, most));
        }
    }
}
