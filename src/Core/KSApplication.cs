using Kestrova.Engine;
using Kestrova.Engine.Tasks;

namespace Kestrova.Core;

/// <summary>Starts the application object and leads everybody to it.</summary>
public static class KSApplication
{
    private static KSApplicationHandler? s_handler;

    /// <summary>The running application; none before its start and after its end.</summary>
    public static IApplication? Instance => s_handler is { IsDestroyed: false } handler ? handler.App : null;

    public static Component? Handler => s_handler;

    public static void Initialize<T>() where T : IApplication, new()
    {
        if (Instance is not null)
            throw new InvalidOperationException("Application already initialized!");

        MainThreadDispatcher.Initialize();
        var application = new T();
        s_handler = KSApplicationHandler.Create(application);
        application.OnCreate();
    }
}
