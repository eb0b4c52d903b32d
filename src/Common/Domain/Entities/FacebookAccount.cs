namespace Kestrova.Common.Domain.Entities;

/// <summary>The player as the social network knows them.</summary>
public sealed record FacebookAccount(string Id, string Name, string Avatar);
