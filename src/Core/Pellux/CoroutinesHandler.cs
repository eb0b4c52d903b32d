using System.Globalization;
using Kestrova.Engine;

namespace Pellux.Threads;

/// <summary>An object of its own for routines that must outlive their scene, with the pauses and focus changes of the game.</summary>
public class CoroutinesHandler : Component
{
    public Action<bool>? OnApplicationPauseListener { get; set; }

    public Action<bool>? OnApplicationFocusListener { get; set; }

    public static CoroutinesHandler Create()
    {
        var holder = new SceneObject("KS.CoroutinesHandler-" + WallClock.Now.ToString(CultureInfo.CurrentCulture));
        return holder.Add<CoroutinesHandler>();
    }

    public void Destroy()
    {
        OnApplicationPauseListener = null;
        OnApplicationFocusListener = null;
        Object.Destroy();
    }

    protected override void OnCreated() => Object.KeepAcrossScenes();

    protected override void OnPauseChanged(bool paused) => OnApplicationPauseListener?.Invoke(paused);

    protected override void OnFocusChanged(bool focused) => OnApplicationFocusListener?.Invoke(focused);
}
