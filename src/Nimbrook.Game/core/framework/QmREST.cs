namespace Nimbrook;

/// <summary>What every request to a web service of the publisher says about the game and the player.</summary>
public class QmRESTBaseRequest
{
    public readonly long RequestTimestamp = TimeC.Cn.GetEpochTimestampFromNow(second: true);
    public string Header = "", AppID = "", AppVersion = "", UserID = "", Platform = "", Segments = "", SDKVersion = "";

    public virtual bool Validate() => AppID != "" && AppVersion != "" && UserID != "" && Platform != "" && SDKVersion != "";
}

public abstract class QmRESTBaseResponse
{
    public long ResponseTimestamp;
    public string Header = "", Status = "";

    public virtual bool Validate() => Status != "";

    /// <summary>The text whose digest proves who answered.</summary>
    public abstract string? CreateValidationString(string sharedS);
}

public class QmRESTErrorResponse : QmRESTBaseResponse
{
    public int ErrorCode;
    public string ErrorMessage = "", AdditionalPayload = "";

    public override bool Validate() => base.Validate() && ErrorCode >= 0 && ErrorMessage != "";
    public override string? CreateValidationString(string sharedS) => null;
}
