/*
 * Loads player profiles from the server into the local database, reads them from there, and
 * publishes changes to the profile of this device's player. Read joins the player's row with the
 * stored league, and a null or empty id means this device's player throughout.
 */
using Kestrova.Common.Data.Cloud;
using Kestrova.Common.Data.Database;
using Kestrova.Common.Data.Mappers;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Cloud.Data;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;

namespace Kestrova.Common.Data.Repositories;

/// <inheritdoc />
public sealed class PlayersRepository : IPlayersRepository
{
    /// <summary>
    /// The change signal carries no profile, so each one triggers a fresh read; while no row is
    /// stored, nothing is passed on.
    /// </summary>
    public ISource<PlayerProfile> OnPlayerProfileChanged() =>
        CommonDatabase.Players.OnDataChanged().Map(static () => Read(null)).Filter(static profile => profile is not null).Map(static profile => profile!);

    public async Task<PlayerProfile?> GetPlayerProfile(LoadingMode loadingMode, string? playerId)
    {
        // Only the own profile waits its turn, whether it is asked for by null, empty or its
        // actual id. Other players load at once.
        if (loadingMode == LoadingMode.Remote)
            await (string.IsNullOrEmpty(playerId) || playerId == ClientData.PlayerId ? RequestsInTurn.Profile.Run(() => Load(playerId)) : Load(playerId));
        return Read(playerId);
    }

    private static PlayerProfile? Read(string? playerId)
    {
        var id = string.IsNullOrEmpty(playerId) ? ClientData.PlayerId : playerId;
        return CommonDatabase.Players.SelectPlayer(id) is { } player
            ? PlayerProfileMapper.Map(player, ClientData.PlayerId, CommonDatabase.Leagues.SelectLeague(player.Id))
            : null;
    }

    private static async Task<bool> Load(string? playerId)
    {
        if (await BrindleCloudServices.Players.Get(new(playerId)).Send() is not { IsSuccess: true, Result: { } player })
            return false;

        Save(player);
        return true;
    }

    private static void Save(PlayerData player)
    {
        var isSaved = CacheWriter.Write(() =>
        {
            // With replace off, the league that comes with a profile does not overwrite one stored
            // from the league score.
            if (player.HasLeague)
                CommonDatabase.Leagues.InsertLeague(LeagueEntryMapper.Map(player.League), replace: false);
            CommonDatabase.Players.InsertPlayer(PlayerEntryMapper.Map(player), replace: true);
        });
        // Subscribers are given only the own profile, so saving another player notifies nobody.
        if (isSaved && player.PlayerId == ClientData.PlayerId)
            CommonDatabase.Players.NotifyDataSetChanged();
    }
}
