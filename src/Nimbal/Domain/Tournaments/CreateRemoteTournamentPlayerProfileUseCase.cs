/*
 * Sends one season player and their result to the cloud through LocalRows.Push, which turns
 * exceptions into -1 and so into false here. Read gathers the profile and the result and replaces
 * a result that fails its check. The local marks are cleared only after the sending has succeeded.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Core.Logging;
using Kestrova.Nimbal.Core.Time;
using Kestrova.Nimbal.Data.Tournaments.Local;
using Kestrova.Nimbal.Data.Tournaments.Remote;

namespace Kestrova.Nimbal.Domain.Tournaments;

/// <summary>Who is sent, in which season, and whether the server's clock gives the time of joining.</summary>
public readonly record struct CreateRemoteTournamentPlayerProfileUseCaseArgs(
    string UserId, string TournamentId, string SeasonId, bool InvalidateJoinedAt);

/// <summary>Sends a season's player with their result to the cloud, without statistics; false when it failed.</summary>
public interface ICreateRemoteTournamentPlayerProfileUseCase : IAsyncCommand<bool, CreateRemoteTournamentPlayerProfileUseCaseArgs>;

/// <inheritdoc cref="ICreateRemoteTournamentPlayerProfileUseCase"/>
public sealed class CreateRemoteTournamentPlayerProfileUseCase(
    ILocalTournamentsPlayersRepository localPlayers,
    ILocalTournamentsPlayersProfilesRepository localProfiles,
    ILocalTournamentsPlayersResultsRepository localResults,
    IRemoteTournamentsPlayersProfilesRepository remoteProfiles)
    : ICreateRemoteTournamentPlayerProfileUseCase
{
    /// <summary>
    /// Read runs twice, once to see whether there is something to send and once for the sending
    /// itself; a reset made the first time is found in place the second time. There is always one
    /// record or an exception, so the empty callback for clean rows is not reached. The statistics
    /// list is sent empty.
    /// </summary>
    public async Task<bool> Execute(CreateRemoteTournamentPlayerProfileUseCaseArgs args) => await LocalRows.Push(
        () => new[] { Read(args) },
        records => remoteProfiles.CreateOrUpdateRemoteTournamentPlayerProfile(
            new(records[0].Profile.TournamentPlayer, []), records[0].Result.Result, args.InvalidateJoinedAt),
        records =>
        {
            // Player and result carry separate marks, so both have to be settled.
            localPlayers.SetDirty(args.UserId, args.TournamentId, args.SeasonId, isDirty: false);
            // Passes on the very result that was sent, not one read anew.
            localResults.ConfirmPushed([records[0].Result]);
        },
        () => { },
        NBLog.LogError) == 0;

    private (LocalTournamentPlayerProfile Profile, LocalTournamentPlayerResult Result) Read(
        CreateRemoteTournamentPlayerProfileUseCaseArgs args)
    {
        if (localProfiles.GetLocalTournamentPlayerProfile(args.TournamentId, args.SeasonId, args.UserId) is not { } profile
            || localResults.GetLocalTournamentPlayerResult(args.UserId, args.TournamentId, args.SeasonId) is not { } result)
        {
            // Thrown inside the push, so it is logged and the caller gets false.
            throw new InvalidOperationException("Both Player profile and Player result are required!");
        }

        // Only the result is checked here; the profile goes out as read.
        return (profile, LocalTournamentPlayerResultAuthenticator.IsAuthentic(result) ? result : Reset(args));
    }

    /// <summary>A result that was changed by hand begins anew.</summary>
    private LocalTournamentPlayerResult Reset(CreateRemoteTournamentPlayerProfileUseCaseArgs args)
    {
        var now = UnixTime.GetUnixTimestamp();
        var result = new TournamentPlayerResult(
            args.UserId, args.TournamentId, args.SeasonId, TournamentPlayerResultState.Pending, now, now);
        // The token has to be made from the same result that is stored, or the next Read would
        // reset it again. It is marked dirty as a change not yet sent.
        localResults.AddOrUpdate([new(result, LocalTournamentPlayerResultAuthenticator.CreateToken(result), IsDirty: true)]);
        // Read back, so that sending and confirming work with the row as the repository holds it.
        return localResults.GetLocalTournamentPlayerResult(args.UserId, args.TournamentId, args.SeasonId)
            ?? throw new InvalidOperationException("Unexpected behaviour!");
    }
}
