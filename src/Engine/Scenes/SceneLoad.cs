namespace Kestrova.Engine;

/// <summary>A scene on its way in. With <see cref="AllowActivation"/> off it is built and then waits.</summary>
public sealed class SceneLoad : AsyncOperation
{
    private bool _built;
    private bool _allowActivation = true;

    internal SceneLoad(Scene scene) => Scene = scene;

    public Scene Scene { get; }

    public bool AllowActivation
    {
        get => _allowActivation;
        set
        {
            _allowActivation = value;
            TryActivate();
        }
    }

    internal void WaitForActivation()
    {
        (_built, Progress) = (true, 0.9f);
        TryActivate();
    }

    private void TryActivate()
    {
        if (!_built || !_allowActivation || IsDone)
            return;
        Scene.Activate();
        Complete();
    }
}
