using Kestrova.Common.Data.Config;
using Kestrova.Common.Data.Game.Service.Net.Entities;

namespace Kestrova.Common.Domain.Entities.Game;

/// <summary>The one place that knows what a variant is called and numbered at the table, in the menus, and wherever it travels.</summary>
public static class GameIdConverter
{
    private static readonly Variant[] s_variants =
    [
        new(GameId.None, BrindleGameId.None, SerializableGameVariant.None, Cloud: "", Room: "", Config: ""),
        new(GameId.AllFives, BrindleGameId.AllFives, SerializableGameVariant.AllFives, Cloud: "all_fives", Room: "all-fives", BrindleGameVariant.AllFives),
        new(GameId.Draw, BrindleGameId.Draw, SerializableGameVariant.Draw, Cloud: "draw", Room: "draw", BrindleGameVariant.Draw),
        new(GameId.Block, BrindleGameId.Block, SerializableGameVariant.Block, Cloud: "block", Room: "block", BrindleGameVariant.Block),
    ];

    public static GameId ToGameId(BrindleGameId id) => Find(variant => variant.MenuId == id).Id;

    public static BrindleGameId ToBrindleGameId(GameId id) => Find(id).MenuId;

    /// <summary>From the number in a command.</summary>
    public static GameId ToGameId(SerializableGameVariant number) => Find(variant => variant.Number == number).Id;

    public static SerializableGameVariant ToSerializable(GameId id) => Find(id).Number;

    /// <summary>From the server's records.</summary>
    public static GameId FromCloud(string? text) => Find(variant => variant.Cloud == text).Id;

    public static string ToCloud(GameId id) => Find(id).Cloud;

    /// <summary>From the properties of a room.</summary>
    public static GameId FromRoom(string? text) => Find(variant => variant.Room == text).Id;

    public static string ToRoom(GameId id) => Find(id).Room;

    /// <summary>From the remote configuration.</summary>
    public static BrindleGameId FromConfig(string? text) => Find(variant => variant.Config == text).MenuId;

    private static Variant Find(GameId id) => Find(variant => variant.Id == id);

    private static Variant Find(Predicate<Variant> isIt) => Array.Find(s_variants, isIt) ?? s_variants[0];

    private sealed record Variant(GameId Id, BrindleGameId MenuId, SerializableGameVariant Number, string Cloud, string Room, string Config);
}
