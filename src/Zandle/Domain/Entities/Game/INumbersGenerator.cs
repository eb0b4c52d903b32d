namespace Kestrova.Zandle.Domain.Entities.Game;

/// <summary>Deals the digits of a start board.</summary>
public interface INumbersGenerator
{
    /// <summary>Digits from min to max, in reading order.</summary>
    List<int> Execute(int min, int max, int length);
}

/// <summary>Deals line by line, pairing digits with those around them.</summary>
public interface INumbersLinearGenerator : INumbersGenerator
{
    /// <param name="probX">The chance that a digit pairs with a neighbour.</param>
    /// <param name="probY">The chance that such a digit copies the neighbour rather than completing it to ten.</param>
    void SetProbabilities(float probX, float probY);

    void SetColumnsCount(int columnsCount);
}

/// <summary>Deals in blocks of three by three, pairing digits inside each.</summary>
public interface INumbersBlocksGenerator : INumbersGenerator
{
    /// <param name="probB">The chance that a corner pairs with its block's centre.</param>
    /// <param name="probC">The chance that an edge pairs with a corner.</param>
    /// <param name="probX">The chance that such a digit copies the other rather than completing it to ten.</param>
    void SetProbabilities(float probB, float probC, float probX);

    void SetColumnsCount(int columnsCount);
}
