/*
 * Keeps one table of error messages by number for the whole process. Start puts the framework's
 * own messages in, and services add theirs through RegisterError, which refuses a number already
 * taken. GetErrorMessage calls Start itself, so a lookup needs no earlier setup. QmExceptionHelper
 * reads the messages here and fills their places such as {0}.
 */
namespace Nimbrook;

/// <summary>The numbers of the framework's own errors.</summary>
public static class QmCoreErrors
{
    public const int GENERIC_EXCEPTION = 10000, SERVICE_PARAMTERS_ARE_NOT_SET_IN_CONTEXT__ERROR_CODE = 10001, SERVICE_NOT_INITIALIZED_OR_NOT_FOUND = 10002,
        SERVICE_DEPENDENCY_NOT_INITIALIZED_OR_NOT_FOUND = 10003, SDK_NOT_CONFIGURED_PROPERLY_TO_RUN = 10004, SDK_SUB_CONTEXT_CANNOT_BE_VALIDATED = 10005,
        PARAMETERS_CANNOT_BE_VALIDATED = 10006, SERVICE_ADAPTER_IS_NOT_READY = 10007;

    /// <summary>
    /// Start registers these, so a service that takes one of the numbers first makes Start throw.
    /// </summary>
    public static readonly IReadOnlyDictionary<int, string> ERROR_MESSAGE_MAP = new Dictionary<int, string>
    {
        [GENERIC_EXCEPTION] = "An exception occured! Details: {0}",
        [SERVICE_PARAMTERS_ARE_NOT_SET_IN_CONTEXT__ERROR_CODE] = "Context parameters are not configured properly for service \"{0}\".",
        [SERVICE_NOT_INITIALIZED_OR_NOT_FOUND] = "Somebody is trying to access \"{0}\" but service key not found or service is not ready yet.",
        [SERVICE_DEPENDENCY_NOT_INITIALIZED_OR_NOT_FOUND] = "Service has dependency to \"{0}\" but cannot dependent service is null or not initialized.",
        [SDK_NOT_CONFIGURED_PROPERLY_TO_RUN] = "Service SDK \"{0}\" is not properly configured. Breaking the service initialization.",
        [SDK_SUB_CONTEXT_CANNOT_BE_VALIDATED] = "Service SDK sub context cannot be validated. Details: {0}",
        [PARAMETERS_CANNOT_BE_VALIDATED] = "Cannot validate parameters passed. Details: {0}",
        [SERVICE_ADAPTER_IS_NOT_READY] = "Service communication adapter is not ready yet for service \"{0}\"",
    };
}

/// <summary>All numbered errors with their messages: the framework's, and those that services add.</summary>
public static class QmErrorRepository
{
    /// <summary>
    /// Reserved for the repository's own refusals; RegisterError accepts no message under it.
    /// </summary>
    const int ERROR_REPOSITORY_CANNOT_REGISTER = 99999;

    static readonly Dictionary<int, string> errorRepo = [];
    static bool flagStarted;

    public static void Start()
    {
        // A second pass would find the numbers taken and throw.
        if (flagStarted) return;

        RegisterError(QmCoreErrors.ERROR_MESSAGE_MAP);
        // Set only after registering went through, so a failed start does not count as started.
        flagStarted = true;
    }

    public static void RegisterError(IReadOnlyDictionary<int, string>? messages)
    {
        // Null and an empty map are both refused.
        if (messages is not { Count: > 0 }) throw Refusal("Invalid parameters...");

        // Goes one by one: if the third entry is refused, the first two stay registered.
        foreach (var (code, message) in messages) RegisterError(code, message);
    }

    public static void RegisterError(int code, string message)
    {
        // Numbers start at 1, so 0 and negative ones are refused.
        if (code < 1 || string.IsNullOrEmpty(message)) throw Refusal("Invalid parameters...");
        // TryAdd leaves the earlier message in place when the number is taken.
        if (code == ERROR_REPOSITORY_CANNOT_REGISTER || !errorRepo.TryAdd(code, message)) throw Refusal("Error code already registered...");
    }

    /// <summary>
    /// Hands over its own text, so building the refusal needs no lookup in the table that just
    /// refused.
    /// </summary>
    static QmException Refusal(string reason) =>
        QmExceptionHelper.CreateException(ERROR_REPOSITORY_CANNOT_REGISTER, "Cannot register error to repository. Reason: " + reason);

    public static string? GetErrorMessage(int code)
    {
        Start();
        // Gives null for an unknown number, which the caller must handle.
        return errorRepo.GetValueOrDefault(code);
    }

    public static bool IsStarted() => flagStarted;
}
