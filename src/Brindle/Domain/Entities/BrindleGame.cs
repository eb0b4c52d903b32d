namespace Kestrova.Common.Domain.Entities;

/// <summary>A variant that is offered, and what a game of it costs in chips.</summary>
public sealed record BrindleGame(BrindleGameId Id, string Description, string Name, string ShortName, int Cost);
