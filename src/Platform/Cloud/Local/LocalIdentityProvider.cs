/*
 * Runs two sign-in services over one flow: AskWho questions the player, Enter has the server
 * accept the person and remembers them on the device, and IssueToken turns the person into a
 * token. The Google side ends with that token. The social side also stores the person's id in the
 * device state, from which later logins and profile requests are answered. Failures during a login
 * reach the caller through its callback, not as exceptions.
 */
using System.Text.Json.Nodes;

namespace Kestrova.Platform.Cloud.Local;

/// <summary>
/// Stands in for the sign-in providers: keeps people with names and passwords in the local cloud, asks the player who
/// they are, and issues tokens that the cloud accepts.
/// </summary>
internal sealed class LocalIdentityProvider(LocalCloud cloud) : IGoogleSignIn, ISocialNetwork
{
    public string Version => "1.0";

    public bool IsInitialized { get; private set; }

    public bool IsLoggedIn => LoggedIn() is not null;

    /// <summary>
    /// An async void method has no task that could carry an exception, so whatever fails while
    /// asking or issuing becomes the reason given to the answer. The answer is called outside the
    /// try block: an exception of its own is not mistaken for a failed sign-in and causes no second
    /// call.
    /// </summary>
    public async void Open(string webClientId, IGoogleSignInAnswer answer)
    {
        string? token = null;
        // Holds when the dialog was closed without an answer, since AskWho then returns null and
        // nothing is thrown.
        string reason = "Sign-in was cancelled";
        try
        {
            if (await AskWho(CloudProviders.Google).ConfigureAwait(false) is { } person)
                token = await IssueToken(person, webClientId).ConfigureAwait(false);
        }
        catch (Exception error)
        {
            reason = error.Message;
        }

        if (token is null)
            answer.OnSignInFail(reason);
        else
            answer.OnSignInResult(token);
    }

    public void Initialize(Action onComplete) => Start(onComplete).Forget();

    public void LogInWithReadPermissions(IReadOnlyList<string> permissions, Action<SocialLoginResult> onResult) => Answer(LogIn(), onResult).Forget();

    /// <summary>
    /// Shows no dialog: a person still logged in gets a newly issued token, and otherwise the
    /// result has neither token nor error.
    /// </summary>
    public void FindLogin(Action<SocialLoginResult> onResult) => Answer(Enter(LoggedIn()), onResult).Forget();

    public void Get(string graphPath, Action<SocialGraphResult> onResult)
    {
        var person = LoggedIn();
        // The added question mark lets one test accept both "/me" and "/me?fields=name" while
        // refusing "/menu".
        if (person is null || !(graphPath + "?").StartsWith("/me?", StringComparison.Ordinal))
        {
            onResult(new SocialGraphResult("", person is null ? "Nobody is logged in" : "Unknown graph path"));
            return;
        }

        var profile = new JsonObject { ["id"] = person.Id, ["name"] = person.Name };
        onResult(new SocialGraphResult(profile.ToJsonString(), null));
    }

    public void LogOut() => cloud.Device.Change(device => device.SocialPersonId = null);

    private async Task Start(Action onComplete)
    {
        await cloud.Conditions.Pass().ConfigureAwait(false);
        // Set before the callback, so that code run by it already sees the service as initialized.
        IsInitialized = true;
        onComplete();
    }

    private static async Task Answer(Task<SocialLoginResult> login, Action<SocialLoginResult> onResult)
    {
        SocialLoginResult result;
        try
        {
            result = await login.ConfigureAwait(false);
        }
        catch (Exception error)
        {
            result = new SocialLoginResult(null, error.Message);
        }

        // Called after the try block, so an exception from the callback does not lead to a second
        // result.
        onResult(result);
    }

    private async Task<SocialLoginResult> LogIn()
    {
        var person = await AskWho(CloudProviders.Facebook).ConfigureAwait(false);
        var login = await Enter(person).ConfigureAwait(false);
        // Reached only once a token was issued; if that fails, the earlier login stays as it was.
        if (person is not null)
            cloud.Device.Change(device => device.SocialPersonId = person.Id);
        return login;
    }

    /// <summary>
    /// A null person means the player cancelled, which the result shows by having no error message.
    /// </summary>
    private async Task<SocialLoginResult> Enter(RememberedPerson? person) =>
        person is null ? new SocialLoginResult(null, null) : new SocialLoginResult(await IssueToken(person, "").ConfigureAwait(false), null, person.Id);

    /// <summary>Asks again after a slip of the player's, such as a wrong password.</summary>
    private async Task<RememberedPerson?> AskWho(string providerId)
    {
        var known = cloud.Device.Read(device => device.People.FindAll(each => each.ProviderId == providerId));
        var question = new IdentityQuestion(providerId, known.ConvertAll(each => new KnownIdentity(each.Id, each.Name, each.Email)))
        {
            // True when the signed-in account already has an identity of this provider, so the
            // player is confirming who they are.
            IsConfirmation = cloud.Accounts.Current?.Identities.Any(identity => identity.ProviderId == providerId) == true,
        };
        CloudException? refusal = null;
        // A null answer ends the loop. After a refusal the question is put again with its code,
        // and cancelling then throws the last refusal instead of returning null, so the caller
        // learns why sign-in failed. Other errors leave the loop at once.
        while (await cloud.IdentityDialog.Ask(question with { Refusal = refusal?.Code }).ConfigureAwait(false) is { } answer)
        {
            // A remembered person is returned without asking the server, which checks them when
            // the token is issued.
            if (answer is RememberedIdentity remembered && known.Find(each => each.Id == remembered.Id) is { } person)
                return person;
            try
            {
                return await Enter(providerId, answer).ConfigureAwait(false);
            }
            catch (CloudException error) when (error.Code is CloudErrorCode.WrongCredential or CloudErrorCode.CredentialAlreadyInUse)
            {
                refusal = error;
            }
        }

        return refusal is null ? null : throw refusal;
    }

    private async Task<RememberedPerson> Enter(string providerId, IdentityAnswer answer)
    {
        var entered = await cloud.Conditions.Call(() => cloud.Server.EnterPerson(providerId, answer)).ConfigureAwait(false);
        cloud.Device.Change(device =>
        {
            // Replaces an earlier entry within the same change, so the device keeps one person for
            // each provider and email.
            device.People.RemoveAll(each => (each.ProviderId, each.Email) == (entered.ProviderId, entered.Email));
            device.People.Add(entered);
        });
        return entered;
    }

    private async Task<string> IssueToken(RememberedPerson person, string audience)
    {
        try
        {
            return await cloud.Conditions.Call(() => cloud.Server.IssueToken(person, audience)).ConfigureAwait(false);
        }
        catch (CloudException error) when (error.Code == CloudErrorCode.WrongCredential)
        {
            // The server no longer accepts this remembered person, so the next question must not
            // offer them again.
            cloud.Device.Change(device => device.People.RemoveAll(each => each.Id == person.Id));
            throw;
        }
    }

    /// <summary>
    /// The stored id counts only while its person is remembered, so forgetting the person also ends
    /// the social login.
    /// </summary>
    private RememberedPerson? LoggedIn() =>
        cloud.Device.Read(device => device.People.Find(each => each.Id == device.SocialPersonId));
}
