/*
 * Passes the answer to the remote configuration request, or its failure, to RemoteCfgC.
 */
namespace Nimbrook;

public static partial class Features
{
    static Feature Settings() => new()
    {
        Answers = { [CloudFuncC.FuncName.ApiRemoteConfig] = new() { Data = RemoteCfgC.Instance.RequestSuccess, Failed = RemoteCfgC.Instance.RequestFail } },
    };
}
