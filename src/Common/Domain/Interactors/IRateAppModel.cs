namespace Kestrova.Common.Domain.Interactors;

/// <summary>Remembers when the player was asked to rate the game, and whether they did.</summary>
public interface IRateAppModel
{
    bool IsUserRatedApp { get; set; }

    /// <summary>Notes that the player is being asked now.</summary>
    void UpdateReviewState();
}
