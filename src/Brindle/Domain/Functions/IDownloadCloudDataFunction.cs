using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Domain.Functions;

/// <summary>Fetches what the other screens show, so that they open filled. Never fails.</summary>
public interface IDownloadCloudDataFunction
{
    Task<OperationResult> Execute();
}
