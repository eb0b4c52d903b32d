using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Async;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.Core.Logs;
using Kestrova.Engine;

namespace Kestrova.Common.Domain.Interactors;

/// <summary>
/// A start that never holds the player up for longer than half a minute: whatever is not ready by then goes on in the
/// background. A game fills in its steps, of which each may fail without stopping the next.
/// </summary>
public abstract class ChronoAppInitializationModel<TResult> : IApplicationInitializationModel<TResult>, IDisposable
{
    private static readonly TimeSpan s_requestsTimeout = TimeSpan.FromSeconds(10);
    private static readonly TimeSpan s_longestStart = TimeSpan.FromSeconds(30);
    private static readonly TimeSpan s_tick = TimeSpan.FromMilliseconds(250);

    private readonly BehaviorProperty<InitializationState> _initializationState = new(new());
    private readonly DataSource<TResult> _appInitializedEventsEmitter = new();
    private readonly CompositeDisposable _disposables = new();
    private readonly List<string> _failedSteps = [];

    /// <summary>What did not work, or took too long, in this order.</summary>
    public IReadOnlyList<string> FailedSteps => _failedSteps;

    protected CompositeDisposable Disposables => _disposables;

    protected DataSource<TResult> OnAppInitializedEventsEmitter => _appInitializedEventsEmitter;

    public virtual IProperty<InitializationState> InitializationState() => _initializationState;

    public virtual ISource<TResult> OnApplicationInitialized() => _appInitializedEventsEmitter;

    public virtual void InitializeApplication() => Start().Forget();

    public virtual void Dispose()
    {
        _disposables.Dispose();
        GC.SuppressFinalize(this);
    }

    /// <summary>The game's own start. It ends when the player can go on, and may leave work behind that nobody waits for.</summary>
    /// <param name="requestsTimeout">How long an answer from outside is worth waiting for.</param>
    protected abstract Task OnPerformAppRealInitialization(TimeSpan requestsTimeout);

    /// <summary>Makes the result, once.</summary>
    /// <param name="successful">Whether everything was done in time and nothing failed.</param>
    protected abstract TResult OnAppInitialized(bool successful);

    /// <summary>Does one step. What it throws is logged and kept in <see cref="FailedSteps"/>.</summary>
    /// <returns>Whether it worked.</returns>
    protected bool Attempt(string step, Action work)
    {
        try
        {
            work();
            return true;
        }
        catch (Exception exception)
        {
            Log.Error(exception);
            NoteFailure(step);
            return false;
        }
    }

    /// <inheritdoc cref="Attempt(string, Action)"/>
    /// <remarks>After the limit the step goes on, but nobody waits for it any longer.</remarks>
    protected async Task<bool> Attempt(string step, Func<Task> work, TimeSpan limit)
    {
        var attempt = Perform(step, work);
        await attempt.Timeout(limit);
        if (attempt.IsCompleted)
            return await attempt;

        Log.PublicWarning($"AppInitialization: {step} takes longer than {limit.TotalSeconds} s");
        NoteFailure(step);
        return false;
    }

    /// <summary>Reports what has been done, from 0 to 1.</summary>
    protected void SetRealTimeInitializationProgress(float progress)
    {
        if (_initializationState.Get().State == OperationState.Completed)
            Log.PublicWarning("ChronoAppInitializationModel.SetRealTimeInitializationProgress: app already initialized!");
        else
            _initializationState.Edit(state => state.RealTimeInitializationProgress = Math.Clamp(progress, 0, 1));
    }

    private async Task Start()
    {
        if (_initializationState.Get().State != OperationState.None)
            return;
        _initializationState.Edit(static state => (state.State, state.ChronoInitializationProgress) = (OperationState.InProgress, 0));

        var real = PerformAppRealInitialization(s_requestsTimeout);
        await Task.WhenAny(real, PerformAppExpectedInitialization(s_longestStart));
        if (!real.IsCompleted)
            Log.PublicWarning("AppInitialization: Expected Initialization Performed!");

        _initializationState.Edit(static state =>
            (state.State, state.RealTimeInitializationProgress, state.ChronoInitializationProgress) = (OperationState.Completed, 1, 1));
        _appInitializedEventsEmitter.Accept(OnAppInitialized(successful: real.IsCompleted && _failedSteps.Count == 0));
    }

    private async Task<bool> Perform(string step, Func<Task> work)
    {
        try
        {
            await work();
            return true;
        }
        catch (Exception exception)
        {
            Log.Error(exception);
            NoteFailure(step);
            return false;
        }
    }

    private void NoteFailure(string step)
    {
        if (!_failedSteps.Contains(step))
            _failedSteps.Add(step);
    }

    private Task PerformAppRealInitialization(TimeSpan requestsTimeout) =>
        Perform("initialization", () => OnPerformAppRealInitialization(requestsTimeout));

    private async Task PerformAppExpectedInitialization(TimeSpan maxDuration)
    {
        for (var elapsed = TimeSpan.Zero; elapsed < maxDuration && _initializationState.Get().State != OperationState.Completed;)
        {
            await Clock.Delay(s_tick.TotalSeconds);
            elapsed += s_tick;
            _initializationState.Edit(state => state.ChronoInitializationProgress = (float)(elapsed / maxDuration));
        }
    }
}
