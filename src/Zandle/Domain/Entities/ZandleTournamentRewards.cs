using Kestrova.Common.Domain.Entities;

namespace Kestrova.Zandle.Domain.Entities;

/// <summary>The pages that announce what a player has won.</summary>
/// <param name="IsEmpty">There was no trophy, and the only page says so.</param>
public sealed record ZandleTournamentRewards(List<Illustration> Illustrations, bool IsEmpty);
