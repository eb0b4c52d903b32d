namespace Kestrova.Core.Scenes;

/// <summary>How far the engine has brought a scene. It is live while it is awake or started.</summary>
public enum SceneState
{
    Loading = 0,
    Awake = 1,
    Started = 2,
    Unloading = 3,
    Disabled = 4,
    Destroyed = 5,
}

/// <summary>Whether a scene is arriving, leaving, or settled.</summary>
public enum TransactionVariant
{
    None = 0,
    In = 1,
    Out = 2,
}
