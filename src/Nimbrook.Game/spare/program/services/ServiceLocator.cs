namespace Nimbrook;

/// <summary>The services by their type. One is found only after its own start, so it can use those before it.</summary>
public sealed class ServiceLocator : SingletonClass<ServiceLocator>
{
    readonly List<(Type Type, ServiceDecorator Entry)> services = [];   // in the order of their start

    public bool isBooted { get; private set; }

    /// <summary>Starts them in the given order; a type that is there already is left out.</summary>
    public void LoadServices(params (Type Type, IService Service)[] added)
    {
        foreach (var (type, service) in added) BootService(type, service);
        isBooted = true;
    }

    public bool BootService(Type type, IService service)
    {
        if (HasService(type)) return false;

        var entry = new ServiceDecorator(service);
        entry.Awake();
        entry.Start();
        services.Add((type, entry));
        return true;
    }

    ServiceDecorator? Find(Type type) => services.Find(service => service.Type == type).Entry;

    public T? GetService<T>() where T : class => (T?)GetService(typeof(T));

    public IService? GetService(Type type)
    {
        if (Find(type) is { } found) return found.Service;

        Log.Error("i_serviceType name:" + type.FullName);
        return null;
    }

    public bool HasService(Type type) => Find(type) != null;

    /// <summary>Their types stay taken.</summary>
    public void Destroy()
    {
        foreach (var (_, entry) in services) entry.Destroy();
        isBooted = false;
    }

    public bool IsServiceStarted(Type type) => Find(type)?.IsStarted == true;
    public EnumServiceStatus GetServiceStatus(Type type) => Find(type)?.Status ?? EnumServiceStatus.NOT_STARTED;
}
