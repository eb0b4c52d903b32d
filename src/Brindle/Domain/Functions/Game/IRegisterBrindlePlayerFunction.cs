using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Domain.Functions.Game;

/// <summary>Shows the others at the table who this device's player is.</summary>
public interface IRegisterBrindlePlayerFunction
{
    Task Execute(LoadingMode loadingMode);
}
