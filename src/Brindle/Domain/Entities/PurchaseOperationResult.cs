namespace Kestrova.Common.Domain.Entities;

/// <summary>How buying a style ended.</summary>
public enum PurchaseOperationResult
{
    None = 0,
    Error = 1,
    ErrorNotEnoughBalance = 2,
    ErrorServer = 3,
    Success = 4,
}
