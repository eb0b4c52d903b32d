using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Flow;

namespace Kestrova.Common.Domain.Interactors;

/// <summary>Advice to leaf through while the player waits.</summary>
public interface IGameAdvicesModel
{
    IProperty<GameAdvice> ActiveGameAdive();

    void Initialize();

    void NextAdvice();

    void PrevAdvice();
}
