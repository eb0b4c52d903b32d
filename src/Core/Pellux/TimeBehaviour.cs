/*
 * Copies TimeSpeed to the engine's time scale on every update, then lets the keys change it.
 * Turning the component off restores normal speed but keeps TimeSpeed, which applies again once
 * updates resume.
 */
using Kestrova.Engine;

namespace Pellux.Utils;

/// <summary>Lets a developer slow the game down or speed it up from the keypad.</summary>
public class TimeBehaviour : Component
{
    public float TimeSpeed { get; set; } = 1;

    protected override void OnUpdate()
    {
        // Written before the keys are read, so a key press takes effect with the next update.
        Clock.TimeScale = TimeSpeed;
        if (Input.WentDown(Key.Backspace))
            TimeSpeed = 1;

        if (Input.WentDown(Key.Keypad0))
            TimeSpeed = 0;

        if (Input.WentDown(Key.Keypad1))
            TimeSpeed = 0.1f;

        if (Input.WentDown(Key.Keypad2))
            TimeSpeed = 0.2f;

        if (Input.WentDown(Key.Keypad3))
            TimeSpeed = 0.3f;

        if (Input.WentDown(Key.KeypadPlus))
            TimeSpeed += 0.1f;

        if (Input.WentDown(Key.Keypad9))
            TimeSpeed += 1;

        // Stops at zero, so the scale never becomes negative: 0.05 minus 0.1 gives 0.
        if (Input.WentDown(Key.KeypadMinus))
            TimeSpeed = MathF.Max(0, TimeSpeed - 0.1f);
    }

    protected override void OnDisabled() => Clock.TimeScale = 1;
}
