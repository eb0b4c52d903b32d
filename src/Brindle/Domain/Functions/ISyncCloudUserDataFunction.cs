using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Domain.Functions;

/// <summary>Asks the server who the player is, what they own, and what it has to tell them. Never fails.</summary>
public interface ISyncCloudUserDataFunction
{
    Task<OperationResult> Execute();
}
