namespace Nimbrook;

/// <summary>Holds the single instance of a component on a node of its own, which is made again when it was destroyed.</summary>
public abstract class TalunSingleton<T> : Component where T : TalunSingleton<T>, new()
{
    static T? instance;

    public static T I
    {
        get
        {
            if (instance) return instance;

            string holder = typeof(T).FullName + "_holder";
            var node = Node.Named(holder);
            if (!node) node = new Node(holder) { OutlivesScenes = true };
            return instance = node!.GetOrAdd<T>();
        }
    }

    protected abstract void Init();
    protected virtual void DeInit() { }
    protected virtual void OnUpdate() { }

    protected override void OnStarted() => Init();
    protected override void OnFrame() => OnUpdate();
    protected override void OnDestroyed() => DeInit();
}
