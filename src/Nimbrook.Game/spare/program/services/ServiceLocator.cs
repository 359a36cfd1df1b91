namespace Nimbrook;

public partial class ServiceLocator
{
    public bool IsServiceStarted(Type type) => Find(type)?.IsStarted == true;
    public EnumServiceStatus GetServiceStatus(Type type) => Find(type)?.Status ?? EnumServiceStatus.NOT_STARTED;
}
