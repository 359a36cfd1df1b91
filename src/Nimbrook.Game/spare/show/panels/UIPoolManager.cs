/*
 * Hands out nodes by key: one that waits in the pool if it is alive, otherwise a new one, made
 * from the key or from a given template. The forms for routines and tasks wrap the same work and
 * do not spread it over frames.
 */
namespace Nimbrook;

public partial class UIPoolManager
{
    /// <summary>A new one, whatever is waiting.</summary>
    public void CreateOneAsync(string pathKey, Node? parent, Action<Node?>? CB = null) => Hand(Make(pathKey, parent), CB);

    /// <summary>For routines.</summary>
    public IEnumerator<Wait> SpawnAsync2(string pathKey, Node? parent, Action<Node?>? CB = null)
    {
        // The body of an iterator runs only when the routine is stepped, so the call alone spawns
        // nothing.
        SpawnAsync(pathKey, parent, CB);
        yield break;
    }

    public IEnumerator<Wait> SpawnAsync2(string pathKey, Template? template, Node? parent, Action<Node?>? CB = null)
    {
        SpawnAsync(pathKey, template, parent, CB);
        yield break;
    }

    /// <summary>For methods that wait.</summary>
    public Task<Node?> SpawnAsync3(string pathKey, Node? parent, Action<Node?>? CB = null) => Task.FromResult(Hand(Take(pathKey, parent).Alive() ?? Make(pathKey, parent), CB));

    /// <summary>
    /// The node is taken or made before the method returns, so the task is already complete.
    /// </summary>
    public Task<Node?> SpawnAsync3(string pathKey, Template? template, Node? parent, Action<Node?>? CB = null) =>
        Task.FromResult(Hand(Take(pathKey, parent).Alive() ?? CreateOne(template, parent), CB));

    public void SpawnAsync(string pathKey, Template? template, Node? parent, Action<Node?>? CB = null) => Hand(Take(pathKey, parent).Alive() ?? CreateOne(template, parent), CB);

    public void CleanAll()
    {
        foreach (var waiting in gOPoollDict.Values)
            foreach (var node in waiting) node.Destroy();
        // Without this, later calls could find destroyed nodes under their keys.
        gOPoollDict.Clear();
    }
}
