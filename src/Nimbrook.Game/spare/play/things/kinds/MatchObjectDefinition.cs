namespace Nimbrook;

public partial class MatchObjectDefinition
{
    public bool HasExParam(string param) => ExParam.Contains(param);

    public string ActionText => Text(m_locKey_Action);
}
