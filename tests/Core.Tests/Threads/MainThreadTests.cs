/*
 * Checks how work handed over from other threads reaches the thread that steps the headless host.
 * The queueing tests post from a helper thread that has ended before they go on, so the outcome
 * hangs on no race. Only Step then lets the queued work run, and the order of the words in _heard
 * tells what ran and when.
 */
using Kestrova.Engine;
using Kestrova.Engine.Tasks;
using Posting = Kestrova.Core.Threads.MainThreadDispatcher;

namespace Kestrova.Core.Tests.Threads;

public sealed class MainThreadTests : IDisposable
{
    private readonly HeadlessHost _host = new(100, 100);
    private readonly List<string> _heard = [];

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Code_on_another_thread_comes_back_in_the_next_frame()
    {
        MainThreadDispatcher.Initialize();
        var main = System.Environment.CurrentManagedThreadId;
        OnAnotherThread(() =>
        {
            MainThreadDispatcher.CallOnUpdate(() =>
            {
                // Queued while a queued action is running, so it waits for the frame after: the
                // first Step hears only "back", the second "later".
                MainThreadDispatcher.CallOnUpdate(() => _heard.Add("later"));
                throw new FormatException("This one is expected in the log.");
            });
            // Nobody awaits this task, so a failed assertion in it shows only as a missing "back"
            // below.
            _ = ComeBack();
        });
        Assert.Empty(_heard);

        _host.Step();
        Assert.Equal(["back"], _heard);
        _host.Step();
        Assert.Equal(["back", "later"], _heard);

        async Task ComeBack()
        {
            await MainThreadDispatcher.SwitchToMainThread();
            Assert.Equal(main, System.Environment.CurrentManagedThreadId);
            await MainThreadDispatcher.SwitchToMainThread(); // already there: no frame passes
            _heard.Add("back");
        }
    }

    [Fact]
    public void Without_a_running_game_there_is_no_way_back()
    {
        Assert.Equal("MainThreadBehaviour is missing!", Assert.Throws<MainThreadBehaviourMissingException>(() => MainThreadDispatcher.MainThreadId).Message);
        Assert.Throws<MainThreadBehaviourMissingException>(() => MainThreadDispatcher.CallOnUpdate(() => { }));
    }

    [Fact]
    public void Posted_actions_run_one_a_frame_even_when_one_throws()
    {
        OnAnotherThread(() =>
        {
            Posting.Post(() => _heard.Add("a"));
            Posting.Post(() => throw new FormatException("This one is expected in the log."));
            Posting.Post(() => _heard.Add("c"));
        });

        var counts = new List<int>();
        for (var frame = 0; frame < 5; frame++)
        {
            _host.Step();
            counts.Add(_heard.Count);
        }

        Assert.Equal(["a", "c"], _heard);
        // One action is taken in each frame: a, the throwing one, then c. So the count stands
        // still in the second frame and after the third.
        Assert.Equal([1, 1, 2, 2, 2], counts);
    }

    private static void OnAnotherThread(Action action)
    {
        var thread = new Thread(() => action());
        thread.Start();
        thread.Join();
    }
}
