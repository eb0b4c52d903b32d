/*
 * Checks that a view puts on and removes the look of a holiday, and that an effect is picked by
 * weight from a draw. Both tests build their view on a bare board stage and call it directly, with
 * no game running. The first walks one view through a sequence of shows and hides, so its later
 * asserts depend on the state left by the earlier calls.
 */
using Kestrova.Engine;
using Kestrova.Zandle.Data.HolidayEvents;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.UI.Views;

namespace Kestrova.Zandle.Tests.Presentation.Board;

public sealed class HolidayTests
{
    [Fact]
    public void A_screen_wears_the_seasons_look_and_takes_it_off_again()
    {
        using var stage = new BoardStage();
        HolidayDecorations.Register();
        var (place, lamp) = (new SceneObject("Place", stage.Board.Object), new SceneObject("Lamp", stage.Board.Object));
        // The lamp starts switched off, so finding it active later proves that the switch entry
        // was applied.
        lamp.SetActive(false);
        var paint = lamp.Add<Panel>();
        var view = stage.Board.Object.Add<HolidayEventsContentView>(view => view.HolidayEventsContent.Add(new(HolidayEventIdViewModel.Christmas)
        {
            SwitchContent = [new(lamp, Active: true)],
            ChangeColorContent = [new(paint, Color.Black, Color.White)],
            LoadingContent = [new(HolidayDecorations.Name, place), new("Unknown", place)],
        }));

        // Showing Christmas before the holder is initialized with it must leave the scene
        // untouched.
        view.ShowContent(HolidayEventIdViewModel.Christmas);
        Assert.False(lamp.IsActive, "The decorations are not there yet.");

        HolidayEventContentHolder.Instance.Initialize(HolidayEventIdViewModel.Christmas);
        view.ShowContent(HolidayEventIdViewModel.Christmas);
        // Two loading entries give one child, because the name "Unknown" adds nothing.
        Assert.Equal((true, Color.Black, 1), (lamp.IsActive, paint.Color, place.Children.Count));

        view.ShowContent(HolidayEventIdViewModel.Halloween);
        // The view has no Halloween entry, so asking for it undoes Christmas and leaves None
        // active.
        Assert.Equal((false, Color.White, 0), (lamp.IsActive, paint.Color, place.Children.Count));
        Assert.Equal(HolidayEventIdViewModel.None, view.ActiveEvent);

        // A decoration that ended with its screen is there again for the next one.
        view.ShowContent(HolidayEventIdViewModel.Christmas);
        place.Children[0].Destroy();
        view.HideActiveContent();
        view.ShowContent(HolidayEventIdViewModel.Christmas);
        Assert.False(place.Children.Single().IsDestroyed);
    }

    [Theory]
    [InlineData(0.2, 0)]
    [InlineData(0.45, 1)]
    [InlineData(0.51, 2)]
    [InlineData(0.99, 2)]
    public void Heavier_effects_are_likelier(double draw, int expected)
    {
        using var stage = new BoardStage();
        var effects = stage.Board.Object.Add<HolidayEffectsBehaviour>(view =>
            view.Effects = [new(1, 2, stage.Board.Object), new(1, 1, stage.Board.Object), new(1, 1, stage.Board.Object)]);
        // The rows put the step from effect 0 to 1 between draws 0.2 and 0.45, and the step to 2
        // between 0.45 and 0.51.
        Assert.Equal(expected, effects.PickEffect(draw));
    }
}
