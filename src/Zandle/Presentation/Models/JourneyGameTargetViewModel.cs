namespace Kestrova.Zandle.Presentation.Models;

/// <summary>What a journey level asks for: a score, or crystals.</summary>
public sealed record JourneyGameTargetViewModel(
    int TargetScore,
    List<JourneyCrystalViewModel>? TargetCrystals,
    bool IsScoreGame,
    bool IsCrystalsGame);
