using Kestrova.Engine;

namespace Kestrova.Core.Audio;

/// <summary>The base of a game's sound effects.</summary>
public abstract class AudioStream : Component, IAudioStream
{
    public abstract void SetMuted(bool streamMuted);

    public abstract void SetEnabled(bool streamEnabled);
}
