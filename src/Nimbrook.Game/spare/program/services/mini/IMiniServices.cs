namespace Nimbrook;

public partial interface IMiniServices
{
    void IsSubscribeSystemMessage(string tmplId, Action<bool, string> action);
}
