namespace Kestrova.Platform.Cloud;

/// <summary>The proof of an identity. Its text form never shows the secret.</summary>
public abstract record CloudCredential(string ProviderId)
{
    public sealed override string ToString() => $"{ProviderId} credential";
}

/// <summary>An account token that the provider issued for this application.</summary>
public sealed record GoogleCredential(string AccountToken, string WebClientId) : CloudCredential(CloudProviders.Google);

/// <summary>The access token of a social-network login.</summary>
public sealed record FacebookCredential(string AccessToken) : CloudCredential(CloudProviders.Facebook);

/// <summary>An e-mail address and its password.</summary>
public sealed record EmailCredential(string Email, string Password) : CloudCredential(CloudProviders.Email);
