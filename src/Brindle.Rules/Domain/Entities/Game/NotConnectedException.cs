namespace Kestrova.Common.Domain.Entities.Game;

/// <summary>There is no room to do that in.</summary>
public sealed class NotConnectedException : Exception;
