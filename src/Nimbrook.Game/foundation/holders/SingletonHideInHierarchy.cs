namespace Nimbrook;

/// <summary>Holds the single instance of a plain class, as SingletonClass does, but is asked with a method.</summary>
public abstract class SingletonHideInHierarchy<T> where T : SingletonHideInHierarchy<T>, new()
{
    static readonly Lazy<T> instance = new(() => new T());

    public static T GetInstance() => instance.Value;
}
