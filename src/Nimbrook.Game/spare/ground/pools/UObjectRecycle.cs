/*
 * Takes nodes back into the pool recorded for them in traces, where they wait until needed.
 */
namespace Nimbrook;

public partial class UObjectRecycle
{
    public Template? GetStartupPoolPrefab(int i) => startupPools.Count == 0 ? null : startupPools[i].aPrefab;

    /// <summary>What did not come from here is destroyed.</summary>
    public void Deactivate(Node createObj)
    {
        if (!traces.TryGetValue(createObj, out var trace))
        {
            createObj.Destroy();
            return;
        }
        // A second call for a waiting node must change nothing, or Free would hold it twice.
        if (trace.Pool.Free.Contains(createObj)) return;

        createObj.Attach(trace.Pool.aParent);
        if (trace.HowItWaits == ShowPoolType.PosHide) createObj.WorldPosition = root.WorldPosition;
        else createObj.IsOn = false;
        trace.Pool.Free.Add(createObj);
    }
}
