using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Cloud;
using Kestrova.Nimbal.Core.Cloud.Scheme;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.Users.Remote;

/// <summary>Statistics for a user's document; a deleted user's go to the archive.</summary>
public readonly record struct FillOutRemoteUserGameStatisticsDocumentDraftCommandArgs(
    IDocumentDraft DocumentDraft, IReadOnlyList<UserGameStatisticsItem> GameStatistics, bool Archive);

/// <summary>Writes statistics into the draft of a user's document, by game and property.</summary>
public sealed class FillOutRemoteUserGameStatisticsDocumentDraftCommand(IPropertyValueSerializer<object> valueSerializer)
    : ICommand<IDocumentDraft, FillOutRemoteUserGameStatisticsDocumentDraftCommandArgs>
{
    public IDocumentDraft Execute(FillOutRemoteUserGameStatisticsDocumentDraftCommandArgs args)
    {
        var map = args.Archive ? UsersScheme.GameStatisticsArchive : UsersScheme.GameStatistics;
        foreach (var item in args.GameStatistics)
        {
            args.DocumentDraft.SetValue(
                [map, item.GameId, item.GamePropertyValue.GamePropertyId],
                valueSerializer.Serialize(item.GamePropertyValue.PropertyValue));
        }

        return args.DocumentDraft;
    }
}
