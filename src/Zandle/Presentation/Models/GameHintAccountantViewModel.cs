namespace Kestrova.Zandle.Presentation.Models;

/// <summary>What a hint button shows: the uses left, and whether the next one needs an ad that adds more of them.</summary>
public sealed record GameHintAccountantViewModel(int Balance, bool IsAvailable, bool IsRequiredAd, int AdFillCount);
