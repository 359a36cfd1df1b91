/*
 * Joins pieces of text in order; null pieces add nothing.
 */
namespace Brevin;

public static partial class StringTools
{
    public static string Combine(params ReadOnlySpan<string?> contents) => string.Concat(contents);
}
