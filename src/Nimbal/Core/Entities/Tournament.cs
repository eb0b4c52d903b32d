namespace Kestrova.Nimbal.Core.Entities;

/// <summary>A tournament and the latest season known of it.</summary>
public readonly record struct Tournament(
    string Id, string Class, string Family, bool IsActive, TournamentSeason? LastSeason)
{
    public bool Equals(Tournament other) => Id == other.Id;

    public override int GetHashCode() => HashCode.Combine(Id);
}
