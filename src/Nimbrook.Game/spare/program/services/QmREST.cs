/*
 * Defines the base fields of requests and responses, and an error response built on them. Fields
 * start as empty texts, and Validate reports whether the required ones were filled; nothing here
 * calls it, so the code that sends or receives must.
 */
namespace Nimbrook;

/// <summary>What every request to a web service of the publisher says about the game and the player.</summary>
public class QmRESTBaseRequest
{
    /// <summary>
    /// Taken in seconds when the object is made and fixed from then on, so a request that is kept
    /// and sent later bears its old time.
    /// </summary>
    public readonly long RequestTimestamp = TimeC.Cn.GetEpochTimestampFromNow(second: true);
    public string Header = "", AppID = "", AppVersion = "", UserID = "", Platform = "", Segments = "", SDKVersion = "";

    public QmRESTBaseRequest() { }
    /// <summary>
    /// Leaves SDKVersion empty, so Validate stays false until the caller sets it.
    /// </summary>
    public QmRESTBaseRequest(string appID, string appVersion, string userID, string platform, string segments) =>
        (AppID, AppVersion, UserID, Platform, Segments) = (appID, appVersion, userID, platform, segments);

    /// <summary>
    /// Header and Segments may stay empty.
    /// </summary>
    public virtual bool Validate() => AppID != "" && AppVersion != "" && UserID != "" && Platform != "" && SDKVersion != "";
}

public abstract class QmRESTBaseResponse
{
    public long ResponseTimestamp;
    public string Header = "", Status = "";

    protected QmRESTBaseResponse() { }
    protected QmRESTBaseResponse(string header, string status) => (Header, Status) = (header, status);

    public virtual bool Validate() => Status != "";

    /// <summary>The text whose digest proves who answered.</summary>
    public abstract string? CreateValidationString(string sharedS);
}

public class QmRESTErrorResponse : QmRESTBaseResponse
{
    public int ErrorCode;
    public string ErrorMessage = "", AdditionalPayload = "";

    public QmRESTErrorResponse() { }
    public QmRESTErrorResponse(string header, string status, int errorCode, string errorMessage, string additionalPayload) : base(header, status) =>
        (ErrorCode, ErrorMessage, AdditionalPayload) = (errorCode, errorMessage, additionalPayload);

    /// <summary>
    /// Code 0, the default, passes, but an empty message does not.
    /// </summary>
    public override bool Validate() => base.Validate() && ErrorCode >= 0 && ErrorMessage != "";
    /// <summary>
    /// Null means that an error response offers no text to digest.
    /// </summary>
    public override string? CreateValidationString(string sharedS) => null;
}
