/*
 * Stores tournament rewards locally in their plain form, each marked dirty, and with a computed
 * token only when the caller asks for one.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Data.Tournaments.Local;

namespace Kestrova.Nimbal.Domain.Tournaments;

/// <summary>The rewards to store.</summary>
public readonly record struct SaveTournamentPlayerRewardsUseCaseArgs(
    IReadOnlyList<TournamentPlayerReward> TournamentPlayerRewards, bool EncryptWithToken);

/// <summary>Stores rewards for the next push.</summary>
public interface ISaveTournamentPlayerRewardsUseCase : ICommand<int, SaveTournamentPlayerRewardsUseCaseArgs>;

/// <inheritdoc cref="ISaveTournamentPlayerRewardsUseCase"/>
public sealed class SaveTournamentPlayerRewardsUseCase(ILocalTournamentsPlayersRewardsRepository localRewards)
    : ISaveTournamentPlayerRewardsUseCase
{
    public int Execute(SaveTournamentPlayerRewardsUseCaseArgs args)
    {
        // The conversion comes first because the token is made from the plain form, the same
        // object that goes into the row. A token made from anything else might not match when the
        // row is checked before a push.
        localRewards.AddOrReplace(args.TournamentPlayerRewards
            .Select(reward => new PlainTournamentPlayerReward(reward))
            .Select(reward => new LocalPlainTournamentPlayerReward(
                reward,
                args.EncryptWithToken ? LocalTournamentPlayerRewardAuthenticator.CreateToken(reward) : string.Empty,
                IsDirty: true)));
        return 0;
    }
}
