using System.Collections;
using Kestrova.Engine;

namespace Pellux.Utils;

/// <summary>Removes its object, now or later.</summary>
public class Destroyer : Component
{
    /// <summary>Seconds until a scheduled removal.</summary>
    public float Timer { get; set; }

    public void ExecuteDestroy() => Object.Destroy();

    public void ScheduleDestroy() => StartRoutine(DestroyLater());

    private IEnumerator DestroyLater()
    {
        yield return new WaitSeconds(Timer);
        ExecuteDestroy();
    }
}
