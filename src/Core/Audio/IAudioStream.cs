namespace Kestrova.Core.Audio;

/// <summary>The sound effects of one area, switched together.</summary>
public interface IAudioStream
{
    /// <summary>A muted stream keeps running silently.</summary>
    void SetMuted(bool streamMuted);

    /// <summary>A disabled stream plays nothing.</summary>
    void SetEnabled(bool streamEnabled);
}
