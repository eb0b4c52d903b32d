namespace Kestrova.Zandle.Presentation.Models;

/// <summary>A kind of crystal and how many of it are still to collect.</summary>
public sealed record JourneyCrystalViewModel(int CrystalId, string CrystalImagePath, int Count);
