/*
 * Drives a step sequence, and those nested in it, until they end or the owner goes away. Step
 * checks the owner first, then the present wait, and lets Advance run on to the next wait. A
 * yielded IEnumerator becomes the current sequence while the one that yielded it rests on a stack,
 * to be resumed in the same call once the inner one ends. A null _steps means done, whatever ended
 * it.
 */
using System.Collections;

namespace Kestrova.Engine;

/// <summary>A running step sequence: stepped once a frame, and stopped with its owner.</summary>
public sealed class Routine
{
    private readonly Component _owner;
    /// <summary>
    /// The object's hide count at the start. A different count ends the routine even if the object
    /// was hidden and shown again between two steps.
    /// </summary>
    private readonly int _hidden;
    private readonly Stack<IEnumerator> _outer = new(2);
    private IEnumerator? _steps;
    private object? _wait;
    private double _resumeAt;

    internal Routine(Component owner, IEnumerator steps) => (_owner, _hidden, _steps) = (owner, owner.Object.Hidden, steps);

    public bool IsDone => _steps is null;

    internal bool WaitsForEndOfFrame => _wait is WaitEndOfFrame;

    public void Stop()
    {
        _steps = null;
        _wait = null;
        _outer.Clear();
    }

    /// <summary>Goes on to the next wait, unless the present one still holds.</summary>
    internal void Step()
    {
        if (_owner.IsDestroyed || !_owner.Object.IsActiveInHierarchy || _owner.Object.Hidden != _hidden)
            Stop();
        else if (_steps is not null && !MustWait())
            Advance();
    }

    private bool MustWait() => _wait switch
    {
        WaitSeconds => Clock.Time < _resumeAt,
        WaitRealSeconds => Clock.RealTime < _resumeAt,
        Routine other => !other.IsDone,
        AsyncOperation operation => !operation.IsDone,
        Task task => !task.IsCompleted,
        _ => false,
    };

    internal void Advance()
    {
        _wait = null;
        try
        {
            while (_steps is { } steps)
            {
                var goesOn = steps.MoveNext();
                if (_steps != steps)
                    return; // stopped from within
                if (!goesOn)
                    _steps = _outer.Count > 0 ? _outer.Pop() : null;
                else if (steps.Current is IEnumerator inner)
                {
                    _outer.Push(steps);
                    _steps = inner;
                }
                else if (steps.Current is not Routine { IsDone: true }) // who waits for many that have ended is not held up by each
                {
                    // A yielded null is held too, but MustWait lets it pass at the next Step.
                    Hold(steps.Current);
                    return;
                }
            }
        }
        catch (Exception exception)
        {
            // An error in an inner sequence ends the outer ones as well; they get no chance to
            // catch it.
            EngineLog.Error(exception);
            Stop();
        }
    }

    private void Hold(object? wait)
    {
        _wait = wait;
        _resumeAt = wait switch
        {
            WaitSeconds scaled => Clock.Time + scaled.Seconds,
            WaitRealSeconds real => Clock.RealTime + real.Seconds,
            _ => 0,
        };
    }
}
