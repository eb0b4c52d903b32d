/*
 * Checks who the player is to the server: the profile, the deletion of an account, a change of
 * host, the import of an old installation and the passport. Nobody signs in explicitly; the first
 * remote request does it. What an old installation left must therefore be in the preferences
 * before that request.
 */
using Kestrova.Common.Data.Cloud;
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Entities;
using Kestrova.Engine;

namespace Kestrova.Common.Tests.Data.Cloud;

public sealed class ProfileTests : IDisposable
{
    private readonly GameWithServer _game = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_changed_profile_is_shown_everywhere_and_keeps_its_country()
    {
        PlayersRepository players = new();
        CloudUsersRepository users = new();
        List<string> seen = [];
        // Listens at another repository than the one that makes the change, so the news has to
        // reach all of them.
        using var screen = new PlayersRepository().OnPlayerProfileChanged().Subscribe(profile => seen.Add($"{profile.Nickname} {profile.Country}"));

        _game.Await(users.UpdateUser("Ada", "fox", "hr"));
        // A null country means unchanged, so "hr" from the first update stays.
        _game.Await(users.UpdateUser("Ada Lovelace", "owl", null));

        Assert.Equal(["Ada hr", "Ada Lovelace hr"], seen);
        var profile = _game.Await(players.GetPlayerProfile(LoadingMode.Remote, null))!;
        Assert.Equal(("Ada Lovelace", "owl", "hr", true), (profile.Nickname, profile.AvatarUrl, profile.Country, profile.IsMe));
        Assert.True(profile.HasCustomChanges);

        // An answer without a result counts as a failure and must not touch the stored profile.
        _game.Road.Trouble = Trouble.NoResult;
        Assert.ThrowsAny<Exception>(() => _game.Await(users.UpdateUser("Nobody", "owl", "de")));
        Assert.Equal("Ada Lovelace", players.GetPlayerProfile(LoadingMode.Local, null).Result!.Nickname);
    }

    [Fact]
    public void Whoever_deletes_himself_is_somebody_new_the_next_time()
    {
        PlayersRepository players = new();
        var before = _game.Await(players.GetPlayerProfile(LoadingMode.Remote, null))!;

        _game.Await(new CloudUsersRepository().DeleteUser());
        // The deleted account's sign-in is no longer used: this request signs in anew and gets
        // another id.
        var after = _game.Await(players.GetPlayerProfile(LoadingMode.Remote, null))!;

        Assert.NotEqual(before.Id, after.Id);
        Assert.Equal(after.Id, ClientData.PlayerId);
    }

    [Fact]
    public void Another_server_asks_who_is_there()
    {
        BrindleHostSettingsRepository hosts = new();
        HostRepository host = new();
        _game.Await(new PlayersRepository().GetPlayerProfile(LoadingMode.Remote, null));
        Assert.True(_game.Await(host.GetHostReachability()));

        hosts.SetActiveHost(_game.Road.Address);
        // Nothing answers at this address. The next request works only because the active host
        // goes before the default one.
        hosts.SetDefaultHost("http://127.0.0.1:1");
        _game.Await(new PlayersRepository().GetPlayerProfile(LoadingMode.Remote, null));
        // Setting the address that was already in use must not create a second user.
        Assert.Single(_game.Road.Calls, static call => call == "/createUser");

        // The same server without the road in between, so its requests no longer appear in Calls.
        hosts.SetActiveHost(_game.Road.Server);
        _game.Await(new PlayersRepository().GetPlayerProfile(LoadingMode.Remote, null));
        hosts.SetActiveHost("http://127.0.0.1:1");
        // An unreachable host gives false, not an exception.
        Assert.False(_game.Await(host.GetHostReachability()));
    }

    [Fact]
    public void An_old_installation_brings_its_chips_along()
    {
        // The 250 chips replace the 1000 that a new player otherwise starts with.
        Preferences.SetInt(ImportDataProvider.PlayerBalanceInt, 250);
        Preferences.SetString(ImportDataProvider.DicesStyle, "Wood|");

        var balance = _game.Await(new BalanceRepository().GetPlayerBalance(LoadingMode.Remote));
        var inventory = _game.Await(new InventoryRepository().GetPlayerInventory(LoadingMode.Remote, null));

        Assert.Equal(250, balance.GetCurrencyAmount(CurrencyId.Chips));
        Assert.Contains(inventory, static item => item.Item.Source == "Wood");
        // The import also moves the amount from the old integer key to the text key, as "250".
        Assert.False(Preferences.HasKey(ImportDataProvider.PlayerBalanceInt));
        Assert.Equal("250", Preferences.GetString(ImportDataProvider.PlayerBalanceLongString));
    }

    [Fact]
    public void While_testing_every_sign_in_makes_a_new_account()
    {
        // The provider isn't given this object, so the two can meet only in the stored settings.
        var settings = new AuthSettingsRepository { IsRandomUserAuthEnabled = true };
        BrindleAuthPassportProvider passports = new();

        var passport = (AuthorizationForm)_game.Await(passports.GetPassport());
        Assert.EndsWith("-sandbox", passport.DeviceId, StringComparison.Ordinal);
        // Sixteen upper-case hexadecimal digits, and ClientData must hold the same id.
        Assert.Matches("^[0-9A-F]{16}$", passport.PlayFabId);
        Assert.Equal(passport.PlayFabId, ClientData.PlayFabId);

        // Takes effect on the provider that already exists: its next passport comes without this
        // id.
        settings.IsIgnorePlayFabAuthEnabled = true;
        Assert.Null(((AuthorizationForm)_game.Await(passports.GetPassport())).PlayFabId);
    }
}
