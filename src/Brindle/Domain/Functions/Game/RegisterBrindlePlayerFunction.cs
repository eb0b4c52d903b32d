/*
 * Gathers the player's profile, the device's own player data and the two active styles, and hands
 * them to the game repository as one set of player properties. The loading mode only decides how
 * the profile is fetched.
 */
using Kestrova.Common.Data.Players;
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Extentions;
using Kestrova.Engine;

namespace Kestrova.Common.Domain.Functions.Game;

/// <inheritdoc cref="IRegisterBrindlePlayerFunction"/>
public sealed class RegisterBrindlePlayerFunction(
    IGameRepository gameRepository, IPlayersRepository playersRepository, IBrindleSettingsRepository settingsRepository) : IRegisterBrindlePlayerFunction
{
    public RegisterBrindlePlayerFunction() : this(new GameRepository(), new PlayersRepository(), new BrindleSettingsRepository())
    {
    }

    public async Task Execute(LoadingMode loadingMode)
    {
        var profile = await playersRepository.GetPlayerProfile(loadingMode, null);
        var unsigned = LocalPlayer.Current;
        // Name and avatar fall back on null or empty text, but Country only on null: a profile
        // with both Nickname and Country empty gives the local name and an empty country. With no
        // profile, the ids are empty and the creation time is now.
        gameRepository.SetPlayerProperties(
            profile?.UserId ?? "",
            profile?.Id ?? "",
            profile is { Nickname.Length: > 0 } ? profile.Nickname : unsigned.Name,
            profile is { AvatarUrl.Length: > 0 } ? profile.AvatarUrl : unsigned.Avatar,
            profile?.Country ?? unsigned.Country,
            settingsRepository.ActiveBrindleStyle().Get().Value,
            settingsRepository.ActiveApplicationStyle().Get().Value,
            (profile?.CreatedAt ?? WallClock.UtcNow).ToUnixTimestamp());
    }
}
