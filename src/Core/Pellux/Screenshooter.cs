using System.Collections;
using Kestrova.Engine;

namespace Pellux.Utils;

/// <summary>Takes square pictures of its object, off the screen.</summary>
public class Screenshooter : Component
{
    private const int Side = 1080;

    /// <summary>The last picture; the next one replaces it.</summary>
    public Sprite? Result { get; private set; }

    /// <summary>A routine that draws the object once the frame is complete and hands the picture over.</summary>
    public IEnumerator Take(Action<Sprite>? callback)
    {
        yield return WaitEndOfFrame.Instance;
        Result?.Dispose();
        Result = Snapshot.Of(Object, Side, Side);
        callback?.Invoke(Result);
    }

    protected override void OnDestroyed() => Result?.Dispose();
}
