namespace Kestrova.Nimbal.Core.Entities;

/// <summary>A tournament's texts in one language and its pictures.</summary>
public readonly record struct TournamentInfo(
    string TournamentId, string Name, string Description, string Announce, string Cover, string Icon, int Priority)
{
    public bool Equals(TournamentInfo other) => TournamentId == other.TournamentId;

    public override int GetHashCode() => HashCode.Combine(TournamentId);
}
