namespace Kestrova.Common.Presentation.Models.Game;

/// <param name="WaitTimerDuration">How long the result stays open by itself.</param>
public sealed record RoundResultViewModel(
    PlayerRoundResultViewModel MainPlayer, PlayerRoundResultViewModel OpponentPlayer, string Title, string WinCondition, TimeSpan WaitTimerDuration);
