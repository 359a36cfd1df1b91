/*
 * Answers questions about a kind of thing from its parameters, its action key and its place in the
 * chain.
 */
namespace Nimbrook;

public partial class MatchObjectDefinition
{
    public bool HasExParam(string param) => ExParam.Contains(param);

    public string ActionText => Text(m_locKey_Action);

    /// <summary>
    /// With a visible level of 0, position 5 is a wonder and position 4 is not.
    /// </summary>
    public bool IsWonder => VisibleLevel < 1 && ChainPosition > 4;
}
