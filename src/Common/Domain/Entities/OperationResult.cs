namespace Kestrova.Common.Domain.Entities;

/// <summary>The outcome of a model's operation.</summary>
public enum OperationResult
{
    None = 0,
    Success = 1,
    ServerError = 2,
    Error = 3,
}
