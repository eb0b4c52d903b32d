/*
 * Works with the models and repositories of a running game without touching its screens. A model
 * tells its state through values that can be subscribed to or read with Get. A subscriber gets the
 * current value at once and then the changes, which is why the recorded lists begin with false.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Eco;
using Kestrova.Engine;

namespace Kestrova.Zandle.Tests.Presentation.Shell;

public class SettingsTests
{
    [Fact]
    public void A_setting_follows_its_default_until_the_player_chooses()
    {
        using var game = new RunningGame();
        var eco = game.Application.GetRepositoriesFactory().CreateSettingsRepository().EcoMode();
        var model = game.Application.GetInteractorsFactory().CreateSettingsModel();
        List<bool> seen = [];
        using var subscription = model.IsEcoModeEnabled().Subscribe(seen.Add);

        // Without a choice by the player the default decides, so the eco mode goes on.
        eco.Set(new(OptionState.Enabled, isDefaultValue: true));
        Assert.True(EcoSystem.Instance.IsEcoModeEnabled);
        model.ToggleEcoMode();
        // The toggle stored a choice of the player's own, so the default written again changes
        // nothing: seen has no fourth entry.
        eco.Set(new(OptionState.Enabled, isDefaultValue: true));

        Assert.Equal([false, true, false], seen);
        Assert.False(EcoSystem.Instance.IsEcoModeEnabled);
        // Choice and default are kept under keys of their own, so neither overwrites the other.
        Assert.Equal(("Disabled", "Enabled"), (Preferences.GetString("ks-d-d-s-eco-custom"), Preferences.GetString("ks-d-d-s-eco-default")));
    }

    [Fact]
    public void Internal_testing_is_off_until_it_is_switched_on()
    {
        using var game = new RunningGame();
        var model = game.Application.GetInteractorsFactory().CreateSettingsModel();
        List<bool> seen = [];
        using var subscription = model.IsSandboxModeEnabled().Subscribe(seen.Add);

        model.ToggleSandboxMode();
        model.ToggleSandboxMode();

        Assert.Equal([false, true, false], seen);
    }

    [Fact]
    public void The_player_and_the_account_are_told_once_they_are_loaded()
    {
        using var game = new RunningGame();
        game.UntilSignedIn();
        var model = game.Application.GetInteractorsFactory().CreateSettingsModel();
        // Being signed in is not enough: the model has no user until Initialize has loaded one.
        Assert.Null(model.User().Get());

        model.Initialize();
        game.Host.Until(() => model.User().Get() is not null && model.Credentials().Get() is { IsAnonymous: true });

        Assert.NotEmpty(model.User().Get()!.Name);
    }

    [Fact]
    public void An_edit_of_the_purse_reaches_every_model_that_shows_it()
    {
        using var game = new RunningGame();
        game.UntilSignedIn();
        var factory = game.Application.GetInteractorsFactory();
        using var shown = factory.CreateWalletsModel();
        shown.Initialize();
        game.Host.Until(() => shown.Wallets.Get().Count > 0);
        var before = shown.Wallets.Get()[0].Balance;

        // The edit is made by a second model, so the first can learn of it only from what both
        // share. The amount is added to the balance: 5 would become 8.
        factory.CreateWalletsModel().EditBalance(Kestrova.Zandle.Domain.Entities.ZandleCurrencyId.Lightbulbs, 3);
        game.Host.Until(() => shown.Wallets.Get()[0].Balance != before);

        Assert.Equal(before + 3, shown.Wallets.Get()[0].Balance);
    }
}
