using System.Collections;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Scenes;

/// <summary>What the result screens have in common: the way they are laid out, the star that fills, and numbers that count up.</summary>
internal static class ResultParts
{
    private const float ButtonsHeight = 420;
    private const float CountSeconds = 0.9f;

    /// <summary>The news of the screen, below each other in the middle of the room above the buttons.</summary>
    public static SceneObject News(SceneObject screen, float spacing)
    {
        var news = new SceneObject("News", Kit.Column(screen));
        news.Transform.Fill(0, 70, 0, ButtonsHeight);
        news.Add<ColumnLayout>(column => (column.Spacing, column.StretchAcross) = (spacing, false));
        return news;
    }

    /// <summary>Room for the buttons, the important one on top.</summary>
    public static SceneObject Buttons(SceneObject screen)
    {
        var buttons = new SceneObject("Buttons", Kit.Column(screen));
        buttons.Transform.Bottom(ButtonsHeight - 60, 60);
        buttons.Add<ColumnLayout>(static column => (column.Spacing, column.StretchAcross, column.Alignment) = (24, false, new(0.5f, 0)));
        return buttons;
    }

    /// <summary>A place of a fixed size in a column.</summary>
    public static SceneObject Slot(SceneObject column, string name, float width, float height)
    {
        var slot = new SceneObject(name, column);
        slot.Add<LayoutElement>(element => element.PreferredSize = new(width, height));
        return slot;
    }

    /// <summary>A star that fills with gold from below.</summary>
    public static Image Star(SceneObject parent, float size)
    {
        Kit.Drawing(parent, "Images/StarEmpty", size);
        var star = Kit.Drawing(parent, "Images/StarGold", size);
        (star.Type, star.FillMethod, star.FillAmount) = (ImageType.Filled, FillMethod.Vertical, 0);
        return star;
    }

    /// <summary>Lets a value grow to what it is: quick at first, and slower as it gets there.</summary>
    public static IEnumerator CountUp(Action<float> show) =>
        View.ContinuesIEnumerator(CountSeconds, 0, progress => show(1 - MathF.Pow(1 - progress, 3)));
}
