namespace Brevin;

/// <summary>Holds the single instance of a component that outlives scenes: found in the loaded ones, or made. Once destroyed it is never made again.</summary>
public abstract partial class Singleton<T> : Component where T : Singleton<T>, new()
{
    static T? instance;
    static bool isQuitting;

    public static T? GetInstance()
    {
        if (isQuitting) return null;

        if (!instance) instance = Node.First<T>();
        if (!instance) instance = new Node($"(singleton) {typeof(T).FullName}") { OutlivesScenes = true }.Add<T>();
        return instance;
    }

    protected override void OnCreated()
    {
        if (!instance) instance = (T)this;
        else if (instance != this) Log.Error("[Singleton] Something went really wrong - there should never be more than 1 singleton! Reopening the scene might fix it.");
    }

    protected override void OnDestroyed() => isQuitting = true;
}
