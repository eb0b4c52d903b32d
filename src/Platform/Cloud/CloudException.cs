namespace Kestrova.Platform.Cloud;

/// <summary>The service refused a call or could not be reached.</summary>
public sealed class CloudException(CloudErrorCode code, string message, Exception? cause = null) : Exception(message, cause)
{
    public CloudErrorCode Code { get; } = code;
}

/// <summary>Why a call failed.</summary>
public enum CloudErrorCode
{
    /// <summary>No way to the service right now; the same call may succeed later.</summary>
    Unavailable,
    Internal,
    InvalidArgument,
    PermissionDenied,

    /// <summary>The document is no longer as the write expects it.</summary>
    Conflict,
    Unauthenticated,
    WrongCredential,
    CredentialAlreadyInUse,
    ProviderAlreadyLinked,
}
