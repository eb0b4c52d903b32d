/*
 * Builds the list of playable variants from the runtime config, where MainMenuItems names them
 * with bars between.
 */
using Kestrova.Common.Data.Config;
using Kestrova.Common.Data.Mappers;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Logs;

namespace Kestrova.Common.Data.Repositories;

/// <inheritdoc />
public sealed class BrindleGamesRepository : IBrindleGamesRepository
{
    /// <remarks>What the variants are called is for the screens to say, in the player's language.</remarks>
    public List<BrindleGame> GetBrindleGames()
    {
        var values = BrindleRuntimeConfig.Instance!.GetData();
        List<BrindleGame> games = [];
        // The games keep the order of the config, and all get the same price. A name that maps to
        // None is logged and left out, so one bad entry does not cost the others.
        foreach (var variant in values.MainMenuItems.Split('|'))
        {
            if (BrindleGameIdConfigMapper.Map(variant) is not BrindleGameId.None and var id)
                games.Add(new(id, "", "", "", values.GamePrice));
            else
                Log.Warning($"There are no such brindle game with id {variant}");
        }

        return games;
    }
}
