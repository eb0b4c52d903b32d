namespace Kestrova.Engine;

/// <summary>A soft shadow below a panel: how far down it falls and how wide it spreads.</summary>
public sealed record Shadow(Color Color, float OffsetY, float Blur);
