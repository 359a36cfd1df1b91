namespace Nimbrook;

partial class ServiceDecorator
{
    public bool IsStarted => noted == null || noted.Status == EnumServiceStatus.STARTED;
}
