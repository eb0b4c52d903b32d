namespace Kestrova.Core.Scenes;

/// <summary>Names the scene that a controller belongs to.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class SceneAttributes(string sceneName) : Attribute
{
    public string SceneName { get; } = sceneName;
}
