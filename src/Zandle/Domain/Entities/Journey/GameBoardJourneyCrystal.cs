namespace Kestrova.Zandle.Domain.Entities.Journey;

/// <summary>A crystal of the kind <paramref name="Id"/> lying on the board cell <paramref name="NumberId"/>.</summary>
public sealed record GameBoardJourneyCrystal(int Id, int NumberId);
