using Kestrova.Engine;

namespace Kestrova.Core;

/// <summary>Keeps the application alive across scenes and tells it about its resumes and its end.</summary>
public class KSApplicationHandler : Component
{
    public IApplication? App { get; set; }

    public static KSApplicationHandler Create(IApplication application)
    {
        var holder = new SceneObject("KS.ApplicationHandler");
        holder.KeepAcrossScenes();
        return holder.Add<KSApplicationHandler>(handler => handler.App = application);
    }

    protected override void OnPauseChanged(bool paused)
    {
        if (!paused)
            App?.OnResume();
    }

    protected override void OnDestroyed() => App?.OnDestroy();
}
