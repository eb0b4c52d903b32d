using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Core.Cloud;

/// <summary>Which statistic of whom is read from where in a document.</summary>
public readonly record struct UserGameStatisticsItemMapperArgs(
    IDocument Document, string UserId, string GameTypeId, GameProperty GameProperty, string GameStatisticsPropertyPath);
