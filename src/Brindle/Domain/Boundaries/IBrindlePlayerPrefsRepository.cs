namespace Kestrova.Common.Domain.Boundaries;

/// <summary>The player's own card, and small things that are known about him.</summary>
public interface IBrindlePlayerPrefsRepository : IPlayerPrefsRepository
{
    string UserName { get; set; }

    string UserCountry { get; set; }

    string UserAvatar { get; set; }

    int RoundsPlayed { get; set; }

    bool HasSentMessages { get; set; }

    bool IsUserSeenStartChattingHint { get; set; }

    bool IsUserRatedApp { get; set; }

    /// <summary>-1 before the first review.</summary>
    int GamesWonOnLastAppReview { get; set; }

    /// <summary>The room of the game that the player's latest multiplier belongs to, for when he comes back to it.</summary>
    string MultipliedRoom { get; set; }

    /// <summary>What a win in that room is multiplied with.</summary>
    float RoomMultiplier { get; set; }
}
