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
    Keypad0,
    Keypad1,
    Keypad2,
    Keypad3,
    Keypad9,
    KeypadPlus,
    KeypadMinus,
}
