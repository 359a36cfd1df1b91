/*
 * Declares the call for a web request and its answer: status, bytes and error text.
 */
namespace Nimbrook.Engine;

public static class Web
{
    public static Task<WebAnswer> Get(string address, string? body = null, float seconds = 30) => NotBuilt.Yet("web requests", Task.FromResult(default(WebAnswer)));
}

public readonly record struct WebAnswer(int Status, byte[] Bytes, string? Error);
