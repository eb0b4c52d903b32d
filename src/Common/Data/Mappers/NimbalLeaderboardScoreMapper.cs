using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Common.Data.Mappers;

/// <summary>Reads the score by which a leaderboard ranks.</summary>
public interface INimbalLeaderboardScoreMapper<out TScore>
{
    TScore Map(PropertyValue value);
}

/// <inheritdoc />
/// <remarks>The game names the type in which the back end keeps the score; no other is converted.</remarks>
public sealed class NimbalLeaderboardScoreMapper<TScore> : INimbalLeaderboardScoreMapper<TScore>
{
    public TScore Map(PropertyValue value) => (TScore)value.Value;
}
