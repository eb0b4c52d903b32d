namespace Kestrova.Zandle.Presentation.Models;

/// <summary>A crystal of the kind <paramref name="Id"/> that lies on the digit <paramref name="NumberId"/>.</summary>
public sealed record GameBoardJourneyCrystalViewModel(int Id, int NumberId, string CrystalImagePath);
