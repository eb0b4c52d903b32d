/*
 * Fetches one tournament's schedule from the cloud and stores it locally, leaving the local copy
 * untouched when no confirmed one arrives.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Data.Tournaments.Local;
using Kestrova.Nimbal.Data.Tournaments.Remote;

namespace Kestrova.Nimbal.Domain.Tournaments;

/// <summary>Which tournament's schedule is pulled.</summary>
public readonly record struct PullTournamentScheduleUseCaseArgs(string TournamentId);

/// <summary>Copies a schedule from the cloud; false when there is none.</summary>
public interface IPullTournamentScheduleUseCase : IAsyncCommand<bool, PullTournamentScheduleUseCaseArgs>;

/// <inheritdoc cref="IPullTournamentScheduleUseCase"/>
public sealed class PullTournamentScheduleUseCase(
    IRemoteTournamentsSchedulesRepository remoteSchedules, ITournamentsSchedulesRepository localSchedules)
    : IPullTournamentScheduleUseCase
{
    public async Task<bool> Execute(PullTournamentScheduleUseCaseArgs args)
    {
        // The pattern rejects both null and a dirty schedule, so past this check the schedule is
        // present and confirmed. False therefore covers either case, while errors of the
        // repository reach the caller.
        if (await remoteSchedules.GetRemoteTournamentSchedule(args.TournamentId) is not { IsDirty: false } schedule)
            return false;

        localSchedules.AddOrUpdateTournamentSchedule(schedule.Schedule);
        return true;
    }
}
