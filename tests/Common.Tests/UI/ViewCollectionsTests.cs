/*
 * Tests two ways of keeping views in step with data: a dictionary from view models to views, and a
 * list adapter that reuses scene objects. The dictionary test replaces views with strings and
 * journals its three callbacks, so the order of calls can be compared. The adapter test runs on a
 * Stage and looks at the children left active under its root.
 */
using Kestrova.Common.Presentation.UI.Widgets.Adapters;
using Kestrova.Engine;

namespace Kestrova.Common.Tests.UI;

public class ViewCollectionsTests
{
    [Fact]
    public void Views_follow_their_view_models_and_only_changed_ones_are_refreshed()
    {
        List<string> calls = [];
        var views = new ViewModelViewDictionary<Cell, string>(
            key => Note($"create {key.Id}"),
            (key, view) => Note($"refresh {key.Id} {key.Look}"),
            (key, view) => Note($"remove {key.Id}"));
        string Note(string call)
        {
            calls.Add(call);
            return call;
        }

        Assert.True(views.Invalidate([new(1), new(2), new(3)]));
        calls.Clear();
        Assert.False(views.Invalidate([new(1), new(2), new(3)]));
        Assert.Empty(calls);
        // Key 3 is unchanged and causes no call, 1 has a new look, 4 is new and 2 is missing.
        // Refreshing and creating follow the new list's order, and removal comes last.
        Assert.True(views.Invalidate([new(3), new(1, "red"), new(4)]));
        Assert.Equal(["refresh 1 red", "create 4", "remove 2"], calls);
        Assert.Equal([3, 1, 4], views.Select(static key => key.Id));
        Assert.Null(views[new Cell(2)]);
        // An int index means a position in the current order 3, 1, 4, not an id, so 2 gives the
        // view of key 4.
        Assert.Equal("create 4", views[2]);

        calls.Clear();
        Assert.False(views.RemoveAll(static key => key.Id == 9));
        Assert.True(views.RemoveAll(static key => key.Id == 3));
        Assert.True(views.Invalidate([]));
        Assert.Equal(["remove 3", "remove 1", "remove 4"], calls);
        Assert.Empty(views.Entries);
    }

    [Fact]
    public void A_short_list_reuses_its_views_and_those_placed_before()
    {
        using var stage = new Stage(root =>
        {
            new SceneObject("Placed", root).Add<TextLabel>();
            new SceneObject("Other", root);
        });
        var list = new Names(stage.Root.Transform);
        list.SetData(["a", "b", "c"]);
        list.SetData(["d"]);
        Assert.Equal(["d"], Shown());
        list.SetData(["e", "f", "g"]);
        Assert.Equal(["e", "f", "g"], Shown());
        // Placed, Other and two copies: three items need only two new labels because Placed serves
        // as the first.
        Assert.Equal(4, stage.Root.Children.Count);

        IEnumerable<string> Shown() => stage.Root.Children.Where(static child => child.IsActive).Select(static child => child.Get<TextLabel>()?.Text).OfType<string>();
    }

    private sealed class Names(Transform content) : BaseListAdapter<TextLabel, string>(new(static parent => new SceneObject("Copy", parent).Add<TextLabel>()), content, preloaded: true)
    {
        protected override void BindView(int position, TextLabel view, string data) => view.Text = data;
    }

    /// <summary>
    /// Equality and hash use the id alone, while IsViewStateEquals compares the look. An equal key
    /// with another look therefore means a refresh, not a removal and a creation.
    /// </summary>
    private sealed class Cell(int id, string look = "") : IViewState<Cell>
    {
        public int Id => id;

        public string Look => look;

        public bool IsViewStateEquals(Cell other) => look == other.Look;

        public override bool Equals(object? obj) => obj is Cell other && other.Id == id;

        public override int GetHashCode() => id;
    }
}
