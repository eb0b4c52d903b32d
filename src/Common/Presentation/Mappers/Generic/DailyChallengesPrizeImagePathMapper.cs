namespace Kestrova.Common.Presentation.Mappers.Generic;

/// <summary>Finds the picture of a month's cup.</summary>
public interface IDailyChallengesPrizeImagePathMapper
{
    string Map(string id, string? path);
}

/// <inheritdoc />
public sealed class DailyChallengesPrizeImagePathMapper : IDailyChallengesPrizeImagePathMapper
{
    public string Map(string id, string? path) => string.IsNullOrEmpty(path) ? $"Cups/{id}" : path;
}
