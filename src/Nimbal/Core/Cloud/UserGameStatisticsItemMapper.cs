/*
 * Turns one document field into a statistics item by letting the deserializer read the value and
 * adding the user, game and property ids from the arguments.
 */
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Core.Cloud;

/// <summary>Reads one statistic of a user's document.</summary>
public sealed class UserGameStatisticsItemMapper(IDocumentValueDeserializer documentValueDeserializer)
    : IMapper<UserGameStatisticsItemMapperArgs, UserGameStatisticsItem>
{
    public UserGameStatisticsItem Map(UserGameStatisticsItemMapperArgs input)
    {
        // The property's declared type, not the stored field, tells the deserializer which kind of
        // value to produce.
        var value = documentValueDeserializer.Deserialize(
            input.Document, input.GameStatisticsPropertyPath, input.GameProperty.Type);
        return new(input.UserId, input.GameTypeId, new(input.GameProperty.Id, value));
    }
}
