namespace Nimbrook;

/// <summary>Reached by its type through the <see cref="ServiceLocator"/>. It awakes and starts before the next service is touched.</summary>
public interface IService
{
    void Awake();
    void Start();
    void Destroy();
}

public enum EnumServiceStatus { NOT_STARTED, AWAKING, AWAKE, STARTING, STARTED, DESTROYING, DESTROYED }

/// <summary>Reads and checks a service's settings before it awakes.</summary>
public interface ISubContextDef
{
    void Init();
    bool Validate(out string notValidatedReason);
}

/// <summary>A service whose progress can be asked for.</summary>
public abstract class AbstractService(ISubContextDef? contextDef = null)
{
    public EnumServiceStatus Status { get; internal set; }
    internal ISubContextDef? ContextDef => contextDef;
}

/// <summary>On a field of a service: it holds the registered service of that type before the service awakes.</summary>
[AttributeUsage(AttributeTargets.Field, AllowMultiple = true)]
public sealed class ServiceDependencyAttribute(Type dependency) : Attribute
{
    public Type Dependency => dependency;
}
