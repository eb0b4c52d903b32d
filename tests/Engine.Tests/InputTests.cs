/*
 * Drives taps, mouse moves, drags and the wheel through the headless host and checks which object
 * receives them, and when a change calls for a new picture. Positions are canvas units with the
 * origin in the middle, so a tap at Vector2.Zero hits whatever is centred. A scene is built
 * through Stage, input calls are chained on its host, and Run lets time pass so that hover effects
 * and scrolling can settle before the test looks at them.
 */
using System.Numerics;

namespace Kestrova.Engine.Tests;

public sealed class InputTests
{
    [Fact]
    public void A_click_goes_to_the_topmost_thing_and_through_what_lets_it_pass()
    {
        List<string> clicks = [];
        using var stage = new Stage(static _ => { });
        var below = Button("below", stage.Root);
        var above = Button("above", stage.Root);
        // Both buttons cover the same 100 by 100 square. The first tap meets the later sibling,
        // the second passes through it once its group stops catching the pointer, and the third
        // finds the lower button disabled. Three taps therefore give two clicks.
        stage.Host.Tap(Vector2.Zero);
        above.Object.Add<CanvasGroup>(static group => group.CatchesPointer = false);
        stage.Host.Tap(Vector2.Zero);
        below.Interactable = false;
        stage.Host.Tap(Vector2.Zero);

        Assert.Equal(["above", "below"], clicks);

        Button Button(string name, SceneObject parent)
        {
            var item = new SceneObject(name, parent);
            item.Transform.Center(100, 100);
            item.Add<Panel>();
            return item.Add<Button>(button => button.Clicked += () => clicks.Add(name));
        }
    }

    [Fact]
    public void A_mouse_sees_what_can_be_pressed_and_a_finger_leaves_no_trace()
    {
        Button button = null!;
        using var stage = new Stage(root =>
        {
            var item = new SceneObject("Button", root);
            item.Transform.Center(100, 100);
            item.Add<Panel>();
            button = item.Add<Button>();
        });
        stage.Host.Tap(Vector2.Zero).Run(1);
        // After a tap the scale must be exactly 1 again and the pointer an arrow, because a finger
        // that has lifted hovers over nothing.
        Assert.Equal((PointerShape.Arrow, 1), (HeadlessHost.Pointer, button.Transform.LocalScale.X));

        stage.Host.Move(Vector2.Zero).Run(1);
        Assert.Equal(PointerShape.Hand, HeadlessHost.Pointer);
        Assert.True(button.Transform.LocalScale.X > 1);

        // It changes under a mouse that rests.
        _ = stage.Host.Picture();
        // The mouse is not moved from here to the assertion, so hovering has to be judged again
        // when the button changes, not only on a move.
        button.Interactable = false;
        button.Object.Get<Panel>()!.Color = Color.Black;
        stage.Host.Run(1);
        // Rounding to four places accepts a scale that has come back to within 0.00005 of 1.
        Assert.Equal((PointerShape.Arrow, 1), (HeadlessHost.Pointer, MathF.Round(button.Transform.LocalScale.X, 4)));

        button.Interactable = true;
        // The button reaches from -50 to 50, so (1, 1) lies on it and (200, 0) beside it.
        stage.Host.Move(Vector2.One).Run(1).Move(new Vector2(200, 0)).Run(1);
        Assert.Equal((PointerShape.Arrow, 1), (HeadlessHost.Pointer, MathF.Round(button.Transform.LocalScale.X, 4)));
    }

    [Fact]
    public void A_canvas_of_a_higher_order_catches_the_pointer_first_and_a_hidden_one_does_not()
    {
        List<string> clicks = [];
        Canvas dialog = null!;
        using var stage = new Stage(root =>
        {
            // The dialog is built before the screen, so creation order would favour the screen.
            // Only the sort order of 138 against 0 puts the dialog on top.
            dialog = Layer("dialog", 138);
            Layer("screen", 0);

            Canvas Layer(string name, int order)
            {
                var layer = new SceneObject(name, root.Scene);
                layer.Add<Panel>();
                layer.Add<Button>(button => button.Clicked += () => clicks.Add(name));
                return layer.Add<Canvas>(canvas => canvas.SortOrder = order);
            }
        });
        stage.Host.Tap(Vector2.Zero);
        // This switches off the canvas component alone. The object with its panel and button stays
        // active, yet the tap must now reach the screen.
        dialog.Enabled = false;
        stage.Host.Tap(Vector2.Zero);

        Assert.Equal(["dialog", "screen"], clicks);
    }

    [Fact]
    public void A_drag_on_a_button_scrolls_its_list_and_clicks_nothing()
    {
        var clicks = 0;
        ScrollArea list = null!;
        using var stage = new Stage(root =>
        {
            var view = new SceneObject("View", root);
            view.Transform.Center(600, 600);
            view.Add<Panel>();
            var content = new SceneObject("Content", view);
            content.Transform.Top(2000);
            content.Add<Panel>();
            content.Add<Button>(button => button.Clicked += () => clicks++);
            list = view.Add<ScrollArea>(area => area.Content = content.Transform);
        });
        // Position 1 is the top of the list and 0 its end. The content is 2000 high in a view of
        // 600, which leaves 1400 units to scroll.
        Assert.Equal(1, list.VerticalPosition, 3);

        stage.Host.Drag(new(0, -100), new(0, 200));
        // The finger moves 300 units up, and 1 - 300 / 1400 is about 0.79. The wide range leaves
        // room for what the scrolling adds or swallows.
        Assert.InRange(list.VerticalPosition, 0.5f, 0.9f);
        Assert.Equal(0, clicks);

        // Two drags of 450 units pull back more than the 300 scrolled before, so the list runs
        // into its top end and has two seconds to settle there.
        stage.Host.Drag(new(0, 200), new(0, -250)).Drag(new(0, 200), new(0, -250)).Run(2);
        Assert.Equal(1, list.VerticalPosition, 2);

        list.VerticalPosition = 0;
        Assert.Equal(0, list.VerticalPosition, 3);
        stage.Host.Wheel(Vector2.Zero, 2).Run(1);
        // Two wheel notches move the list 300 units up from its end, 150 for each, which gives
        // about 0.21.
        Assert.Equal(300 / 1400f, list.VerticalPosition, 2);
    }

    [Fact]
    public void Nothing_is_drawn_while_nothing_changes()
    {
        using var stage = new Stage(static root => new SceneObject("Text", root).Add<TextLabel>(static label => label.Text = "5"));
        stage.Host.Picture();
        stage.Host.Run(0.5f);
        Assert.False(HeadlessHost.WouldDraw);

        var label = stage.Root.GetInChildren<TextLabel>().Single();
        label.Color = Color.Black;
        Assert.True(HeadlessHost.WouldDraw);

        stage.Root.SetActive(false);
        // Hiding the label is a change of its own. Taking a picture uses it up, so the next check
        // sees only what is done to the hidden label.
        stage.Host.Picture();
        label.Text = "6";
        label.Transform.AnchoredPosition = new(5, 0);
        Assert.False(HeadlessHost.WouldDraw);
        stage.Root.SetActive(true);
        Assert.True(HeadlessHost.WouldDraw);
    }
}
