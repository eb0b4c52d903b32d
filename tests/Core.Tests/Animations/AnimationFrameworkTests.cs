/*
 * Tests timed animations, their queues and groups, and the transitions that swap an enter and an
 * exit animation. Most tests use Pause, which makes an animation that only lasts a given time and
 * journals its end, and then advance the host's clock in small runs. The journal shows the order
 * of events and callbacks, while IsPlaying shows the state between them. The components sit on one
 * shared scene object, so hiding or destroying it reaches them together.
 */
using System.Collections;
using Kestrova.Core.Animations;
using Kestrova.Engine;

namespace Kestrova.Core.Tests.Animations;

public sealed class AnimationFrameworkTests : IDisposable
{
    private const float Frame = 1 / 60f;

    private readonly HeadlessHost _host = new(100, 100);
    private readonly SceneObject _object = new("Animated");
    private readonly List<string> _journal = [];

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_timeline_shows_its_start_during_the_delay_and_ends_exactly_on_its_end()
    {
        var group = _object.Add<CanvasGroup>();
        var animation = _object.Add<CanvasAlphaAnimation>(it =>
        {
            it.Target = [group];
            it.StartDelay = 0.5f;
            it.AnimationSpeed = 2;
            it.AnimationParams = new() { EndAlpha = 0.7f, OverrideStartColorAlpha = true };
        });
        animation.AnimationStarted += () => _journal.Add("start");
        animation.AnimationEnded += () => _journal.Add("end");
        animation.Play(() => _journal.Add("callback"));

        // Speed 2 does not shorten the delay: at 0.4 seconds the animation has not started, though
        // half the delay would be over at 0.25. Alpha is already 0 because the start value is
        // overridden and shown while waiting.
        _host.Run(0.4f);
        Assert.Equal(0, group.Alpha);
        Assert.Empty(_journal);
        _host.Run(0.4f);
        Assert.InRange(group.Alpha, 0.2f, 0.6f);
        Clock.TimeScale = 0;
        var frozen = group.Alpha;
        _host.Run(1);
        Assert.Equal(frozen, group.Alpha);
        Clock.TimeScale = 1;
        _host.Run(0.35f);
        Assert.Equal(0.7f, group.Alpha);
        // The ended event comes before the callback passed to Play.
        Assert.Equal(["start", "end", "callback"], _journal);
        Assert.False(animation.IsPlaying);
    }

    [Fact]
    public void Stopping_tells_the_end_once_and_an_idle_animation_tells_nothing()
    {
        var animation = Pause(1);
        animation.Stop();
        Assert.Empty(_journal);

        animation.Play(() => _journal.Add("first"));
        // Playing again replaces the first run silently: neither the ended event nor the first
        // callback is heard, and only the latest callback is kept.
        animation.Play(() => _journal.Add("second"));
        animation.Stop();
        animation.Stop();
        Assert.Equal(["end", "second"], _journal);
    }

    [Fact]
    public void A_callback_may_play_the_animation_again()
    {
        var animation = Pause(0.1f);
        // The callback restarts the animation from inside its own ending. The first run must
        // therefore be fully closed before the callback is called, or closing it would wipe out
        // the second run. At 0.17 seconds the second run, due to end at about 0.2, is still on.
        animation.Play(() => animation.Play(() => _journal.Add("second run over")));
        _host.Run(0.17f);
        Assert.True(animation.IsPlaying);
        _host.Run(0.3f);
        Assert.Equal(["end", "end", "second run over"], _journal);
        Assert.False(animation.IsPlaying);
    }

    [Fact]
    public void A_loop_ends_after_its_cycle_when_its_object_is_hidden()
    {
        var animation = Pause(0.2f);
        animation.IsLoopAnimation = true;
        animation.StopOnDisable = true;
        animation.Play(() => _journal.Add("callback"));
        _host.Run(0.6f);
        // At least two cycles of 0.2 seconds end within 0.6, and the callback makes a third entry.
        // It is called for the first cycle only, while the ended event repeats.
        Assert.True(_journal.Count >= 3);
        Assert.Equal(1, _journal.Count(static line => line == "callback"));

        _object.SetActive(false);
        // Hiding the object does not cut the cycle short; it only prevents the next one, so the
        // animation stops within the following 0.4 seconds.
        Assert.True(animation.IsPlaying);
        _host.Run(0.4f);
        Assert.False(animation.IsPlaying);
    }

    [Fact]
    public void A_queue_plays_its_animations_in_turn_and_a_group_all_at_once()
    {
        var (a, b) = (Pause(0.2f), Pause(0.4f));
        var queue = _object.Add<AnimationQueue>(it => it.Animations = [a, b]);
        queue.Play(() => _journal.Add("queue over"));
        _host.Run(0.15f);
        // The queue plays a until 0.2 seconds and b for 0.4 after it, so the checks fall at 0.15
        // in a, at 0.45 in b and at 0.95 after both.
        Assert.True(a.IsPlaying && !b.IsPlaying);
        _host.Run(0.3f);
        Assert.True(!a.IsPlaying && b.IsPlaying);
        _host.Run(0.5f);
        Assert.Equal("queue over", _journal[^1]);

        var group = _object.Add<AnimationGroup>(it => it.Animations = [a, b]);
        group.Play(() => _journal.Add("group over"));
        Assert.Equal(2, group.ActiveAnimationsCount);
        _host.Run(0.35f);
        // After 0.35 seconds a is over and b has a little left. Stopping the group stops b as well
        // and still calls the group's callback.
        Assert.Equal(1, group.ActiveAnimationsCount);
        group.Stop();
        Assert.False(b.IsPlaying);
        Assert.Equal("group over", _journal[^1]);
    }

    [Theory]
    [InlineData(false, false)]
    [InlineData(false, true)]
    [InlineData(true, false)]
    [InlineData(true, true)]
    public void A_composite_of_nothing_or_of_invalid_animations_ends(bool isQueue, bool hasInvalidChild)
    {
        CompositeAnimation composite = isQueue ? _object.Add<AnimationQueue>() : _object.Add<AnimationGroup>();
        // A ScaleAnimation without a target can not be played, so the composite has a child but
        // nothing to wait for.
        if (hasInvalidChild)
            composite.Animations.Add(_object.Add<ScaleAnimation>());

        composite.Play(() => _journal.Add("over"));
        _host.Run(0.1f);
        Assert.Equal(["over"], _journal);

        // A loop with nothing to play must not restart itself within the same call, or Play or Run
        // would never return. It has to stay stoppable.
        composite.Loop = true;
        composite.Play();
        _host.Run(0.1f);
        composite.Stop();
        Assert.False(composite.IsPlaying);
    }

    [Fact]
    public void A_transition_stops_the_opposite_animation_and_whoever_waited_for_it_goes_on()
    {
        var (enter, exit) = (Pause(0.2f), Pause(0.2f));
        var leaving = AnimationsUtils.CreateTransition(enter, exit, isTransitionIn: false);
        _host.Run(0.1f);
        // Creating a transition starts nothing; it begins with Run or when something awaits it, as
        // Await does below.
        Assert.False(exit.IsPlaying, "a transition starts when it is waited for");
        leaving.Run();
        var entering = Await(AnimationsUtils.CreateTransition(enter, exit, isTransitionIn: true));
        // Starting the enter animation stops the exit one, and that completes the older
        // transition, so code waiting for it is not left hanging.
        Assert.True(leaving.IsCompleted && !exit.IsPlaying && enter.IsPlaying);
        _host.Until(() => entering.IsCompleted, 1);
        Assert.False(enter.IsPlaying);

        static async Task Await(TransitionOperation operation) => await operation;
    }

    [Fact]
    public void A_transition_without_a_playable_animation_is_over_at_once()
    {
        var operations = new[]
        {
            AnimationsUtils.CreateTransition(null),
            AnimationsUtils.CreateTransition(_object.Add<ScaleAnimation>()),
            TransitionOperation.Completed,
        };
        foreach (var operation in operations)
        {
            operation.Run();
            // The handler is added after the operation has finished and must then be called at
            // once, otherwise a late listener would wait forever.
            operation.OnCompleted += _ => _journal.Add("over");
        }

        Assert.Equal(["over", "over", "over"], _journal);
    }

    [Fact]
    public void A_transition_that_waits_for_its_trigger_starts_once()
    {
        var operation = new TransitionOperation(it => _journal.Add("runs"));
        operation.WaitForTrigger();
        _object.Add<Canvas>().StartRoutine(Waiting());
        _host.Run(0.1f);
        // The routine is already waiting for the operation, but the trigger holds it back.
        // ActiveTrigger releases it, the Run that follows does not start it a second time, and
        // Complete lets the routine go on in the next frame.
        Assert.Empty(_journal);
        operation.ActiveTrigger();
        operation.Run();
        operation.Complete();
        _host.Step();
        Assert.Equal(["runs", "goes on"], _journal);

        IEnumerator Waiting()
        {
            yield return operation;
            _journal.Add("goes on");
        }
    }

    [Fact]
    public void A_canvas_is_shown_and_hidden_by_its_transition()
    {
        var canvas = _object.Add<Canvas>();
        var (enter, exit) = (Pause(0.1f), Pause(0.1f));
        var transition = _object.Add<TransitionAnimation>(it => (it.EnterAnimation, it.ExitAnimation, it.Target) = (enter, exit, canvas));
        // Showing is tied to the start of enter and hiding to the end of exit, so the canvas stays
        // visible while either animation plays.
        enter.AnimationStarted += transition.ShowTarget;
        exit.AnimationEnded += transition.HideTarget;

        transition.PlayTransition(true);
        Assert.False(enter.IsPlaying, "it shows already");
        // Play without a direction turns the present state around: the shown canvas is hidden
        // first, and the second call shows it again.
        transition.Play();
        _host.Run(0.3f);
        Assert.False(canvas.Enabled);
        transition.Play();
        _host.Run(0.3f);
        Assert.True(canvas.Enabled);
    }

    [Fact]
    public void An_animation_that_fails_or_is_destroyed_still_lets_others_go_on()
    {
        // The null curve makes the animation fail once it plays. The callback must come all the
        // same, because queues and waiting code depend on it.
        var broken = _object.Add<ScaleAnimation>(it => (it.Target, it.AnimationCurve) = (_object.Transform, null!));
        broken.Play(() => _journal.Add("broken"));
        _host.Run(0.2f);
        Assert.False(broken.IsPlaying);

        // The animation would last 5 seconds, so its end and its callback can only come from the
        // destruction of its object. "end" appears once, since the broken animation was not made
        // by Pause and does not journal it.
        Pause(5).Play(() => _journal.Add("destroyed"));
        _object.Destroy();
        Assert.Equal(["broken", "end", "destroyed"], _journal);
    }

    [Fact]
    public void A_runner_step_takes_a_frame_and_ends_with_its_owner()
    {
        AnimationsHandler.Instance.StartAnimationCoroutine(_object.Add<Canvas>(), Steps());
        _host.Step(Frame).Step(Frame);
        // Two frames give three entries because the first step runs as soon as the coroutine is
        // started.
        Assert.Equal(["0", "1", "2"], _journal);
        _object.Destroy();
        _host.Run(0.1f);
        Assert.Equal(3, _journal.Count);

        IEnumerator Steps()
        {
            for (var i = 0; ; i++)
            {
                _journal.Add($"{i}");
                yield return null;
            }
        }
    }

    /// <summary>
    /// Stands for an animation of known length without a visible effect. A call adds another
    /// component to the shared object, and the "end" entry is written when it finishes and also
    /// when it is stopped while playing.
    /// </summary>
    private EmptyAnimation Pause(float seconds)
    {
        var animation = _object.Add<EmptyAnimation>(it => it.AnimationCurve = Curve.Ease(seconds));
        animation.AnimationEnded += () => _journal.Add("end");
        return animation;
    }
}
