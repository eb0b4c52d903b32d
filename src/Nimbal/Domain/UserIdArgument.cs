namespace Kestrova.Nimbal.Domain;

/// <summary>Names the user for whom records are pushed, pulled or reset.</summary>
public readonly record struct UserIdArgument(string UserId);
