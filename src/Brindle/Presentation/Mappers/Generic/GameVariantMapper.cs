/*
 * Translates the domain's game id into the variant the views use; an id other than Draw or Block
 * is treated as AllFives.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.UI.Views;

namespace Kestrova.Common.Presentation.Mappers.Generic;

/// <inheritdoc />
public sealed class GameVariantMapper : IGameVariantMapper
{
    public static IGameVariantMapper Default { get; } = new GameVariantMapper();

    public GameVariant Map(BrindleGameId gameVariant) => gameVariant switch
    {
        BrindleGameId.Draw => GameVariant.Draw,
        BrindleGameId.Block => GameVariant.Block,
        _ => GameVariant.AllFives,
    };
}
