namespace Kestrova.Nimbal.Core.Entities;

/// <summary>How far a season's result has been dealt with.</summary>
public enum TournamentPlayerResultState
{
    Pending = 0,
    Processed = 1,
    Confirmed = 2,
    Failed = 3,
    Unknown = 4,
}
