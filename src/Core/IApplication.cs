namespace Kestrova.Core;

/// <summary>The running application. Its set-up belongs in <see cref="OnCreate"/>, not in the constructor.</summary>
public interface IApplication
{
    /// <summary>Called once, when the application can already be reached through <see cref="KSApplication.Instance"/>.</summary>
    void OnCreate();

    void OnDestroy();

    /// <summary>Called each time the application comes back from a pause.</summary>
    void OnResume();
}
