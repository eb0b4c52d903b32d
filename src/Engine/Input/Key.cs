namespace Kestrova.Engine;

/// <summary>The keys that the games listen to.</summary>
public enum Key
{
    None,
    Escape,
    Enter,
    Space,
    Left,
    Right,
    Up,
    Down,
    Backspace,
    Tab,
    F11,
}
