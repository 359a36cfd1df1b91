/*
 * Hands the question to Mini together with its callback; while Mini is null nothing happens and
 * the callback is not called.
 */
namespace Nimbrook;

public static partial class QuenbySdk
{
    public static void IsSubscribeSystemMessage(string tmplId, Action<bool, string> action) => Mini?.IsSubscribeSystemMessage(tmplId, action);
}
