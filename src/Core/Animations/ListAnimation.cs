/*
 * Captures one start value per item when a play begins, then hands item, start and progress to the
 * derived class at each update.
 */
using Kestrova.Engine;

namespace Kestrova.Core.Animations;

/// <summary>A timeline that changes several components at once, each from its own start value.</summary>
public abstract class ListAnimation<TItem, TStart> : BaseAnimation<List<TItem>> where TItem : Component
{
    private List<TStart> _starts = [];

    /// <summary>
    /// One null or destroyed item makes the whole list unplayable, while an empty list still runs
    /// its time.
    /// </summary>
    protected override bool IsAnimationSettingsValid() => Target?.TrueForAll(static item => item is { IsDestroyed: false }) ?? false;

    protected override void OnAnimationInit() => _starts = Target!.ConvertAll(GetStart);

    protected override void OnAnimationUpdate(float progress)
    {
        // Starts and items pair by index, and the list may change during play: with 3 starts and 2
        // items left, 2 are updated.
        for (var i = 0; i < _starts.Count && i < Target!.Count; i++)
            Apply(Target[i], _starts[i], progress);
    }

    protected abstract TStart GetStart(TItem item);

    protected abstract void Apply(TItem item, TStart start, float progress);
}
