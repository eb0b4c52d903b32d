namespace Kestrova.Platform.Cloud;

/// <summary>The social network's client. Callbacks come on any thread.</summary>
public interface ISocialNetwork
{
    /// <summary>The version of the client.</summary>
    string Version { get; }

    bool IsInitialized { get; }

    bool IsLoggedIn { get; }

    void Initialize(Action onComplete);

    void LogInWithReadPermissions(IReadOnlyList<string> permissions, Action<SocialLoginResult> onResult);

    /// <summary>Looks for a login of an earlier run, without asking the player anything.</summary>
    void FindLogin(Action<SocialLoginResult> onResult);

    /// <summary>Reads from the network's graph of people; the answer is JSON text.</summary>
    void Get(string graphPath, Action<SocialGraphResult> onResult);

    void LogOut();
}

/// <summary>How a login ended: a cancelled one has neither token nor error. Its text form does not show the token.</summary>
public sealed record SocialLoginResult(string? AccessToken, string? Error, string UserId = "")
{
    public override string ToString() => AccessToken is null ? $"no login: {Error}" : "login";
}

/// <summary>The answer to a graph request.</summary>
public sealed record SocialGraphResult(string RawResult, string? Error);
