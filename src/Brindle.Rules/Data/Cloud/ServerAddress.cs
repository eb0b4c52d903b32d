namespace Kestrova.Common.Data.Cloud;

/// <summary>Where on this machine a server listens, and which process it is.</summary>
public sealed record ServerAddress(int Port, int ProcessId);
