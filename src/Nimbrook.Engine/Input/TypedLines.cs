namespace Nimbrook.Engine;

/// <summary>What somebody types, read aside: whoever waits for the next line stops waiting when the run is ended from outside, and hears that there is none.</summary>
sealed class TypedLines(TextReader lines, CancellationToken ended) : TextReader
{
    public override string? ReadLine()
    {
        var line = Task.Run(lines.ReadLine, ended);
        try { line.Wait(ended); }
        catch (OperationCanceledException) { return null; }
        return line.Result;
    }
}
