/*
 * Loads achievements in the modes that CacheThenCloud asks for, and publishes them through two
 * sources, one for the list and one for the state. Each pass reads its items through GetItems,
 * which turns a failure into an empty list. An empty pass never replaces items already shown.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Presentation.Mappers.Generic;
using Kestrova.Common.Presentation.Models;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.Core.Logs;

namespace Kestrova.Common.Presentation.Presenters.Generic;

/// <summary>What a player has earned, and how far its loading is. A list once shown stays until there is a better one.</summary>
internal sealed class AchievementsLoader(IAchievementsModel achievementsModel)
{
    private readonly DataSource<List<AchievementViewModel>> _achievements = new();
    private readonly DataSource<ContentState> _contentState = new();

    public ISource<List<AchievementViewModel>> Achievements => _achievements;

    public ISource<ContentState> ContentState => _contentState;

    /// <param name="playerId">None for the player of this device.</param>
    public Task Load(string? playerId) => CacheThenCloud.Load(mode => Load(mode, playerId));

    private async Task Load(LoadingMode mode, string? playerId)
    {
        // Taken before the request: only with nothing on show may this pass announce Loading or
        // Empty.
        var hasItems = _achievements.GetValueOrDefault([]).Count > 0;
        if (!hasItems)
            _contentState.Accept(Models.ContentState.Loading);

        var items = await GetItems(mode, playerId);
        // If one pass brings three items and the next brings none, the three stay and the state
        // remains Available.
        if (items.Count > 0)
        {
            // The state goes out before the list, so subscribers hear of Available first.
            _contentState.Accept(Models.ContentState.Available);
            _achievements.Accept([.. items.Select(AchievementViewModelMapper.Default.Map)]);
        }
        else if (!hasItems)
        {
            _contentState.Accept(Models.ContentState.Empty);
        }
    }

    private async Task<List<PlayerInventoryItem>> GetItems(LoadingMode mode, string? playerId)
    {
        try
        {
            return await achievementsModel.GetAchievements(mode, playerId);
        }
        catch (Exception exception)
        {
            Log.Warning(exception);
            // A failure counts as no items, so it ends in Empty or leaves the earlier list
            // standing.
            return [];
        }
    }
}
