namespace Kestrova.Zandle.Domain.Entities.Journey;

/// <summary>A kind of crystal and how many of it there are.</summary>
public sealed class JourneyCrystal(int id, int count) : ICloneable
{
    /// <summary>The crystal kind.</summary>
    public int Id { get; } = id;

    public int Count { get; set; } = count;

    public JourneyCrystal Clone() => new(Id, Count);

    object ICloneable.Clone() => Clone();
}
