namespace Kestrova.Zandle.Domain.Entities.Game;

/// <summary>Judges whether two cells of a board see each other along one kind of line.</summary>
public interface INumbersPairFinder
{
    /// <param name="numbers">All cells of the board, laid out without gaps in reading order.</param>
    FindNumbersPairResult Find(
        List<GameBoardNumber> numbers,
        GameBoardPosition firstNumberPosition,
        GameBoardPosition secondNumberPosition,
        int sum);
}
