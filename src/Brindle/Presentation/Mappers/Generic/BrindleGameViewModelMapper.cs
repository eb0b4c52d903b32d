/*
 * Turns game variants into view models, taking each text from the variant itself where it has one
 * and from the localized strings otherwise.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.Models;
using Kestrova.Core.Localizations;

namespace Kestrova.Common.Presentation.Mappers.Generic;

/// <inheritdoc />
/// <remarks>A variant that brings no texts of its own is called what it is called in the player's language.</remarks>
public sealed class BrindleGameViewModelMapper : IBrindleGameViewModelMapper
{
    public static IBrindleGameViewModelMapper Default { get; } = new BrindleGameViewModelMapper();

    public BrindleGameViewModel Map(BrindleGame brindleGame)
    {
        var (name, description) = GetTexts(brindleGame.Id);
        // Each text is chosen on its own, so a variant with only a name keeps it and gets the
        // usual description. A missing short name falls back to the full usual name.
        return new(
            brindleGame.Id,
            Choose(brindleGame.Name, name),
            Choose(brindleGame.ShortName, name),
            Choose(brindleGame.Description, description),
            brindleGame.Cost);
    }

    /// <summary>
    /// A null list gives an empty one.
    /// </summary>
    public List<BrindleGameViewModel> Map(IEnumerable<BrindleGame>? brindleGames) => [.. (brindleGames ?? []).Select(Map)];

    private static string Choose(string own, StringId usual) => own.Length > 0 ? own : usual.ToText();

    /// <summary>
    /// Any id other than Draw and Block gets the texts of All Fives.
    /// </summary>
    private static (StringId Name, StringId Description) GetTexts(BrindleGameId id) => id switch
    {
        BrindleGameId.Draw => (StringId.DrawGameName, StringId.DrawGameDescription),
        BrindleGameId.Block => (StringId.BlockGameName, StringId.BlockGameDescription),
        _ => (StringId.AllFivesGameName, StringId.AllFivesGameDescription),
    };
}
