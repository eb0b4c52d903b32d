using System.Collections;

namespace Kestrova.Engine;

/// <summary>Holds a routine back for seconds of scaled time.</summary>
public sealed record WaitSeconds(float Seconds);

/// <summary>Holds a routine back for seconds of real time.</summary>
public sealed record WaitRealSeconds(float Seconds);

/// <summary>Lets a routine go on after everything else of this frame has been stepped and laid out.</summary>
public sealed record WaitEndOfFrame
{
    public static WaitEndOfFrame Instance { get; } = new();
}

/// <summary>A step sequence that keeps a routine waiting, tested once a frame, while its condition asks for it.</summary>
public abstract class WaitCondition : IEnumerator
{
    public object? Current => null;

    protected abstract bool KeepWaiting { get; }

    public bool MoveNext() => KeepWaiting;

    public void Reset()
    {
    }
}

public sealed class WaitUntil(Func<bool> condition) : WaitCondition
{
    protected override bool KeepWaiting => !condition();
}
