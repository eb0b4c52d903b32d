namespace Kestrova.Core.Audio;

/// <summary>How a note sounds: sines that ring down side by side, with a soft beginning.</summary>
/// <param name="Attack">Seconds in which a note rises.</param>
/// <param name="Partials">The sines of a note.</param>
public sealed record Instrument(float Attack, params Instrument.Partial[] Partials)
{
    /// <summary>A felt mallet on wooden bars.</summary>
    public static Instrument Mallet { get; } = new(0.004f, new(1, 1, 0.16f), new(2, 0.12f, 0.09f), new(3.93f, 0.1f, 0.035f));

    /// <summary>A knuckle on a small wooden box.</summary>
    public static Instrument Wood { get; } = new(0.002f, new(1, 1, 0.028f), new(1.62f, 0.45f, 0.018f), new(2.71f, 0.16f, 0.009f));

    /// <summary>A fingertip on thin glass.</summary>
    public static Instrument Glass { get; } = new(0.006f, new(1, 1, 0.3f), new(2.003f, 0.16f, 0.18f), new(2.76f, 0.07f, 0.1f));

    /// <summary>A piano with felt between hammers and strings.</summary>
    public static Instrument FeltPiano { get; } = new(0.012f, new(1, 1, 1.1f), new(2.001f, 0.3f, 0.7f), new(3.004f, 0.09f, 0.4f), new(4.01f, 0.03f, 0.22f));

    /// <summary>Many strings far away.</summary>
    public static Instrument Strings { get; } = new(1.8f, new(0.9985f, 0.5f, 3.4f), new(1.0015f, 0.5f, 3.6f), new(2.002f, 0.14f, 2.6f), new(3, 0.04f, 1.8f));

    /// <summary>A small music box.</summary>
    public static Instrument Bells { get; } = new(0.004f, new(1, 1, 0.9f), new(3.01f, 0.12f, 0.4f), new(5.4f, 0.03f, 0.12f));

    /// <param name="Ratio">Its frequency as a multiple of the note's.</param>
    /// <param name="Level">Its loudness.</param>
    /// <param name="Decay">Seconds in which it falls to about a third.</param>
    public readonly record struct Partial(float Ratio, float Level, float Decay);
}
