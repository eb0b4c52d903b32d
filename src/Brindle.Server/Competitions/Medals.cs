/*
 * Builds the medals for places 1 to 3 of the league and the tournaments, adds them to awards and
 * names them for the player. A medal is recognised by its item type and its id, which Create
 * composes and Name takes apart again, so the two must change together.
 */
using Kestrova.Brindle.Server.Calls;
using Kestrova.Core.Cloud.Data;
using Kestrova.Core.Cloud.Data.Constants;

namespace Kestrova.Brindle.Server.Competitions;

/// <summary>What the best of a competition keep for good. Whoever wins one again has two.</summary>
internal static class Medals
{
    private const int Best = 3;
    private const string Achievement = "achievement";

    public static IEnumerable<CatalogItemData> All(CompetitionsRules rules) =>
        rules.Tournaments.Prepend(rules.League).SelectMany(competition => Enumerable.Range(1, Best).Select(place => Create(competition.Id, place)));

    /// <summary>
    /// Only an award for one single place gets a medal: 2 to 2 does, while 1 to 3 and 4 to 4 come
    /// back unchanged.
    /// </summary>
    public static AwardData AddTo(AwardData award, string competition) => award.Place is { StartPlace: >= 1 and <= Best and var place, EndPlace: var last } && last == place
        ? award with
        {
            Content = [.. award.Content ?? [], new() { ContentType = ContentObjectType.Inventory, Amount = 1, CatalogItem = Create(competition, place) }],
        }
        : award;

    /// <summary>Says in the player's language what a medal is for. Other things keep their names.</summary>
    public static T Name<T>(Call call, T item) where T : CatalogItemData => item.ItemType == Achievement && item.Id.Split('-') is [var competition, _, var place]
        ? item with { Name = call.Say(competition), Description = call.Say("place", place) }
        : item;

    /// <summary>
    /// Missing content gives an empty list.
    /// </summary>
    public static IReadOnlyList<ContentObjectData> Name(Call call, IReadOnlyList<ContentObjectData>? content) =>
        [.. (content ?? []).Select(part => part.HasCatalogItem ? part with { CatalogItem = Name(call, part.CatalogItem) } : part)];

    public static IReadOnlyList<AwardData> Name(Call call, IReadOnlyList<AwardData> awards) =>
        [.. awards.Select(award => award with { Content = Name(call, award.Content) })];

    /// <summary>
    /// Name expects exactly three parts between hyphens, so a competition's id must not contain
    /// one. Power falls with the place: 3 for the first, 1 for the third.
    /// </summary>
    private static CatalogItemData Create(string competition, int place) => new()
    {
        Id = $"{competition}-tournament-{place}",
        Image = $"{competition}-tournament-{place}",
        ItemType = Achievement,
        ItemClass = "award",
        Power = Best + 1 - place,
        IsCumulative = true,
    };
}
