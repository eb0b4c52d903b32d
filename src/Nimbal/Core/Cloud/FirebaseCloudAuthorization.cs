using Kestrova.Nimbal.Core.Cloud.Exceptions;
using Kestrova.Nimbal.Core.Logging;
using Kestrova.Platform.Cloud;

namespace Kestrova.Nimbal.Core.Cloud;

/// <summary>Keeps the device signed in to one cloud account.</summary>
public sealed class FirebaseCloudAuthorization(ICloudManager cloudManager) : ICloudAuthorization
{
    private const int DefaultAvatarSize = 256;

    private readonly AvatarQualityCorrector _avatarQualityCorrector = new(new Dictionary<string, IAvatarQualityCorrector>
    {
        [CloudProviders.Google] = new GoogleAvatarQualityCorrector(DefaultAvatarSize),
        [CloudProviders.Facebook] = new FacebookAvatarQualityCorrector(DefaultAvatarSize),
    });

    private bool _tokenRefreshed;

    public bool IsAuthorized() => cloudManager.IsInitialized() && FirebaseContext.Auth.Current is not null;

    public async Task<AuthToken> Authorize()
    {
        CheckStarted();
        if (FirebaseContext.Auth.Current is not null)
            await RefreshToken();
        if (FirebaseContext.Auth.Current is null)
            await FirebaseContext.Auth.SignInAnonymously().OnMainThread();
        return CurrentToken();
    }

    public async Task<bool> HasAccount()
    {
        if (!IsAuthorized())
            return false;
        try
        {
            await FirebaseContext.Auth.RefreshToken().OnMainThread();
            return true;
        }
        catch (CloudException error) when (error.Code == CloudErrorCode.Unauthenticated)
        {
            return false;
        }
    }

    public Task<bool> DeleteAccount()
    {
        CheckAccount();
        return Delete();

        static async Task<bool> Delete()
        {
            await FirebaseContext.Auth.Delete().OnMainThread();
            return true;
        }
    }

    public Task<AuthToken> SignInWithGoogle(string accountToken, string webClientId) =>
        SignIn(new GoogleCredential(accountToken, webClientId));

    public Task<AuthToken> ReauthenticateWithGoogle(string accountToken, string webClientId) =>
        Reauthenticate(new GoogleCredential(accountToken, webClientId));

    public Task<AuthToken> SignInWithFacebook(string accessToken) => SignIn(new FacebookCredential(accessToken));

    public Task<AuthToken> ReauthenticateWithFacebook(string accessToken) => Reauthenticate(new FacebookCredential(accessToken));

    public Task<AuthToken> SignInWithEmail(string email, string password) => SignIn(new EmailCredential(email, password));

    public Task<AuthToken> ReauthenticateWithEmail(string email, string password) => Reauthenticate(new EmailCredential(email, password));

    public Task<AuthProfile> UpdateUserProfile(string userName, string userAvatar)
    {
        CheckAccount();
        return Update(new Uri(userAvatar));

        async Task<AuthProfile> Update(Uri photo)
        {
            await FirebaseContext.Auth.UpdateProfile(userName, photo).OnMainThread();
            var account = CheckAccount();
            return new AuthProfile(account.Id, userName, userAvatar, ChooseText(account, each => each.Email));
        }
    }

    public void LogOut()
    {
        CheckStarted();
        if (FirebaseContext.Auth.Current is null)
            NBLog.LogPublicWarning("Log out warning: current user is null!");
        else
            FirebaseContext.Auth.SignOut();
    }

    public AuthToken? GetAuthToken() => IsAuthorized() ? CurrentToken() : null;

    public AuthProfile GetAuthProfile()
    {
        var account = CheckAccount();
        return new AuthProfile(
            account.Id,
            ChooseText(account, each => each.DisplayName),
            ChooseAvatar(account)?.AbsoluteUri ?? string.Empty,
            ChooseText(account, each => each.Email));
    }

    private async Task<AuthToken> SignIn(CloudCredential credential)
    {
        CheckStarted();
        if (!await Link(credential))
            await FirebaseContext.Auth.SignIn(credential).OnMainThread();
        return CurrentToken();
    }

    /// <summary>Links where it can; a credential that belongs to another account is no error, it leads to that account.</summary>
    private static async Task<bool> Link(CloudCredential credential)
    {
        if (FirebaseContext.Auth.Current is null)
            return false;
        try
        {
            await FirebaseContext.Auth.Link(credential).OnMainThread();
            return true;
        }
        catch (CloudException error)
        {
            NBLog.LogMessage($"The credential was not linked: {error.Message}");
            return false;
        }
    }

    private async Task<AuthToken> Reauthenticate(CloudCredential credential)
    {
        CheckAccount();
        await FirebaseContext.Auth.Reauthenticate(credential).OnMainThread();
        return CurrentToken();
    }

    private async Task RefreshToken()
    {
        if (_tokenRefreshed)
            return;
        try
        {
            await FirebaseContext.Auth.RefreshToken().OnMainThread();
            _tokenRefreshed = true;
        }
        catch (CloudException error)
        {
            NBLog.LogMessage($"The cloud token was not refreshed: {error.Message}");
        }
    }

    private void CheckStarted()
    {
        if (!cloudManager.IsInitialized())
            throw new CloudNotInitializedException();
    }

    private CloudAccount CheckAccount()
    {
        CheckStarted();
        return FirebaseContext.Auth.Current ?? throw new NotAuthorizedInCloudException();
    }

    private AuthToken CurrentToken()
    {
        var account = CheckAccount();
        return new AuthToken(account.Id, account.IsAnonymous ? AuthMethod.Anonymously : MethodOf(MainEntryOf(account).ProviderId));
    }

    /// <summary>The first identity of a known provider, else the account itself.</summary>
    private static CloudIdentity MainEntryOf(CloudAccount account)
    {
        var own = MethodOf(account.ProviderId);
        return account.Identities.FirstOrDefault(each =>
                MethodOf(each.ProviderId) is var method && method != own && method is not (AuthMethod.None or AuthMethod.Unknown))
            ?? AsEntry(account);
    }

    private static CloudIdentity AsEntry(CloudAccount account) =>
        new(account.ProviderId, account.DisplayName, account.Email, account.Photo);

    private static IEnumerable<CloudIdentity> EntriesOf(CloudAccount account) => [MainEntryOf(account), .. account.Identities];

    private Uri? ChooseAvatar(CloudAccount account) =>
        EntriesOf(account).FirstOrDefault(each => each.Photo is not null) is { } entry
            ? _avatarQualityCorrector.Correct(entry.Photo, entry.ProviderId)
            : account.Photo;

    private static string ChooseText(CloudAccount account, Func<CloudIdentity, string?> read) =>
        EntriesOf(account).Append(AsEntry(account)).Select(read).FirstOrDefault(text => !string.IsNullOrEmpty(text)) ?? string.Empty;

    private static AuthMethod MethodOf(string? providerId)
    {
        switch (providerId)
        {
            case null or "":
                return AuthMethod.None;
            case CloudProviders.Google:
                return AuthMethod.Google;
            case CloudProviders.Facebook:
                return AuthMethod.Facebook;
            case CloudProviders.Email:
                return AuthMethod.Email;
            default:
                NBLog.LogMessage($"For provider id '{providerId}' auth method set as Unknown");
                return AuthMethod.Unknown;
        }
    }
}
