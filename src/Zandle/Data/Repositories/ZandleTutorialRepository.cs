/*
 * Supplies the fixed tutorial: a board of three rows by five columns and six steps to play on it
 * in order. Pick turns coordinate pairs into substeps and hands them to Step, which looks up the
 * texts and highlights their marked words. Places are zero-based (row, column), and the pairs
 * depend on the digits, so board and steps must be changed together.
 */
using System.Text.RegularExpressions;
using Kestrova.Core.Localizations;
using Kestrova.Zandle.Domain.Boundaries;
using Kestrova.Zandle.Domain.Entities;
using Kestrova.Zandle.Domain.Entities.Game;
using Kestrova.Zandle.Domain.Entities.Tutorial;

namespace Kestrova.Zandle.Data.Repositories;

/// <summary>Fifteen digits and the pairs that teach, one by one, how digits may meet.</summary>
public sealed partial class ZandleTutorialRepository : IZandleTutorialRepository
{
    public int GetTutorialBoardColumnsCount() => 5;

    public List<int> GetTutorialBoardNumbers() =>
    [
        3, 6, 5, 5, 1,
        7, 9, 1, 3, 2,
        8, 2, 7, 4, 3,
    ];

    /// <summary>
    /// Pairs are equal digits or add up to 10: (0,2)-(0,3) is 5 and 5, (0,0)-(1,0) is 3 and 7.
    /// Order matters: 6 and 4 in step 3 meet diagonally across (1,2), which step 1 has cleared.
    /// Step 6 names places already used, so it means the changed board: with emptied rows dropped
    /// and the leftover 1, 2, 7 added as a new row, its pairs are 7-7, 2-2 and 1-1.
    /// </summary>
    public List<TutorialStep> GetTutorialSteps() =>
    [
        Pick(1, StringId.TutorialTitleStep1, StringId.TutorialMessageStep1, ((0, 2), (0, 3)), ((0, 0), (1, 0)), ((1, 1), (1, 2))),
        Pick(2, StringId.TutorialTitleStep2, StringId.TutorialMessageStep2, ((1, 3), (2, 4))),
        Pick(3, StringId.TutorialTitleStep3, StringId.TutorialMessageStep3, ((0, 1), (2, 3))),
        Pick(4, StringId.TutorialTitleStep4, StringId.TutorialMessageStep4, ((1, 4), (2, 0))),
        Step(5, StringId.TutorialTitleStep5, StringId.TutorialMessageStep5, TutorialAction.AddNumbers, []),
        Pick(6, StringId.TutorialTitleStep6, StringId.TutorialMessageStep6, ((1, 2), (2, 2)), ((1, 1), (2, 1)), ((0, 4), (1, 0))),
    ];

    /// <summary>Highlights what stands between two asterisks.</summary>
    internal static string GetFormattedMessage(string message) => Highlight().Replace(message, "<color=#FF8C06><b>$1</b></color>");

    /// <summary>
    /// The lazy match ends at the nearest asterisk, so "*a* and *b*" gives two highlights, not one
    /// long one. An asterisk without a partner stays in the text.
    /// </summary>
    [GeneratedRegex(@"\*(.*?)\*")]
    private static partial Regex Highlight();

    private static TutorialStep Pick(
        int id, StringId title, StringId message, params ((int Row, int Column) First, (int Row, int Column) Second)[] pairs) =>
        Step(id, title, message, TutorialAction.PickNumbers, [.. pairs.Select(pair => new TutorialSubstep(Pair.Create(At(pair.First), At(pair.Second))))]);

    private static TutorialStep Step(int id, StringId title, StringId message, TutorialAction action, List<TutorialSubstep> substeps) =>
        new(id, title.ToText(), GetFormattedMessage(message.ToText()), action, substeps);

    private static GameBoardPosition At((int Row, int Column) place) => new(place.Row, place.Column);
}
