namespace Kestrova.Core.Http.Firebase;

/// <summary>A request to a function, which says what it needs to know of the player.</summary>
public interface IFirebaseRequest : IHttpRequest
{
    bool IsReqiredGameToken { get; }

    bool IsReqiredParamPlayerId { get; }

    bool IsReqiredParamUserId { get; }

    bool IsReqiredBodyFieldUserId { get; }

    bool IsReqiredBodyFieldPlayerId { get; }

    /// <summary>Whether it needs anything, so that only a signed-in player can send it.</summary>
    bool IsAuthorized { get; }
}

/// <inheritdoc cref="IFirebaseRequest" />
public interface IFirebaseRequest<T> : IFirebaseRequest, IHttpRequest<T>;
