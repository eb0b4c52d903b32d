/*
 * Runs sign-in against the cloud that CloudGame controls: the anonymous start, linking with Google
 * or Facebook, restarts, lost connections, log-out and deletion. A social sign-in takes two steps:
 * a gateway turns the answer of the device's identity dialog into a token, and Authorization
 * exchanges that token for an account. The dialog hangs on CloudPlatform.Device, so Answer has to
 * set it before a gateway is asked to sign in. The picture tests at the end need no cloud and only
 * compare addresses.
 */
using Kestrova.Nimbal.Core.Cloud;
using Kestrova.Nimbal.Core.Cloud.Exceptions;
using Kestrova.Nimbal.Data.Facebook;
using Kestrova.Nimbal.Data.Google;
using Kestrova.Platform.Cloud;

namespace Kestrova.Nimbal.Tests.Core.Cloud;

public sealed class CloudSignInTests : IDisposable
{
    private const string Client = "web-client";
    /// <summary>
    /// Both identities share email and password. This one also carries a name, which the profile
    /// must show later, while s_adaAgain enters the existing account.
    /// </summary>
    private static readonly RegisterIdentity s_ada = new("Ada", "ada@example.org", "secret");
    private static readonly EnterIdentity s_adaAgain = new("ada@example.org", "secret");

    private readonly CloudGame _game = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Google_is_linked_to_the_anonymous_account_and_leads_another_device_to_it()
    {
        _game.SignedIn();
        var anonymous = _game.Authorization.GetAuthToken()!.Value;
        Assert.Equal(AuthMethod.Anonymously, anonymous.Method);
        // Linking keeps the user id and changes only the method, so progress made anonymously
        // stays with the player.
        Assert.Equal(new AuthToken(anonymous.UserId, AuthMethod.Google), SignInWithGoogle(s_ada));
        Assert.Equal(("Ada", "ada@example.org"), (_game.Authorization.GetAuthProfile().Name, _game.Authorization.GetAuthProfile().Email));

        // The tablet starts with an anonymous account of its own. Google already belongs to the
        // first account there, so signing in must switch to that user id instead of linking the
        // new one.
        _game.Use("tablet").SignedIn();
        Assert.NotEqual(anonymous.UserId, _game.Authorization.GetAuthToken()!.Value.UserId);
        Assert.Equal(new AuthToken(anonymous.UserId, AuthMethod.Google), SignInWithGoogle(s_adaAgain));
    }

    [Fact]
    public void A_restart_finds_the_account_again_and_refreshes_its_token_once()
    {
        var account = _game.SignedIn().Authorization.GetAuthToken();
        _game.Use("phone");
        Assert.Null(_game.Authorization.GetAuthToken());
        _game.SignedIn();
        // Counted after the first sign-in that follows the restart, so the second SignedIn has to
        // manage without a single further cloud call.
        var calls = _game.Conditions.Calls;
        _game.SignedIn();

        Assert.Equal((account, calls), (_game.Authorization.GetAuthToken(), _game.Conditions.Calls));
    }

    [Fact]
    public void The_cloud_gone_in_the_middle_of_linking_changes_nothing()
    {
        var account = _game.SignedIn().Authorization.GetAuthToken();
        // Fetched while still online, so that the failure below falls into the linking and not
        // into the account picker. The same token then serves for the retry.
        var token = AccountToken(s_ada);
        _game.Conditions.IsOffline = true;
        Assert.Throws<CloudException>(() => _game.Wait(_game.Authorization.SignInWithGoogle(token, Client)));
        Assert.Equal(account, _game.Authorization.GetAuthToken());

        _game.Conditions.IsOffline = false;
        Assert.Equal(account!.Value.UserId, _game.Wait(_game.Authorization.SignInWithGoogle(token, Client)).UserId);
    }

    [Fact]
    public void A_deleted_or_left_account_signs_nobody_in()
    {
        _game.SignedIn();
        _game.Authorization.LogOut();
        // A second log-out with nobody signed in must pass without an exception.
        _game.Authorization.LogOut();
        Assert.False(_game.Authorization.IsAuthorized());
        Assert.Throws<NotAuthorizedInCloudException>(() => _game.Wait(_game.Authorization.ReauthenticateWithEmail("a", "b")));
        Assert.Throws<NotAuthorizedInCloudException>(() => _game.Wait(_game.Authorization.DeleteAccount()));

        _game.SignedIn();
        Assert.True(_game.Wait(_game.Authorization.DeleteAccount()));
        Assert.Null(_game.Authorization.GetAuthToken());
    }

    [Fact]
    public void The_social_network_gives_a_token_and_a_profile()
    {
        _game.SignedIn();
        var gateway = new FacebookGateway();
        // A profile can be had only after a Facebook sign-in, and a sign-in whose dialog gives no
        // answer has to fail too.
        Assert.Throws<NotSupportedException>(() => _game.Wait(gateway.GetFacebookProfile()));
        Answer(null);
        Assert.ThrowsAny<Exception>(() => _game.Wait(gateway.SignIn()));

        Answer(s_ada);
        var token = _game.Wait(gateway.SignIn());
        Assert.Equal(AuthMethod.Facebook, _game.Wait(_game.Authorization.SignInWithFacebook(token)).Method);
        var profile = _game.Wait(gateway.GetFacebookProfile());
        Assert.Equal(("Ada", ""), (profile.Name, profile.Avatar));
    }

    [Fact]
    public void A_cancelled_account_picker_fails_the_sign_in_with_its_reason()
    {
        _game.SignedIn();
        Answer(null);
        // Assert.Throws accepts only the exact type Exception, so a derived one would fail here
        // even with the right message.
        Assert.Equal("Sign-in was cancelled", Assert.Throws<Exception>(() => _game.Wait(new GoogleGateway().SignIn(Client))).Message);
    }

    /// <summary>
    /// The three cases are an address without a size, which gets one appended, one with another
    /// size, which is replaced in front of the query, and one that is already right and stays
    /// unchanged.
    /// </summary>
    [Theory]
    [InlineData("https://pictures.example/a/photo", "https://pictures.example/a/photo=s256-c")]
    [InlineData("https://pictures.example/a/photo=s96-c?x=1", "https://pictures.example/a/photo=s256-c?x=1")]
    [InlineData("https://pictures.example/a/photo=s256-c", "https://pictures.example/a/photo=s256-c")]
    public void A_google_picture_is_asked_for_in_256_pixels(string address, string expected) =>
        Assert.Equal(expected, new GoogleAvatarQualityCorrector(256).Correct(new Uri(address)).AbsoluteUri);

    /// <summary>
    /// The width of 50 is replaced and the missing height added, while id stays in its place.
    /// </summary>
    [Fact]
    public void A_facebook_picture_keeps_its_other_parameters() => Assert.Equal(
        "https://graph.example/me/picture?id=7&width=256&height=256",
        new FacebookAvatarQualityCorrector(256).Correct(new Uri("https://graph.example/me/picture?id=7&width=50")).AbsoluteUri);

    /// <summary>
    /// The answer holds for each later dialog until the next call; null plays a user who cancels.
    /// </summary>
    private static void Answer(IdentityAnswer? answer) =>
        CloudPlatform.Device.IdentityDialog = new AnsweringDialog { Answer = _ => answer };

    private string AccountToken(IdentityAnswer answer)
    {
        Answer(answer);
        return _game.Wait(new GoogleGateway().SignIn(Client));
    }

    private AuthToken SignInWithGoogle(IdentityAnswer answer) =>
        _game.Wait(_game.Authorization.SignInWithGoogle(AccountToken(answer), Client));
}
