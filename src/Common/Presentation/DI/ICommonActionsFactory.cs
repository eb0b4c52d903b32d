using Kestrova.Common.Domain.Actions;

namespace Kestrova.Common.Presentation.DI;

/// <summary>Makes the longer procedures that both games share, a new one on each call.</summary>
public interface ICommonActionsFactory
{
    IStartApplicationSessionAction CreateStartApplicationSessionAction();
}
