/*
 * Keeps a few values in memory, with nothing written to storage here. Each static property looks
 * up the current Values through s_values and returns one of its observable properties, so callers
 * share and change the same objects.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.Core.Utils;

namespace Kestrova.Common.Data.Shared;

/// <summary>What the tile game remembers until it is closed.</summary>
public static class BrindleSessionDataStorage
{
    private static readonly PerGame<Values> s_values = new(static () => new());

    public static IMutableProperty<float> ActiveGameScoreMultiplier => s_values.Value.ActiveGameScoreMultiplier;

    public static IMutableProperty<int> MainMenuOpenCounter => s_values.Value.MainMenuOpenCounter;

    public static IMutableProperty<bool> IsRequestedAuth => s_values.Value.IsRequestedAuth;

    public static IMutableProperty<BrindleGameId> LastPlayedGame => s_values.Value.LastPlayedGame;

    private sealed class Values
    {
        /// <summary>
        /// Starts at 1, the neutral factor: a score of 50 multiplied with it stays 50.
        /// </summary>
        public readonly BehaviorProperty<float> ActiveGameScoreMultiplier = new(1);
        public readonly BehaviorProperty<int> MainMenuOpenCounter = new(0);
        public readonly BehaviorProperty<bool> IsRequestedAuth = new(false);
        /// <summary>
        /// None stands for no game played yet.
        /// </summary>
        public readonly BehaviorProperty<BrindleGameId> LastPlayedGame = new(BrindleGameId.None);
    }
}
