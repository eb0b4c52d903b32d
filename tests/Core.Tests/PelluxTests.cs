/*
 * Covers small helpers that have little in common: the time keys, Pair, delayed removal,
 * screenshots and the pause listener. Time stands still between calls to the headless host, so
 * each test sets something up, steps or runs the host and then looks at the result.
 */
using Kestrova.Engine;
using Pellux.Threads;
using Pellux.Utils;

namespace Kestrova.Core.Tests;

public sealed class PelluxTests : IDisposable
{
    private readonly HeadlessHost _host = new(100, 100);

    public void Dispose() => _host.Dispose();

    [Fact]
    public void The_keypad_changes_the_speed_of_time_from_the_next_frame_on()
    {
        var time = new SceneObject("Time").Add<TimeBehaviour>();
        _host.Press(Key.Keypad2).Step();
        Assert.Equal(0.2f, Clock.TimeScale);

        _host.Press(Key.KeypadMinus).Press(Key.KeypadMinus).Press(Key.KeypadMinus).Step();
        // Three presses from 0.2 end at exactly 0, not below it.
        Assert.Equal(0, Clock.TimeScale);

        // Switching the behaviour off brings back normal speed.
        time.Enabled = false;
        Assert.Equal(1, Clock.TimeScale);
    }

    [Fact]
    public void A_pair_is_ordered_by_one_value_and_equal_by_both()
    {
        var (a, b) = (new Pair<int, string>(1, "a"), new Pair<int, string>(1, "b"));
        Assert.Equal(0, a.CompareTo(b));
        Assert.False(a.Equals(b));
        // Turns the order of a to the second value, so "a" comes before "b". The flag does not
        // count for equality, as the fresh pair below shows.
        a.AComparable = false;
        Assert.True(a.CompareTo(b) < 0);
        Assert.True(a.Equals(new Pair<int, string>(1, "a")));
    }

    [Fact]
    public void A_scheduled_removal_waits_for_its_time()
    {
        var item = new SceneObject("Item");
        item.Add<Destroyer>(it => it.Timer = 1).ScheduleDestroy();
        _host.Run(0.9f);
        Assert.False(item.IsDestroyed);
        // Makes 1.1 seconds in all, just past the timer of 1.
        _host.Run(0.2f);
        Assert.True(item.IsDestroyed);
    }

    [Fact]
    public void A_picture_is_handed_over_at_the_end_of_the_frame()
    {
        var shooter = new SceneObject("Item").Add<Screenshooter>();
        Sprite? taken = null;
        shooter.StartRoutine(shooter.Take(picture => taken = picture));
        _host.Step().Step();
        Assert.NotNull(taken);
        Assert.Same(taken, shooter.Result);
    }

    [Fact]
    public void A_routine_host_hears_of_pauses_until_it_is_destroyed()
    {
        var heard = new List<bool>();
        var handler = CoroutinesHandler.Create();
        handler.OnApplicationPauseListener = heard.Add;
        _host.SetPaused(true);
        handler.Destroy();
        // The handler is gone by now, so this change adds no false to the list.
        _host.SetPaused(false);
        Assert.Equal([true], heard);
    }
}
