namespace Kestrova.Common.Domain.Entities.Game;

/// <summary>Who won a round, why, and what for.</summary>
public sealed record EndRoundResult(EndRoundReasonVariant Reason, string WinnerId, int WinnerScore);
