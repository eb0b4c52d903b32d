namespace Kestrova.Zandle.Domain.Entities.Game;

/// <summary>Deals every digit with the same chance.</summary>
public sealed class NormalDistributionNumbersGenerator : INumbersGenerator
{
    public List<int> Execute(int min, int max, int length) =>
        [.. Enumerable.Range(0, length).Select(_ => Random.Shared.Next(min, max + 1))];
}
