namespace Kestrova.Nimbal.Core.Exceptions;

/// <summary>A wallet was asked for more than it holds.</summary>
public sealed class NotEnoughBalanceException(long balance, long delta)
    : ArgumentException($"NotEnoughBalance - Balance:'{balance}'; Delta: '{delta}';");
