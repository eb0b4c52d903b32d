/*
 * Leafs through shuffled advice in a ring. Initialize and both steps go through Show, which keeps
 * the index and publishes the advice at it. Until Initialize has loaded some, stepping does
 * nothing.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Extentions;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;

namespace Kestrova.Common.Domain.Interactors;

/// <inheritdoc cref="IGameAdvicesModel"/>
public sealed class GameAdvicesModel(IGameAdvicesRepository advicesRepository) : IGameAdvicesModel
{
    private readonly BehaviorProperty<GameAdvice> _activeAdvice = new(new("", ""));
    private List<GameAdvice> _advices = [];
    private int _index;

    public GameAdvicesModel() : this(new GameAdvicesRepository())
    {
    }

    public IProperty<GameAdvice> ActiveGameAdive() => _activeAdvice;

    public void Initialize()
    {
        _advices = advicesRepository.GetAdvices();
        _advices.Shuffle();
        Show(0);
    }

    public void NextAdvice() => Show(_index + 1);

    public void PrevAdvice() => Show(_index - 1);

    private void Show(int index)
    {
        // Also keeps the remainder below from dividing by zero.
        if (_advices.Count == 0)
            return;

        // Adding the count keeps a step back from going negative: of 5, -1 becomes 4, and 5
        // becomes 0.
        _index = (index + _advices.Count) % _advices.Count;
        _activeAdvice.Set(_advices[_index]);
    }
}
