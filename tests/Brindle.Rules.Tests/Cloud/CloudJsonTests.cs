/*
 * Pins down the JSON that the cloud forms and responses are written to and read from, through the
 * serializer context CloudJson. Some tests write an object and compare the exact member names;
 * others read handwritten JSON and check what missing, null or malformed members lead to. No
 * server is involved, so a failure here points to the data types or their serializer settings.
 */
using System.Text.Json;
using Kestrova.Core.Cloud.Data;
using Kestrova.Core.Cloud.Forms;
using Kestrova.Core.Cloud.Responses;
using Kestrova.Core.Http.Firebase;

namespace Kestrova.Core.Cloud.Tests;

public class CloudJsonTests
{
    [Fact]
    public void A_form_travels_whole_in_its_envelope()
    {
        // The amount is beyond the 32-bit limit of 2,147,483,647, so a member narrowed to int
        // would fail here.
        var body = FirebaseRequestBody.Create(new SpendMoneyForm("chips", 5_000_000_000) { RequestId = "r1" });
        body.SetGameToken("t1");
        body.SetLanguage("en");

        // Passing the runtime type makes the serializer write the members of the concrete body,
        // whatever type the variable has.
        var json = JsonSerializer.Serialize(body, body.GetType(), CloudJson.Default);

        using var document = JsonDocument.Parse(json);
        var data = document.RootElement.GetProperty("data");
        Assert.Equal(5_000_000_000, data.GetProperty("amount").GetInt64());
        Assert.Equal("t1", data.GetProperty("gametoken").GetString());
        // Sorting makes the check independent of the order of writing, while an extra or missing
        // name still fails it. The playerId and userId are expected although nothing here sets
        // them.
        Assert.Equal(
            ["amount", "currencyId", "gametoken", "lang", "playerId", "requestId", "userId"],
            data.EnumerateObject().Select(member => member.Name).Order(StringComparer.Ordinal));

        var received = JsonSerializer.Deserialize(json, CloudJson.Default.SpendMoneyFormBody)!.Data;
        Assert.Equal(("chips", 5_000_000_000, "r1"), (received.CurrencyId, received.Amount, received.RequestId));
    }

    /// <summary>
    /// An absent envelope, a null one and an amount of the wrong kind must all throw while reading,
    /// so that callers don't meet a null Data later.
    /// </summary>
    [Theory]
    [InlineData("{}")]
    [InlineData("""{"data":null}""")]
    [InlineData("""{"data":{"amount":"many"}}""")]
    public void A_broken_envelope_is_refused(string json) =>
        Assert.Throws<JsonException>(() => JsonSerializer.Deserialize(json, CloudJson.Default.SpendMoneyFormBody));

    [Fact]
    public void Requests_without_a_name_are_different_requests()
    {
        // The JSON has no requestId, so each reading must come up with its own. A fixed default
        // would make the two equal.
        static string Read() => JsonSerializer.Deserialize("""{"data":{"itemId":"a"}}""", CloudJson.Default.BuyShopItemFormBody)!.Data.RequestId;

        Assert.NotEqual(Read(), Read());
    }

    [Fact]
    public void Only_the_members_that_the_other_side_knows_are_written()
    {
        // PlaceText and Awards travel as "place" and "award". The computed Place and HasAwards
        // must not appear in the JSON.
        var message = new MessageData { Id = "m1", Payload = new() { Title = "a", Message = "b", PlaceText = "4,10", Awards = [] } };
        var json = JsonSerializer.Serialize(new GetMessagesResponse { Result = new() { UserId = "u", Messages = [message] } }, CloudJson.Default.GetMessagesResponse);

        using var document = JsonDocument.Parse(json);
        var written = document.RootElement.GetProperty("result").GetProperty("messages")[0];
        Assert.Equal(
            ["activeLeagueInfo", "event", "id", "isRead", "payload", "prevLeagueInfo", "receivedAt", "tourneyInfo"],
            written.EnumerateObject().Select(member => member.Name).Order(StringComparer.Ordinal));
        Assert.Equal(
            ["award", "message", "place", "title"],
            written.GetProperty("payload").EnumerateObject().Select(member => member.Name).Order(StringComparer.Ordinal));

        var read = JsonSerializer.Deserialize(json, CloudJson.Default.GetMessagesResponse)!;
        Assert.True(read.IsSuccess);
        // The range is worked out again from the text "4,10" after reading, and an empty list of
        // awards counts as having none.
        Assert.Equal((4, 10), (read.Result!.Messages![0].Payload!.Place.StartPlace, read.Result.Messages[0].Payload!.Place.EndPlace));
        Assert.False(read.Result.Messages[0].Payload!.HasAwards);
    }

    /// <summary>
    /// Success hangs on the list being there, not on its length: an empty one passes, but a result
    /// with only a cursor fails.
    /// </summary>
    [Theory]
    [InlineData("""{"result":{"items":[]}}""", true)]
    [InlineData("""{"result":{"cursor":"c"}}""", false)]
    [InlineData("""{"result":null}""", false)]
    [InlineData("{}", false)]
    public void A_page_of_the_shop_may_be_empty_but_not_absent(string json, bool isSuccess) =>
        Assert.Equal(isSuccess, JsonSerializer.Deserialize(json, CloudJson.Default.GetShopItemsResponse)!.IsSuccess);

    /// <summary>
    /// No text gives 0 to 0, a single number serves as both ends, and a half that isn't a number
    /// counts as 0, so "x,5" becomes 0 to 5.
    /// </summary>
    [Theory]
    [InlineData(null, 0, 0)]
    [InlineData("3", 3, 3)]
    [InlineData("4,10", 4, 10)]
    [InlineData("x,5", 0, 5)]
    public void A_place_is_one_or_a_range(string? text, int start, int end)
    {
        var place = new AwardData { PlaceText = text }.Place;

        Assert.Equal((start, end), (place.StartPlace, place.EndPlace));
    }

    /// <summary>
    /// A league id that is present wins, and the entry's own id steps in only when the other is
    /// missing. Validity follows from whether the chosen id has any characters.
    /// </summary>
    [Theory]
    [InlineData("""{"leagueId":"","id":"l1"}""", "")]
    [InlineData("""{"id":"l1"}""", "l1")]
    public void A_league_goes_by_its_league_id_before_its_own(string json, string id)
    {
        var league = JsonSerializer.Deserialize<LeaguePreviewData>(json, CloudJson.Default.Options)!;

        Assert.Equal((id, id.Length > 0), (league.Id, league.IsValid));
    }
}
