using System.Reflection;

namespace Nimbrook;

/// <summary>Leads one service through its life and notes how far it is.</summary>
sealed class ServiceDecorator(IService service)
{
    readonly AbstractService? noted = service as AbstractService;

    public IService Service => service;
    public EnumServiceStatus Status => noted?.Status ?? EnumServiceStatus.NOT_STARTED;

    public void Awake()
    {
        Note(EnumServiceStatus.AWAKING);
        if (noted != null)
        {
            ResolveDependencies();
            CheckSettings();
        }
        service.Awake();
        Note(EnumServiceStatus.AWAKE);
    }

    public void Start()
    {
        Note(EnumServiceStatus.STARTING);
        service.Start();
        Note(EnumServiceStatus.STARTED);
    }

    public void Destroy()
    {
        Note(EnumServiceStatus.DESTROYING);
        service.Destroy();
        Note(EnumServiceStatus.DESTROYED);
    }

    void Note(EnumServiceStatus status) { if (noted != null) noted.Status = status; }

    void ResolveDependencies()
    {
        foreach (var field in service.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic))
            foreach (var mark in field.GetCustomAttributes<ServiceDependencyAttribute>())
                field.SetValue(service, ServiceLocator.Instance.GetService(mark.Dependency) ??
                    throw QmExceptionHelper.CreateException(QmCoreErrors.SERVICE_DEPENDENCY_NOT_INITIALIZED_OR_NOT_FOUND, service.GetType(), mark.Dependency.FullName!));
    }

    void CheckSettings()
    {
        if (noted?.ContextDef is not { } settings) return;

        settings.Init();
        if (!settings.Validate(out string reason)) throw QmExceptionHelper.CreateException(QmCoreErrors.SDK_SUB_CONTEXT_CANNOT_BE_VALIDATED, service.GetType(), reason);
    }

    public bool IsStarted => noted == null || noted.Status == EnumServiceStatus.STARTED;
}
