namespace Nimbrook;

public partial class Worker
{
    public static int GetWorkersCount() => workers.Count;
}
