using Kestrova.Core.Http.Firebase;

namespace Kestrova.Core.Cloud.Responses;

/// <summary>Whom the server takes the device for, and the token that proves it from now on.</summary>
public sealed class AuthorizationResponse : FirebaseResponse
{
    public string? GameToken { get; init; }

    public string? PlayerId { get; init; }

    public string? UserId { get; init; }
}
