/*
 * Follows a player's sign-in to the social network on two devices that share a cloud, and the
 * attempts that fail without a server. On starts a game with a folder for each device and one
 * cloud folder for both. The helpers work on the game held in _game, so a test assigns it before
 * calling them. Steps that depend on an answer go through UntilServed, and the dialogs are filled
 * in by typing, where a tab leads to the next field and a return confirms.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.UI.Navigation;
using Kestrova.Common.Presentation.UI.Scenes;
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Core.Localizations;
using Kestrova.Engine;
using Kestrova.Platform.Cloud;
using Kestrova.Platform.Cloud.Local;

namespace Kestrova.Common.Tests.Presentation;

/// <summary>A player who takes his name from the social network, on one device and on the next.</summary>
public sealed class SocialAccountTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("brindle-social-").FullName;
    /// <summary>
    /// Set by each test before a helper is called; the second device replaces the first after that
    /// game has been disposed.
    /// </summary>
    private RunningBrindle _game = null!;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void Whoever_signs_in_is_known_by_that_name_on_his_next_device_and_gets_his_own_back()
    {
        using var server = new ServerProcess().Started();
        using (_game = On("desk"))
        {
            // Kept to show that signing in changes the name but leaves the avatar of the device's
            // own profile.
            var own = Profile();
            OpenEditor();
            BeginSignIn().Host.Type("Ada\tada@example.org\tsecret\r");
            _game.UntilServed(static () => Shows(StringId.MenuLobby)).UntilHome();
            Assert.Equal(("Ada", own.AvatarUrl), (Profile().Nickname, Profile().AvatarUrl));
            Assert.Empty(_game.Faults);
        }

        // A new device with an empty player folder but the same cloud, so the account made on the
        // first one can be found.
        using (_game = On("laptop"))
        {
            var own = Profile();
            OpenEditor();
            BeginSignIn();
            Tap(StringId.SignInButton);
            // The account exists already, so the dialog was switched to signing in and asks for
            // address and password only. The step lets it change its fields before the typing
            // starts.
            _game.Host.Step().Type("ada@example.org\tsecret\r");
            _game.UntilServed(static () => Shows(StringId.MenuLobby)).UntilHome();
            Assert.Equal("Ada", Profile().Nickname);

            OpenEditor();
            _game.UntilServed(static () => Shows(StringId.ProfileFacebookOffButton));
            Tap(StringId.ProfileFacebookOffButton);
            _game.UntilServed(static () => Shows(StringId.LoginFacebookButton));
            // Signing out must restore the name and avatar that this device had before, not those
            // of the first device.
            Assert.Equal((own.Nickname, own.AvatarUrl), (Profile().Nickname, Profile().AvatarUrl));
            Assert.Empty(_game.Faults);
        }
    }

    [Fact]
    public void Whoever_greets_the_game_without_a_server_is_told_and_stays_who_he_is()
    {
        using (_game = On("desk"))
        {
            BrindleNavigator.Instance.OpenWhoAreYouDialog();
            _game.UntilOpen(WhoAreYouDialogScene.Endpoint).Host.Run(0.5f);
            // With no server process started, saving cannot succeed, and the player must be told
            // so.
            Tap(StringId.WhoAreYouSaveButton);
            UntilTold();

            // Leaving the sign-in with Escape brings no message, only the way back to the
            // question.
            BeginSignIn().Host.Press(Key.Escape);
            _game.UntilOpen(WhoAreYouDialogScene.Endpoint);

            BeginSignIn().Host.Type("Ada\tada@example.org\tsecret\r");
            UntilTold();
            Assert.False(new FacebookRepository().IsLoggedIn());
        }
    }

    /// <summary>The button rests until an earlier attempt has come to its end.</summary>
    private RunningBrindle BeginSignIn()
    {
        _game.UntilServed(static () => Shows(StringId.LoginFacebookButton)).UntilServed(() =>
        {
            // Taps again on each pass, since a resting button does not respond. Once the dialog is
            // on top the tapping stops.
            if (_game.Top != IdentityDialogScene.Endpoint)
                Tap(StringId.LoginFacebookButton);
            return _game.Top == IdentityDialogScene.Endpoint;
        });
        return _game.UntilOpen(IdentityDialogScene.Endpoint);
    }

    private void UntilTold()
    {
        // The message comes only after the attempt has failed, so it is first awaited with
        // UntilServed and then until it is ready for a tap.
        _game.UntilServed(() => _game.Top == MessageBoxDialogScene.Endpoint);
        _game.UntilOpen(MessageBoxDialogScene.Endpoint);
        Assert.True(Shows(StringId.ProfileNotSavedTitle));
        Tap(StringId.OkButton);
        _game.UntilOpen(WhoAreYouDialogScene.Endpoint).Host.Run(0.5f);
    }

    /// <summary>Each device has player data of its own, and all of them the same cloud.</summary>
    private RunningBrindle On(string device) => new RunningBrindle(Path.Combine(_folder, device), prepare: _ =>
        CloudPlatform.Device = new LocalCloud(Path.Combine(_folder, "cloud"), Path.Combine(_folder, device, "account"))).UntilHome();

    /// <summary>
    /// Asks for the profile anew each time and keeps the game running until the answer is there, so
    /// reading Result does not block.
    /// </summary>
    private PlayerProfile Profile()
    {
        var profile = new PlayersRepository().GetPlayerProfile(LoadingMode.Remote, null);
        _game.UntilServed(() => profile.IsCompleted);
        return profile.Result!;
    }

    private void OpenEditor()
    {
        BrindleNavigator.Instance.OpenProfileEditor();
        _game.UntilOpen(EditMyProfileScene.Endpoint).Host.Run(0.5f);
    }

    private static bool Shows(StringId text) => FindLabel(text) is not null;

    /// <summary>
    /// Relies on the label being visible: without a match there is nothing to tap. Callers
    /// therefore wait for the text or its scene first.
    /// </summary>
    private void Tap(StringId text) => _game.Host.Tap(FindLabel(text)!);

    /// <summary>
    /// Searches all loaded scenes, not just the topmost, and returns the last visible label with
    /// this text, or null if there is none.
    /// </summary>
    private static TextLabel? FindLabel(StringId text) => SceneLoader.Loaded.SelectMany(static scene => scene.Roots)
        .SelectMany(static root => root.GetInChildren<TextLabel>())
        .LastOrDefault(label => label.IsActiveAndEnabled && label.Object.IsActiveInHierarchy && label.Text == text.ToText());
}
