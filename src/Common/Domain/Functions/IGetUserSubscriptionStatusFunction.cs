namespace Kestrova.Common.Domain.Functions;

/// <summary>Tells whether the player holds at least one active purchase.</summary>
public interface IGetUserSubscriptionStatusFunction
{
    Task<bool> Execute();
}
