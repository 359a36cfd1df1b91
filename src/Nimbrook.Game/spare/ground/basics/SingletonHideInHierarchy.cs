namespace Nimbrook;

/// <summary>A SingletonClass that is asked with a method.</summary>
public abstract class SingletonHideInHierarchy<T> : SingletonClass<T> where T : SingletonHideInHierarchy<T>, new()
{
    public static T GetInstance() => Instance;
}
