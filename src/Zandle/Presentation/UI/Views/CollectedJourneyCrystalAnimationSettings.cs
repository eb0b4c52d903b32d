using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>Where collected crystals of one kind fly to, and the pictures that fly.</summary>
public sealed record CollectedJourneyCrystalAnimationSettings(
    int CrystalId, Transform Target, IReadOnlyList<JourneyCrystalProjectile> CrystalProjectiles);
