/*
 * Plays through signing in, signing out and deleting an account, mostly on the account page of the
 * settings. SettingsOnScreen taps and reads texts as a player would, and its Game carries the host
 * that types, steps frames and waits. Since taps take effect over later frames, an Until usually
 * stands between an action and its check. UntilSignedIn is the shared end of a successful sign-in,
 * and the last test asks IdentityDialog directly, without the settings, to read its answer.
 */
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Common.Presentation.UI.Views.Oxlen;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;
using Kestrova.Platform.Cloud;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Tests.Presentation.Shell;

public class SignInTests
{
    [Fact]
    public void A_guest_makes_an_account_signs_out_and_finds_the_way_back()
    {
        using var settings = new SettingsOnScreen(SettingsPage.Account);
        settings.Tap(StringId.LoginGoogleButton);
        settings.Until("IdentityDialog");
        // Tabs move from field to field and the return submits. The backspace takes the x away
        // again, so "secrex\bt" ends as "secret".
        settings.Game.Host.Type("Ada\tada@example.org\tsecrex\bt\r");
        UntilSignedIn(settings, "Ada");
        var user = settings.UserId();
        Assert.False(settings.Shows(StringId.LoginGoogleButton.ToText()));

        settings.Tap(StringId.LogoutButton);
        // Signing out puts another user in place of Ada. Waiting for the changed id makes the
        // later comparison with `user` prove a return to her account.
        settings.Game.Host.Until(() => settings.Shows(StringId.LoginGoogleButton.ToText()) && settings.UserId() != user);

        settings.Tap(StringId.LoginGoogleButton);
        settings.Until("IdentityDialog");
        settings.TapText("Ada\nada@example.org");
        UntilSignedIn(settings, "Ada");
        Assert.Equal(user, settings.UserId());
        Assert.Empty(settings.Game.Faults);
    }

    [Fact]
    public void A_wrong_password_can_be_put_right()
    {
        using var settings = new SettingsOnScreen(SettingsPage.Account);
        settings.Tap(StringId.LoginFacebookButton);
        settings.Until("IdentityDialog");
        settings.Tap(StringId.SignInButton);
        settings.Game.Host.Step().Type("nobody@example.org\tguess\r");
        settings.Game.Host.Until(() => settings.Shows(StringId.WrongPasswordMessage.ToText()));
        settings.Until("IdentityDialog");
        Assert.True(settings.Shows("nobody@example.org"));

        settings.Tap(StringId.CreateAccountButton);
        // The second tab passes over the address, which the dialog kept from the failed attempt;
        // only name and password are typed.
        settings.Game.Host.Step().Type("Bo\t\tsecret\r");
        UntilSignedIn(settings, "Bo");
    }

    [Fact]
    public void Who_deletes_an_account_is_told_why_he_signs_in_again()
    {
        using var settings = new SettingsOnScreen(SettingsPage.Account);
        settings.Tap(StringId.LoginGoogleButton);
        settings.Until("IdentityDialog");
        Assert.False(settings.Shows(StringId.DeleteAccountSignInMessage.ToText()));
        settings.Game.Host.Type("Ada\tada@example.org\tsecret\r");
        UntilSignedIn(settings, "Ada");

        settings.Tap(StringId.DeleteAccountButton);
        settings.Until("MessageBoxDialog");
        settings.Tap(StringId.DeleteButton);
        settings.Until("IdentityDialog");
        Assert.True(settings.Shows(StringId.DeleteAccountSignInMessage.ToText()));
    }

    [Fact]
    public void Leaving_the_dialog_leaves_the_guest_as_is()
    {
        using var settings = new SettingsOnScreen(SettingsPage.Account);
        var user = settings.UserId();
        settings.Tap(StringId.LoginGoogleButton);
        settings.Until("IdentityDialog");
        settings.Game.Host.Press(Key.Escape);
        settings.Until("Settings");

        settings.Game.Host.Run(1);
        Assert.True(settings.Shows(StringId.LoginGoogleButton.ToText()));
        Assert.Equal(user, settings.UserId());
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void What_is_done_first_counts_when_a_name_is_tapped_and_escape_pressed_while_the_dialog_arrives(bool leavesFirst)
    {
        using var game = new RunningGame();
        game.Play().UntilSignedIn();
        var answer = new IdentityDialog().Ask(new(CloudProviders.Google, [new("1", "Ada", "ada@example.org")], null));
        // Stops as soon as the dialog is on top and in the Started state, so that the inputs below
        // meet it while it is still arriving.
        game.Host.Until(static () => SceneManager.Instance.GetTopNode() is { Endpoint: IdentityDialogScene.Endpoint, State: SceneState.Started });
        var name = game.Scene<IdentityDialogScene>().Object.GetInChildren<SettingsChoiceItemView>().Single();

        if (leavesFirst)
            game.Host.Press(Key.Escape).Tap(name);
        else
            game.Host.Tap(name).Press(Key.Escape);
        game.UntilOpen("Game");

        // The first input decides: with Escape first the answer is null, with the tap first it is
        // the id "1" of the offered Ada, whatever follows.
        Assert.Equal(leavesFirst ? null : new RememberedIdentity("1"), answer.Result);
    }

    private static void UntilSignedIn(SettingsOnScreen settings, string name)
    {
        settings.Until("Settings");
        settings.Game.Host.Until(() => settings.Shows(name) && settings.Shows(StringId.DataSafeMessage.ToText()));
    }
}
