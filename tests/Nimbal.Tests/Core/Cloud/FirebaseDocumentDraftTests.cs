/*
 * Pins how a draft stores keys and nested paths before it is written, and the exact ids under
 * which shared documents are found. No cloud is needed, as Serialize shows the fields directly.
 */
using Kestrova.Nimbal.Core.Cloud;
using Kestrova.Nimbal.Core.Cloud.Scheme;

namespace Kestrova.Nimbal.Tests.Core.Cloud;

public sealed class FirebaseDocumentDraftTests
{
    private readonly FirebaseDocumentDraft _draft = new("users", "a");

    [Fact]
    public void Text_keys_keep_their_first_value_and_paths_their_last()
    {
        // A text key is taken literally, dot included, and its second value is ignored.
        _draft.SetValue("a.b", 1);
        _draft.SetValue("a.b", 2);
        // An array opens nested maps: the later 2 replaces 1 at z, and w joins it in the same map.
        _draft.SetValue(["x", "y", "z"], 1);
        _draft.SetValue(["x", "y", "z"], 2);
        _draft.SetValue(["x", "y", "w"], 3);

        var fields = _draft.Serialize();
        Assert.Equal(1, fields["a.b"]);
        var inner = (Dictionary<string, object?>)((Dictionary<string, object?>)fields["x"]!)["y"]!;
        Assert.Equal((2, 3), (inner["z"], inner["w"]));
    }

    [Fact]
    public void A_value_can_become_a_map_but_a_map_no_value()
    {
        _draft.SetValue(["a"], 1);
        // The value 1 gives way to a map holding b. The reverse would drop b, so it is refused.
        _draft.SetValue(["a", "b"], 2);
        Assert.Throws<NotSupportedException>(() => _draft.SetValue(["a"], 3));
        Assert.Throws<ArgumentException>(() => _draft.SetValue([], 3));

        Assert.Equal(2, Assert.IsType<Dictionary<string, object?>>(_draft.Serialize()["a"])["b"]);
    }

    [Fact]
    public void Document_ids_are_what_other_players_look_for()
    {
        var day = new DateTime(2024, 3, 7);
        // Month and day carry no leading zeros, and the season comes before the user.
        Assert.Equal("2024-3-7", UsersDailyChallengesDaysResultsScheme.GetDocumentId(day));
        Assert.Equal("2024-3", UsersDailyChallengesSummariesScheme.GetDocumentId(day));
        Assert.Equal("season-user", TournamentsSeasonsPlayersScheme.GetDocumentId("user", "season"));
    }
}
