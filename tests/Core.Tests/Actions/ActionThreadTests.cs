/*
 * Tests the queue that runs coroutine actions one at a time for an owner. Step makes an action
 * that journals when it begins, ends after 0.2 seconds or is abandoned, and the tests compare that
 * journal after running the host. The journal, host, owner and thread are fields, and xUnit makes
 * a new instance for each test, so no test sees another's entries. Posting starts an action at
 * once if the thread is idle; otherwise it waits its turn.
 */
using System.Collections;
using Kestrova.Core.Actions;
using Kestrova.Engine;

namespace Kestrova.Core.Tests.Actions;

public sealed class ActionThreadTests : IDisposable
{
    /// <summary>
    /// Field initialisers run from top to bottom, so the host exists before the owner's scene
    /// object is made. The thread needs the owner and is therefore made in the constructor.
    /// </summary>
    private readonly HeadlessHost _host = new(100, 100);
    private readonly Canvas _owner = new SceneObject("Owner").Add<Canvas>();
    private readonly List<string> _journal = [];
    private readonly ActionThread _thread;

    public ActionThreadTests() => _thread = new(_owner);

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Actions_run_one_after_another_and_an_urgent_one_only_jumps_the_queue()
    {
        Assert.True(_thread.IsIdle);
        _thread.Post(Step("A"));
        // No frame has run yet: posting to an idle thread carries the routine to its first yield
        // before returning.
        Assert.Equal(["A begins"], _journal);
        _thread.Post(Step("B"));
        // C passes B, which is only waiting, but does not interrupt A, which is already running.
        _thread.PostImmediate(Step("C"));
        Assert.False(_thread.IsIdle);
        _host.Until(() => _thread.IsIdle, 5);
        Assert.Equal(["A begins", "A ends", "C begins", "C ends", "B begins", "B ends"], _journal);
    }

    [Fact]
    public void Clearing_abandons_the_running_action_and_drops_the_rest()
    {
        _thread.Post(Step("A"));
        _thread.Post(Step("B"));
        _thread.Clear();
        Assert.True(_thread.IsIdle);
        _host.Run(1);
        // Only the running action hears that it was abandoned. B never began, so it leaves no
        // entry at all.
        Assert.Equal(["A begins", "A abandoned"], _journal);

        _thread.Post(Step("C"));
        _host.Run(1);
        Assert.Equal("C ends", _journal[^1]);
    }

    [Fact]
    public void Actions_without_duration_do_not_hold_up_the_others()
    {
        _thread.Post(null);
        // If each empty action cost a frame, the queue would need 20,000 frames, far more than the
        // wait below allows.
        for (var i = 0; i < 20_000; i++)
            _thread.Post(IEnumeratorAction.Just(this, null));

        _thread.Post(Step("A"));
        _host.Until(() => _thread.IsIdle, 2);
        Assert.Equal(["A begins", "A ends"], _journal);
    }

    [Fact]
    public void An_action_that_throws_does_not_hold_up_the_others()
    {
        _thread.Post(IEnumeratorAction.Just(this, Broken()));
        _thread.Post(Step("B"));
        _host.Until(() => _thread.IsIdle, 5);
        Assert.Equal(["B begins", "B ends"], _journal);

        static IEnumerator Broken()
        {
            // The yield puts the exception into a later frame, so it strikes while the thread is
            // resuming the action and not inside Post.
            yield return null;
            throw new InvalidOperationException("The board is gone.");
        }
    }

    [Fact]
    public void Nothing_runs_for_an_owner_or_a_handler_that_is_gone()
    {
        var handler = new SceneObject("Handler").Add<Canvas>();
        var action = IEnumeratorAction.Just(handler, Routine("job"), () => _journal.Add("cleared"));
        // The handler is gone before its action is posted, so the routine does not start, and
        // clearing the action does not call its callback either.
        handler.Object.Destroy();
        _thread.Post(action);
        action.Clear();
        _host.Step();
        Assert.True(_thread.IsIdle);

        _owner.Object.Destroy();
        _thread.Post(Step("A"));
        Assert.Empty(_thread.ActionsQueue);
        Assert.Null(_thread.GetHandler());
        Assert.Empty(_journal);
    }

    [Fact]
    public void Delays_follow_the_games_time()
    {
        _thread.Post(IEnumeratorAction.Callable(this, () => _journal.Add("called")));
        _thread.Post(IEnumeratorAction.DelayAction(this, 0.5f, () => _journal.Add("delayed")));
        _thread.Post(IEnumeratorAction.WaitFor(this, new WaitUntil(() => _journal.Contains("go"))));
        _host.Run(0.1f);
        // The delay has begun but needs 0.5 seconds of scaled time. Two seconds at scale 0 add
        // nothing to it; the 0.6 seconds run after time resumes finish it. The scale is static and
        // has to be put back to 1.
        Clock.TimeScale = 0;
        _host.Run(2);
        Assert.Equal(["called"], _journal);
        Clock.TimeScale = 1;
        _host.Run(0.6f);
        Assert.Equal(["called", "delayed"], _journal);
        Assert.False(_thread.IsIdle);
        _journal.Add("go");
        _host.Run(0.1f);
        Assert.True(_thread.IsIdle);
    }

    [Fact]
    public void A_composite_action_abandons_its_children_and_its_own_steps()
    {
        KSApplication.Initialize<Application>();
        _thread.Post(new Composite(Step("child"), _journal));
        _host.Run(0.1f);
        _thread.Clear();
        // Clearing came at 0.1 seconds, before the child's end at 0.2 and the delayed step at 1.
        // Running 2 more seconds passes both times, so their absence from the journal proves that
        // they were cancelled.
        _host.Run(2);
        Assert.Equal(["child begins", "child abandoned"], _journal);
    }

    private IEnumeratorAction Step(string name) => IEnumeratorAction.Just(this, Routine(name), () => _journal.Add(name + " abandoned"));

    /// <summary>
    /// As an iterator it does nothing until first advanced, so "begins" marks the real start and
    /// not the creation of the action.
    /// </summary>
    private IEnumerator Routine(string name)
    {
        _journal.Add(name + " begins");
        yield return new WaitSeconds(0.2f);
        _journal.Add(name + " ends");
    }

    private sealed class Composite(IAction child, List<string> journal) : ActionController
    {
        public override IEnumerator Execute()
        {
            PostDelay(1, () => journal.Add("too late"));
            yield return ExecuteChild(child);
        }
    }

    private sealed class Application : IApplication
    {
        public void OnCreate()
        {
        }

        public void OnDestroy()
        {
        }

        public void OnResume()
        {
        }
    }
}
