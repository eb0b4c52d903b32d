namespace Kestrova.Engine;

/// <summary>Fades everything below its object together, and may keep pointers away from it.</summary>
public sealed class CanvasGroup : Component
{
    public float Alpha
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            Changed(layout: false);
        }
    } = 1;

    /// <summary>Fades everything as one picture, so that things do not shine through one another. It costs a layer of its own while it fades.</summary>
    public bool FadesAsOne { get; set; }

    /// <summary>Off: buttons below do not react.</summary>
    public bool Interactable { get; set; } = true;

    /// <summary>Off: pointers pass through to what lies behind.</summary>
    public bool CatchesPointer { get; set; } = true;
}
