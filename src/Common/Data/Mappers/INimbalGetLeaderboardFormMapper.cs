using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Common.Data.Mappers;

/// <summary>Tells the back end which players a game wants to see.</summary>
public interface INimbalGetLeaderboardFormMapper<in TProperties>
{
    LeaderboardSettings Map(TProperties properties);
}
