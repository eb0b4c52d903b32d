/*
 * Reads one statistic, named by game and property, out of a user's document. The inner mapper
 * makes the item from the value at the path, and this code adds whether the cloud stands behind
 * it.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Cloud;
using Kestrova.Nimbal.Core.Cloud.Scheme;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.Users.Remote;

/// <summary>Which statistic to read from a user's document.</summary>
public readonly record struct RemoteUserGameStatisticsItemFromDocumentMapperArgs(
    IDocument Document, GameProperty GameProperty, string GameTypeId);

/// <summary>Reads one statistic from a user's document.</summary>
public sealed class RemoteUserGameStatisticsItemFromDocumentMapper(
    IMapper<UserGameStatisticsItemMapperArgs, UserGameStatisticsItem> itemMapper)
    : IMapper<RemoteUserGameStatisticsItemFromDocumentMapperArgs, RemoteUserGameStatisticsItem>
{
    public RemoteUserGameStatisticsItem Map(RemoteUserGameStatisticsItemFromDocumentMapperArgs input)
    {
        var (document, property, gameId) = input;
        var userId = document.GetValue(UsersScheme.Id, string.Empty);
        var path = UsersScheme.GetGameStatisticsProperty(gameId, property.Id, archive: false);
        var item = itemMapper.Map(new UserGameStatisticsItemMapperArgs(document, userId, gameId, property, path));
        // Any of three things makes the item dirty: the document names no user, the document
        // itself is dirty, or nothing stands at the path. In the last case an item is still
        // returned, and the flag tells it from a stored value.
        return new RemoteUserGameStatisticsItem(
            item, userId.Length == 0 || document.IsDirty() || !document.HasValue(path));
    }
}
