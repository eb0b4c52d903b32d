/*
 * Checks the collection helpers on small lists, with attention to missing items, duplicates and
 * random picks. Random results are tested by properties that hold for any outcome, such as keeping
 * the same items, and not by a fixed order.
 */
using Kestrova.Core.Extentions;

namespace Kestrova.Core.Tests.Extentions;

public sealed class CollectionsExtentionsTests
{
    [Fact]
    public void Missing_items_read_as_the_default()
    {
        List<int> list = [1, 2, 3];
        // A null list, index 3 of three items and index -1 give the default 7; the existing last
        // and first items win over it.
        Assert.Equal([7, 7, 7, 3, 1], [((List<int>?)null).GetLast(7), list.Get(3, 7), list.Get(-1, 7), list.GetLast(7), list.GetFirst(7)]);
        Assert.Equal("x", new Dictionary<int, string>().Get(1, "x"));
        Assert.Equal(int.MinValue, new List<int>().MaxItem());
        Assert.Null(new List<string>().GetRandomElement());
    }

    [Fact]
    public void Every_item_leaves_its_place_in_a_shuffle()
    {
        for (var round = 0; round < 50; round++)
        {
            var list = Enumerable.Range(0, 3 + round % 5).ToList();
            list.Shuffle();
            // The list starts with each value equal to its index, so list[item] == item would mean
            // an item that did not move. Sizes run from 3 to 7.
            Assert.DoesNotContain(list, item => list[item] == item);
            Assert.Equal(Enumerable.Range(0, list.Count), list.Order());
        }
    }

    [Fact]
    public void Lists_combine_item_by_item()
    {
        List<int> list = [1, 1, 2];
        // Subtract removes one occurrence for each item given, so one of the two 1s stays.
        Assert.Equal([1, 2], list.Subtract([1, 3]));
        // Called by class name because LINQ has an Intersect too, which would return the 1 only
        // once.
        Assert.Equal([1, 1], CollectionsExtentions.Intersect(list, [1]));
        Assert.Equal([1, 1, 2, 3], list.With(3));
        Assert.Equal(3, list.Count);
        Assert.True(new List<int>().ContainsAll([1]));
        Assert.False(list.ContainsAll([3]));
        // Replacing a list with itself must not empty it before it is copied.
        list.Replace(list);
        Assert.Equal([1, 1, 2], list);

        List<string> names = ["a", "b"];
        names.AddOrReplace(["b", "c"]);
        Assert.Equal(["a", "b", "c"], names);
        Assert.Equal("aa", new List<string> { "b", "aa", "cc" }.Filter(name => name.Length > 1).GetFirst(""));
    }

    [Fact]
    public void No_position_is_picked_twice()
    {
        // Asking for more than there is returns each position once, so the value 1, stored twice,
        // comes twice.
        Assert.Equal([1, 1, 2], new List<int> { 1, 2, 1 }.GetRandomElements(9).Order());
        Assert.Empty(new List<int> { 1 }.GetRandomElements(-1));
    }

    [Fact]
    public void Query_arguments_are_read_from_an_address()
    {
        var args = new Uri("https://example.com/?a=1&b&=3&a=2&c=%C3%A9").Args();

        // The last a wins, b without an equals sign reads as null, the nameless 3 is dropped and
        // escapes are decoded.
        Assert.Equal(new Dictionary<string, string?> { ["a"] = "2", ["b"] = null, ["c"] = "é" }, args);
        Assert.Empty(new Uri("x?a=1", UriKind.Relative).Args());
    }

    [Fact]
    public void Sql_literals_keep_their_quotes_inside() =>
        Assert.Equal("'it''s', 'b'", new List<string> { "it's", "b" }.SqlQuery(", "));
}
