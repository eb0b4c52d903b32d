using Kestrova.Common.Data.Mappers;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Extentions;
using Kestrova.Core.Logs;
using Kestrova.Nimbal;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Features.Catalog;
using Kestrova.Nimbal.Features.Games;
using Kestrova.Nimbal.Features.Inventory;
using Kestrova.Zandle.Data.Journey;
using Kestrova.Zandle.Data.Mappers;
using Kestrova.Zandle.Domain.Boundaries;
using Kestrova.Zandle.Domain.Entities.Journey;

namespace Kestrova.Zandle.Data.Repositories;

/// <summary>Keeps the journey as one of the back end's saved games, and its trophy in the player's inventory.</summary>
public sealed class JourneyRepository(
    INimbalDataSourceMapper dataSourceMapper,
    IJourneyInfoMapper journeyInfoMapper,
    IJourneySerializableMapper journeySerializableMapper,
    INimbalApplication nimbalApplication) : IJourneyRepository
{
    private const string SaveId = "journey-event";
    private const string GameId = "classic";
    private const string RewardId = "journey-reward";

    private readonly IGamesService _gamesService = nimbalApplication.GetGamesService();
    private readonly ICatalogService _catalogService = nimbalApplication.GetCatalogService();
    private readonly IInventoryService _inventoryService = nimbalApplication.GetInventoryService();

    public event EventHandler? JourneyCompleted;

    public JourneyInfo? GetJourneyEvent()
    {
        // A save that cannot be reached must fail here, or a new journey would be written over it.
        if (_gamesService.GetGameSave(SaveId)?.Data is not { } data)
            return null;

        try
        {
            return journeyInfoMapper.Map(JourneyInfoSerializable.FromJson(data));
        }
        catch (Exception exception)
        {
            // Better a new journey than a game that cannot start.
            Log.PublicWarning(exception);
            return null;
        }
    }

    public void SaveJourneyEvent(JourneyInfo journeyInfo)
    {
        try
        {
            Store(journeyInfo);
        }
        catch (Exception exception)
        {
            // As with any other game: what could not be stored must not take the screen down.
            Log.PublicWarning(exception);
            return;
        }

        if (journeyInfo.Completed)
            JourneyCompleted?.Invoke(this, EventArgs.Empty);
    }

    public void SaveGame(JourneyGameSave journeyGameSave)
    {
        JourneyInfo? journey;
        try
        {
            journey = GetJourneyEvent();
        }
        catch (Exception exception)
        {
            Log.PublicWarning(exception);
            return;
        }

        if (journey is null)
            return;

        journey.GameSave = journeyGameSave;
        SaveJourneyEvent(journey);
    }

    /// <remarks>Together with the journey's end, or a game that ends in between would give a second trophy.</remarks>
    public void TakeJourneyReward() => _gamesService.StoreTogether(() =>
    {
        _inventoryService.AddItemToPlayerInventory(RewardId, 1);
        if (GetJourneyEvent() is not { } journey)
            return;

        journey.Completed = true;
        Store(journey);
    });

    public async Task<JourneyReward?> GetJourneyReward(LoadingMode loadingMode, string language)
    {
        var items = await _inventoryService.GetPlayerInventoryItems(dataSourceMapper.Map(loadingMode));
        if (!items.Any(IsReward))
            return null;

        var reward = items.First(IsReward);
        var info = _catalogService.GetCatalogItemInfo(RewardId, language);
        return new(reward.CatalogItem.Id, reward.CatalogItem.Path, info.Title, reward.CreatedAt.ToDateTime());
    }

    private void Store(JourneyInfo journey) =>
        _gamesService.SaveGame(SaveId, GameId, journeySerializableMapper.Map(journey).ToJson());

    private static bool IsReward(InventoryItem item) => item.CatalogItem.Id == RewardId;
}
