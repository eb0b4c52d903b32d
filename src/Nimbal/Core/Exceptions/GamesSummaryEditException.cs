namespace Kestrova.Nimbal.Core.Exceptions;

/// <summary>The all-games totals were named as if they were a game.</summary>
public sealed class GamesSummaryEditException() : ArgumentException("You can not edit games summary directly!");
