namespace Nimbrook;

public partial class EventLevelConfig
{
    /// <summary>Asking changes nothing.</summary>
    public bool CheckEventOpened() => CommonMythicDungeon.Instance.CheckEventOpened();
}
