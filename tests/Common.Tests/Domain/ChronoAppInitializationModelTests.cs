/*
 * Drives the application's start model on a headless host and checks that each start ends with one
 * result, even when steps fail or hang. A test passes its steps as a lambda to the nested `Start`,
 * which runs them as the real initialization and opens the model's protected members to them.
 * Subscriptions come first, then `InitializeApplication`, then a run of the host long enough for
 * the delays to pass.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Presentation.Mappers;
using Kestrova.Engine;

namespace Kestrova.Common.Tests.Domain;

public class ChronoAppInitializationModelTests
{
    /// <summary>
    /// In seconds, and longer than any run of the host here, so a step with this delay ends only by
    /// a time limit.
    /// </summary>
    private const double Never = 1000;

    [Theory]
    [InlineData(0, true, true)]
    [InlineData(2, true, true)]
    [InlineData(2, false, false)]
    [InlineData(Never, true, false)]
    public void Every_start_ends_and_tells_how_it_went(double seconds, bool works, bool successful)
    {
        using var host = new HeadlessHost();
        var model = new Start(async start =>
        {
            await Clock.Delay(seconds);
            start.Report(0.5f);
            if (!works)
                throw new InvalidOperationException("It does not work.");
        });
        // A list and not a single variable, so that a second result, such as one caused by the
        // repeated `InitializeApplication`, would be noticed.
        List<(double At, bool Result)> results = [];
        model.OnApplicationInitialized().Subscribe(result => results.Add((Clock.RealTime, result)));
        List<float> progress = [];
        model.InitializationState().Subscribe(state => progress.Add(new InitializationProgressMapper().Map(state)));

        model.InitializeApplication();
        model.InitializeApplication();
        host.Run(32);

        var (at, result) = Assert.Single(results);
        Assert.Equal(successful, result);
        // The model gives up after 30 seconds: a delay of 2 must report between 2 and 2.5, a delay
        // of 1000 between 30 and 30.5. The run of 32 covers both.
        Assert.InRange(at, Math.Min(seconds, 30), Math.Min(seconds, 30) + 0.5);
        Assert.Equal(1, progress[^1]);
        // Equal to its own sorted copy, so progress never steps back; it also ends at 1 when the
        // start failed or timed out.
        Assert.Equal(progress.Order(), progress);
    }

    [Fact]
    public void A_step_that_fails_or_hangs_stops_no_other()
    {
        using var host = new HeadlessHost();
        List<string> done = [];
        var model = new Start(async start =>
        {
            start.Do("breaks", static () => throw new InvalidOperationException("It does not work."));
            start.Do("works", () => done.Add("works"));
            await start.DoLater("hangs", static () => Clock.Delay(Never));
            await start.DoLater("breaks later", static async () =>
            {
                await Clock.Delay(0.5);
                throw new InvalidOperationException("It does not work.");
            });
            await start.DoLater("works later", async () =>
            {
                await Clock.Delay(0.5);
                done.Add("works later");
            });
        });
        bool? result = null;
        model.OnApplicationInitialized().Subscribe(successful => result = successful);

        model.InitializeApplication();
        // The hanging step is cut off after one second and the last two take half a second each,
        // so about two of these three seconds are used.
        host.Run(3);

        Assert.Equal(["works", "works later"], done);
        Assert.Equal(["breaks", "hangs", "breaks later"], model.FailedSteps);
        // `result` starts as null, which would fail here too, so this also proves that a result
        // was reported.
        Assert.False(result);
        Assert.Equal(OperationState.Completed, model.InitializationState().Get().State);
    }

    private sealed class Start(Func<Start, Task> steps) : ChronoAppInitializationModel<bool>
    {
        public void Report(float progress) => SetRealTimeInitializationProgress(progress);

        public void Do(string step, Action work) => Attempt(step, work);

        public Task DoLater(string step, Func<Task> work) => Attempt(step, work, TimeSpan.FromSeconds(1));

        /// <summary>
        /// Leaves `requestsTimeout` unused: steps that overrun are ended by the base class, not by
        /// this method.
        /// </summary>
        protected override Task OnPerformAppRealInitialization(TimeSpan requestsTimeout) => steps(this);

        /// <summary>
        /// Passes the verdict on unchanged, which makes it the value that subscribers receive.
        /// </summary>
        protected override bool OnAppInitialized(bool successful) => successful;
    }
}
