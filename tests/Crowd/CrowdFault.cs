namespace Kestrova.Crowd;

/// <summary>What no player should live to see.</summary>
internal sealed class CrowdFault(string message) : Exception(message);
