namespace Kestrova.Common.Domain.Entities.Game;

/// <summary>How points are counted where only multiples of five count.</summary>
public static class Fives
{
    private const int Base = 5;

    /// <summary>What open ends that add up to the sum bring: all of it, or nothing.</summary>
    public static int PointsOf(int sum) => sum > 0 && sum % Base == 0 ? sum : 0;

    /// <summary>The nearest number that counts.</summary>
    public static int Round(int score) => (score + Base / 2) / Base * Base;
}
