namespace Nimbrook;

public partial class QmException
{
    public int ErrorCode => errorCode;
}
