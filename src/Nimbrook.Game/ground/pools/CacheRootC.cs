namespace Nimbrook;

/// <summary>Keeps one thing of a kind, hidden, and gives the same one to everybody who asks.</summary>
public sealed partial class CacheRootC : Singleton<CacheRootC>
{
    const string FirstNeeded = "Prefabs/Vexa/Popup/UIPanel_LootBall_Reward";

    readonly Dictionary<string, Node?> things = [];
    Node cacheRoot = null!;

    /// <summary>By the address of a template. Without one nobody is called.</summary>
    public void CreateObjByOrigin(string key, Action<Node>? callBack = null)
    {
        var thing = Find(key);
        if (!thing)
        {
            thing = AddressableManager.InstantiateGameObject(key.Replace('\\', '/'), cacheRoot);
            if (!thing)
            {
                Log.Error($"pathKey:{key} is null.");
                return;
            }
            thing.Get<AddressableAutoRelease>().Alive()?.BlockSelf();
            things[key] = thing;
        }
        callBack?.Invoke(thing!);
    }

    Node? Find(string key) => things.GetValueOrDefault(key).Alive();

    protected override void OnCreated()
    {
        base.OnCreated();
        cacheRoot = new Node("cacheRoot", Node) { IsOn = false };
    }

    protected override void OnStarted()
    {
        if (Assets.Has<Template>(FirstNeeded)) CreateObjByOrigin(FirstNeeded);
    }
}
