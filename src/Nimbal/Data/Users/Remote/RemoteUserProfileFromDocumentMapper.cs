/*
 * Builds a whole profile from one document that is already loaded, with one mapper for the user's
 * own fields and another for each statistic.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Cloud;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.Users.Remote;

/// <summary>Which statistics to read along with a user.</summary>
public readonly record struct RemoteUserProfileFromDocumentMapperArgs(
    IDocument Document, IReadOnlyList<GameProperty> GameProperties, IReadOnlyList<string> GameTypes);

/// <summary>Reads a user and its statistics from its document.</summary>
public sealed class RemoteUserProfileFromDocumentMapper(
    IMapper<IDocument, RemoteUser> userMapper,
    IMapper<RemoteUserGameStatisticsItemFromDocumentMapperArgs, RemoteUserGameStatisticsItem> itemMapper)
    : IMapper<RemoteUserProfileFromDocumentMapperArgs, RemoteUserProfile>
{
    public RemoteUserProfile Map(RemoteUserProfileFromDocumentMapperArgs input)
    {
        // Pairs every game with every property, games outermost: 2 games and 3 properties give 6
        // items, the first 3 for the first game. If either list is empty, the profile has no
        // statistics.
        var statistics =
            from gameId in input.GameTypes
            from property in input.GameProperties
            select itemMapper.Map(new(input.Document, property, gameId));
        return new RemoteUserProfile(userMapper.Map(input.Document), [.. statistics]);
    }
}
