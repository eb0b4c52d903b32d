namespace Kestrova.Zandle.Presentation.Models;

/// <summary>A day's game, and the ad in front of it.</summary>
public sealed record DailyChallengeGameViewModel(GameViewModel Game, InterstitialAdViewModel InterstitialAd);
