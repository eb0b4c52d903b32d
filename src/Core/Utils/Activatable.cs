using Kestrova.Engine;

namespace Kestrova.Core.Utils;

public enum AwakeAction
{
    None = 0,
    Activate = 1,
    Deactivate = 2,
}

/// <summary>Switches its object on and off, the first time when the object is created.</summary>
public class Activatable : Component
{
    public AwakeAction OnAwakeAction { get; set; }

    public void Activate() => Object.SetActive(true);

    public void Deactivate() => Object.SetActive(false);

    protected override void OnCreated()
    {
        if (OnAwakeAction == AwakeAction.Activate)
            Activate();
        else if (OnAwakeAction == AwakeAction.Deactivate)
            Deactivate();
    }
}
