using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Extentions;

namespace Kestrova.Common.Data.Firebase;

/// <summary>Writes what a link says into its query arguments, and reads it from there.</summary>
public static class DynamicLinkPayloadMapper
{
    // The same text as the argument's name: links of earlier versions say so.
    private const string LobbyInvite = "link_type";

    public static Dictionary<string, object> ToArgs(DynamicLinkPayload payload)
    {
        var args = new Dictionary<string, object>
        {
            [DynamicLinkArgs.LinkType] = payload.LinkType == DynamicLinkType.LobbyInvite ? LobbyInvite : string.Empty,
        };
        if (!payload.LobbyRoomId.IsNullOrEmpty())
            args[DynamicLinkArgs.LobbyRoomId] = payload.LobbyRoomId;
        return args;
    }

    public static DynamicLinkPayload Map(Uri link)
    {
        var args = link.Args();
        var type = args.GetValueOrDefault(DynamicLinkArgs.LinkType) == LobbyInvite ? DynamicLinkType.LobbyInvite : DynamicLinkType.None;
        return new(type, args.GetValueOrDefault(DynamicLinkArgs.LobbyRoomId) ?? string.Empty);
    }
}
