/*
 * Checks how a player's choice, the default and values from the cloud settle what the game uses.
 * Both tests run inside a started game that has reached its home screen, and models and
 * repositories made separately there work on the same stored values.
 */
using Kestrova.Common.Data.Config;
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Data.Settings;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Tests.Presentation;
using Kestrova.Engine;

namespace Kestrova.Common.Tests.Data;

public sealed class SettingsTests : IDisposable
{
    private readonly RunningBrindle _game = new RunningBrindle().UntilHome();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void What_the_player_chose_outlives_a_new_default()
    {
        BrindleSettingsModel settings = new();
        List<bool> seen = [];
        // Listens on another instance than the one that is toggled, so the change has to travel
        // through what they share.
        using var subscription = new BrindleSettingsModel().IsShowPinsEnabled().Subscribe(seen.Add);

        settings.ToggleShowPins();
        // A new default is stored under a key of its own. The player's "Disabled" stays and wins,
        // so the listener hears no third value.
        new BrindleSettingsRepository().ShowPins().Set(new(OptionState.Enabled, isDefaultValue: true));

        Assert.Equal([true, false], seen);
        Assert.Equal("Disabled", Preferences.GetString(BrindleSettingsPrefsKey.ShowingPinsCustomValue));
        Assert.Equal("Enabled", Preferences.GetString(BrindleSettingsPrefsKey.ShowingPinsDefaultValue));
    }

    [Fact]
    public void The_cloud_sets_what_is_offered_and_what_wins()
    {
        BrindleRuntimeConfig.Instance!.GetData().ApplyRemoteConfig(new Dictionary<string, string>
        {
            ["main_menu_items"] = "draw||block",
            ["win_score_five"] = "300",
            ["turn_time"] = "abc",
            ["app_default_pins_enabled"] = "true",
            ["app_default_game_mode"] = "offline",
        });
        BrindleConfigRepository config = new();
        var values = BrindleRuntimeConfig.Instance.GetData();

        Assert.Equal([BrindleGameId.Draw, BrindleGameId.Block], new BrindleGamesRepository().GetBrindleGames().Select(static game => game.Id));
        Assert.Equal([50, 150, 200, 300], config.GetLobbyWinScores());
        // Text that is no number does not throw: "abc" gives a turn time of 0, and "offline" a
        // game mode of -1.
        Assert.Equal((0, -1, false), (values.TurnTime, values.GameMode, config.GetDefaultShowPinsSetting()));

        values.ApplyRemoteConfig(new Dictionary<string, string> { ["main_menu_items"] = "" });
        Assert.Equal("draw||block", values.MainMenuItems);
    }
}
