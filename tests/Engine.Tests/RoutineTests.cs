/*
 * Checks how long routines and awaited delays wait, what ends them and on which thread they
 * continue. The tests start iterator methods on the empty Runner component, advance the host by
 * steps or seconds, and read a list or counter that the iterators fill. StartRoutine runs an
 * iterator up to its first yield at once, so the first entry is there before any step.
 */
using System.Collections;

namespace Kestrova.Engine.Tests;

public sealed class RoutineTests
{
    [Fact]
    public void Waits_hold_a_routine_back_as_long_as_they_say()
    {
        List<string> passed = [];
        using var stage = new Stage(static root => root.Add<Runner>());
        var runner = stage.Root.Get<Runner>()!;
        var opened = false;
        runner.StartRoutine(Steps());

        Assert.Equal(["at once"], passed);
        stage.Host.Step();
        Assert.Equal("next frame", passed[^1]);
        Clock.TimeScale = 0;
        // A whole second passes with the time scale at 0, yet the wait of half a second does not
        // move on, because it counts scaled time.
        stage.Host.Run(1);
        Assert.Equal("next frame", passed[^1]);
        Clock.TimeScale = 1;
        stage.Host.Run(0.6f);
        Assert.Equal("half a second", passed[^1]);
        opened = true;
        stage.Host.Step();
        // All three entries come from one step: the nested routine starts and ends, and the outer
        // one continues, without costing a further frame.
        Assert.Equal(["opened", "inner", "outer"], passed[^3..]);

        IEnumerator Steps()
        {
            passed.Add("at once");
            yield return null;
            passed.Add("next frame");
            yield return new WaitSeconds(0.5f);
            passed.Add("half a second");
            yield return new WaitUntil(() => opened);
            passed.Add("opened");
            yield return Inner();
            passed.Add("outer");
        }

        IEnumerator Inner()
        {
            passed.Add("inner");
            yield break;
        }
    }

    [Fact]
    public void Waiting_for_many_that_end_together_takes_no_longer_than_for_one()
    {
        using var stage = new Stage(static root => root.Add<Runner>());
        var runner = stage.Root.Get<Runner>()!;
        var all = runner.StartRoutine(WaitForAll());

        stage.Host.Run(0.2f);

        Assert.True(all.IsDone);

        IEnumerator WaitForAll()
        {
            // The collection expression starts all 300 at once, so they end together. The loop
            // then waits for them one by one, and a frame for each finished one would take far
            // longer than the 0.2 seconds allowed.
            List<Routine> many = [.. Enumerable.Range(0, 300).Select(_ => runner.StartRoutine(Short()))];
            foreach (var one in many)
                yield return one;
        }

        static IEnumerator Short()
        {
            yield return new WaitSeconds(0.1f);
        }
    }

    [Fact]
    public async Task A_delay_ends_with_its_game()
    {
        // There is no using here, since disposing the stage is the very thing under test.
        var stage = new Stage(static root => root.Add<Runner>());
        var delay = Clock.Delay(60);
        stage.Dispose();

        // If the delay were not cancelled, WaitAsync would give up after 20 seconds with a
        // TimeoutException. That is no OperationCanceledException, so the test would fail rather
        // than hang for the full minute.
        await Assert.ThrowsAnyAsync<OperationCanceledException>(() => delay.WaitAsync(TimeSpan.FromSeconds(20)));
    }

    [Fact]
    public void A_routine_stops_with_its_owner()
    {
        var steps = 0;
        using var stage = new Stage(static root => root.Add<Runner>());
        var routine = stage.Root.Get<Runner>()!.StartRoutine(Count());
        stage.Host.Step();
        stage.Root.SetActive(false);
        stage.Host.Run(0.1f);

        Assert.True(routine.IsDone);
        // One count comes from StartRoutine itself and one from the step. Hiding the root ends the
        // routine before a third.
        Assert.Equal(2, steps);

        // Hidden and shown again between two frames: what ran before is over all the same.
        stage.Root.SetActive(true);
        stage.Root.Get<Runner>()!.StartRoutine(Count());
        stage.Root.SetActive(false);
        stage.Root.SetActive(true);
        stage.Host.Run(0.1f);
        // Only the start of the second routine adds a count, from 2 to 3. Being active again by
        // the next frame does not revive it.
        Assert.Equal(3, steps);

        IEnumerator Count()
        {
            while (true)
            {
                steps++;
                yield return null;
            }
        }
    }

    [Fact]
    public void An_await_on_the_main_thread_comes_back_to_it()
    {
        using var stage = new Stage(static _ => { });
        var main = Environment.CurrentManagedThreadId;
        var resumed = Resume();
        // The host has to keep running while the task is pending, because the continuation returns
        // to this thread through its frames. Reading Result afterwards cannot block, as the task
        // is complete.
        stage.Host.Until(() => resumed.IsCompleted);

        Assert.Equal(main, resumed.Result);

        static async Task<int> Resume()
        {
            await Task.Run(static () => Thread.Sleep(5));
            await Clock.Delay(0.3);
            return Environment.CurrentManagedThreadId;
        }
    }

    private sealed class Runner : Component;
}
