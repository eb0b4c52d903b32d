namespace Kestrova.Nimbal.Features.Initialization;

/// <summary>The ids of the games that keep saves and statistics.</summary>
public sealed record GamesConfigurationAsset(IReadOnlyList<string> Games);
