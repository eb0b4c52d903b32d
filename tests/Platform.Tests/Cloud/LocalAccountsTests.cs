/*
 * Checks the accounts of the local cloud: linking identities, signing in on several devices,
 * deletion, lost answers and what is stored. A SharedCloud stands for the server, and named
 * devices such as phone and tablet are taken from it. Tests first get a credential from the
 * identity dialog through Google, then pass it to Link or SignIn, which are separate steps.
 * Refused turns the expected failure into its error code.
 */
using Kestrova.Platform.Cloud;
using static Kestrova.Platform.Tests.Cloud.DeviceSteps;

namespace Kestrova.Platform.Tests.Cloud;

public sealed class LocalAccountsTests : IDisposable
{
    private static readonly RegisterIdentity s_ada = new("Ada", "ada@example.org", "correct horse");
    /// <summary>
    /// The address differs from the registered one in case only, so tests that use it also show
    /// that case does not matter there.
    /// </summary>
    private static readonly EnterIdentity s_adaAgain = new("ADA@example.org", "correct horse");

    /// <summary>
    /// xUnit creates a new instance of the class for each test, so no accounts carry over between
    /// them.
    /// </summary>
    private readonly SharedCloud _cloud = new();

    public void Dispose() => _cloud.Dispose();

    [Fact]
    public async Task A_linked_identity_leads_a_second_device_to_the_same_account()
    {
        var phone = await _cloud.SignedIn();
        var id = phone.Id();
        await phone.Accounts.Link(await phone.Google(s_ada));

        var tablet = await _cloud.SignedIn("tablet");
        var credential = await tablet.Google(s_adaAgain);
        // The tablet has an account of its own by now, and the identity already belongs to the
        // phone's. Linking is refused, and only an explicit sign-in changes the account.
        Assert.Equal(CloudErrorCode.CredentialAlreadyInUse, await Refused(() => tablet.Accounts.Link(credential)));
        await tablet.Accounts.SignIn(credential);

        Assert.Equal((id, "Ada"), (tablet.Id(), tablet.Accounts.Current!.Identities[0].DisplayName));
        // Asking for the tablet anew must give the same account, so the sign-in was stored.
        Assert.Equal(id, _cloud.Device("tablet").Id());
    }

    [Fact]
    public async Task Nobody_enters_an_account_without_its_own_credential()
    {
        var phone = await _cloud.SignedIn();
        var credential = await phone.Google(s_ada);
        await phone.Accounts.Link(credential);
        await phone.Accounts.Link(new EmailCredential("ada@example.org", "secret"));

        // In order: the right token for another application, an invented token, a Google token
        // offered as a Facebook one, a password wrong only in case, and an unknown address. They
        // share one error code, so the answer does not tell which part was wrong.
        CloudCredential[] wrong =
        [
            credential with { WebClientId = "another application" },
            new GoogleCredential("made up", Client),
            new FacebookCredential(credential.AccountToken),
            new EmailCredential("ada@example.org", "Secret"),
            new EmailCredential("nobody@example.org", "secret"),
        ];
        var stranger = _cloud.Device("stranger");
        foreach (var each in wrong)
            Assert.Equal(CloudErrorCode.WrongCredential, await Refused(() => stranger.Accounts.SignIn(each)));
        Assert.Null(stranger.Accounts.Current);
        // A wrong password already fails in the dialog, before there is a credential to sign in
        // with.
        await Assert.ThrowsAsync<InvalidOperationException>(() => stranger.Google(s_adaAgain with { Password = "guess" }));

        await stranger.Accounts.SignIn(new EmailCredential("Ada@example.org", "secret"));
        Assert.Equal(phone.Id(), stranger.Id());
    }

    [Fact]
    public async Task Secrets_are_nowhere_in_the_clear()
    {
        var phone = await _cloud.SignedIn();
        var credential = await phone.Google(s_ada);
        await phone.Accounts.Link(credential);
        await phone.Accounts.Link(new EmailCredential("ada@example.org", "battery staple"));

        var files = string.Concat(Directory.GetFiles(_cloud.Folder, "*.json", SearchOption.AllDirectories).Select(File.ReadAllText));
        // Adding the records to the string calls their ToString, so the secrets must be missing
        // from their printed form as well as from the files.
        foreach (var secret in new[] { "correct horse", "battery staple", credential.AccountToken })
            Assert.DoesNotContain(secret, files + credential + s_ada);
    }

    [Fact]
    public async Task A_lost_answer_while_linking_leaves_one_account_with_the_identity()
    {
        var phone = await _cloud.SignedIn();
        var id = phone.Id();
        var credential = await phone.Google(s_ada);
        // The call takes effect and only its answer is lost, so the phone sees a failure although
        // the identity is linked.
        phone.Conditions.FailAtCall(1, CloudErrorCode.Unavailable, afterwards: true);
        Assert.Equal(CloudErrorCode.Unavailable, await Refused(() => phone.Accounts.Link(credential)));

        // Had the link not been made, this credential would not lead back to the same id.
        await phone.Accounts.SignIn(credential);
        Assert.Equal(id, phone.Id());
    }

    [Fact]
    public async Task A_deleted_account_is_gone_on_every_device()
    {
        var phone = await _cloud.SignedIn();
        await phone.Accounts.Link(await phone.Google(s_ada));
        var tablet = _cloud.Device("tablet");
        await tablet.Accounts.SignIn(await tablet.Google(s_adaAgain));
        var id = phone.Id();
        await phone.Accounts.Delete();

        // The tablet learns of the deletion when it next asks for a token, and is signed out by
        // that.
        Assert.Equal(CloudErrorCode.Unauthenticated, await Refused(tablet.Accounts.RefreshToken));
        Assert.Null(tablet.Accounts.Current);
        // Ada has to register again, since her identity went with the account; the new account
        // gets another id.
        await tablet.Accounts.SignIn(await tablet.Google(s_ada));
        Assert.NotEqual(id, tablet.Id());
    }

    [Fact]
    public async Task With_an_account_goes_whoever_could_enter_it()
    {
        var phone = await _cloud.SignedIn();
        await phone.Accounts.Link(await phone.Google(s_ada));
        var tablet = _cloud.Device("tablet");
        await tablet.Accounts.SignIn(await tablet.Google(s_adaAgain));
        // Bob only answers the dialog and does not sign in, so the tablet knows him without an
        // account being involved.
        await tablet.Google(new RegisterIdentity("Bob", "bob@example.org", "battery staple"));

        await phone.Accounts.Delete();
        // The refusal itself is checked elsewhere; the call is here to let the tablet notice the
        // deletion.
        await Refused(tablet.Accounts.RefreshToken);

        var files = string.Concat(Directory.GetFiles(_cloud.Folder, "*.json", SearchOption.AllDirectories).Select(File.ReadAllText));
        Assert.DoesNotContain("ada@example.org", files);
        // Assert.Single runs inside the answer and fails if Ada is still offered beside Bob.
        await tablet.Google(question => new RememberedIdentity(Assert.Single(question.Known).Id)); // Bob
    }

    [Fact]
    public async Task Whoever_registers_again_is_offered_once()
    {
        var phone = await _cloud.SignedIn();
        await phone.Accounts.Link(await phone.Google(s_ada));
        var tablet = _cloud.Device("tablet");
        await tablet.Google(s_adaAgain);
        // The tablet makes no account call after this, so it still remembers the Ada from before
        // when she registers anew.
        await phone.Accounts.Delete();

        await phone.Google(s_ada);
        await tablet.Google(s_adaAgain);

        // The old and the new Ada must have become one entry, or Assert.Single fails.
        await tablet.Google(question => new RememberedIdentity(Assert.Single(question.Known).Id));
    }

    [Fact]
    public async Task A_late_anonymous_sign_in_takes_nobodys_place()
    {
        var phone = _cloud.Device();
        var credential = await phone.Google(s_ada);
        // Only the anonymous sign-in starts under the 200 ms delay. It is lifted at once, so the
        // sign-in with the credential overtakes it.
        phone.Conditions.Delay = TimeSpan.FromMilliseconds(200);
        var late = phone.Accounts.SignInAnonymously();
        phone.Conditions.Delay = TimeSpan.Zero;

        await phone.Accounts.SignIn(credential);
        var id = phone.Id();
        // Proves that the two calls did overlap; otherwise the last assertion would show nothing.
        Assert.False(late.IsCompleted);
        await late;

        Assert.Equal(id, phone.Id());
    }

    [Fact]
    public async Task A_known_person_is_chosen_without_a_password_and_a_cancelled_dialog_signs_nobody_in()
    {
        var phone = await _cloud.SignedIn();
        await phone.Accounts.Link(await phone.Google(s_ada));

        phone = _cloud.Device(); // after a restart
        await phone.Accounts.Reauthenticate(await phone.Google(question => new RememberedIdentity(question.Known.Single().Id)));
        // An answer of null stands for a closed dialog, and no credential comes out of it.
        await Assert.ThrowsAsync<InvalidOperationException>(() => phone.Google(_ => null));
    }
}
