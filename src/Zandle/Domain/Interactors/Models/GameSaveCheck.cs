using Kestrova.Zandle.Domain.Entities;
using Kestrova.Zandle.Domain.Entities.Game;

namespace Kestrova.Zandle.Domain.Interactors.Models;

/// <summary>Looks for what makes a saved game unplayable, before anything of it reaches the board.</summary>
internal static class GameSaveCheck
{
    public const int GameSaveSupportedVersion = 2;

    /// <summary>Far above what anyone can play, and low enough to count on from there.</summary>
    private const int MaxCount = int.MaxValue / 2;

    /// <summary>The reason not to play this save, or none.</summary>
    public static string? FindFault(GameSave save, GameProperties properties)
    {
        if (save.Version != GameSaveSupportedVersion)
            return $"GameSave has unsupported version {save.Version}; Last supported version is {GameSaveSupportedVersion}";

        return FindNumberFault(save) ?? FindBoardFault(save.GameBoardNumbers ?? [], properties);
    }

    private static string? FindNumberFault(GameSave save)
    {
        if (save.GameStage < 1)
            return $"GameSave is damaged: stage {save.GameStage}";

        if (!double.IsFinite(save.GameTime) || save.GameTime < 0)
            return $"GameSave is damaged: game time {save.GameTime}";

        int[] counts =
        [
            save.GameScore,
            save.AddNumbersHintCount,
            save.SuccessfulPairsSequenceLength,
            save.PendingTournamentDeltaGameScore,
            save.RemovedRows,
            save.RemovedNumbers,
            save.UsedAddNumbersHints,
            save.UsedLightbulbHints,
            save.Reported?.Score ?? 0,
        ];
        return counts.Min() < 0 || counts.Max() > MaxCount ? "GameSave is damaged: a count is out of range" : null;
    }

    private static string? FindBoardFault(List<GameBoardNumber> numbers, GameProperties properties)
    {
        HashSet<int> ids = [];
        HashSet<int> places = [];
        foreach (var number in numbers)
        {
            if (number is null)
                return "GameSave is damaged: a number is missing";

            if (number.Id is < 0 or > MaxCount || !ids.Add(number.Id))
                return $"GameSave is damaged: id {number.Id} is repeated or out of range";

            if (number.Number < properties.BoardMinNumber || number.Number > properties.BoardMaxNumber)
                return $"GameSave is damaged: digit out of range: {number}";

            // A board has no gaps, so every place below the cell count is taken exactly once.
            var (row, column) = (number.Position.Row, number.Position.Column);
            var place = ((long)row * properties.BoardColumnsCount) + column;
            if (row < 0 || column < 0 || column >= properties.BoardColumnsCount || place >= numbers.Count || !places.Add((int)place))
                return $"GameSave is damaged: impossible position: {number}";
        }

        return null;
    }
}
