namespace Kestrova.Common.Domain.Entities;

/// <summary>Why a game can't begin.</summary>
public enum StartGameError
{
    None = 0,
    NotEnoughBalance = 1,

    /// <summary>The player has too few chips, and nobody can be asked for more.</summary>
    NoInternetConnection = 2,
    GameNotFound = 3,
}
