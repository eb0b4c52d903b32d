namespace Kestrova.Common.Domain.Functions;

/// <summary>Tells whether the game runs for the first time on this device.</summary>
public interface ICheckFirstSessionStateFunction
{
    bool Execute();
}
