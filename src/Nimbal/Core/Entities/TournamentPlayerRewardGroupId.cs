namespace Kestrova.Nimbal.Core.Entities;

/// <summary>Groups the rewards of one place.</summary>
public readonly record struct TournamentPlayerRewardGroupId(
    string UserId, string TournamentId, string TournamentSeasonId, string GameId, string GamePropertyId, int Place);
