/*
 * Builds columns of two selectable pictures, either avatars or countries, for a list that creates
 * its items from templates. Avatars and Countries differ in nothing but the build function they
 * pass to TemplateOf.
 */
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>Two pictures to choose from, one above the other: a column of a grid that scrolls sideways.</summary>
public sealed class ResourcesRowItemView : View
{
    public const float Gap = 14;

    public SelectablePictureView Top { get; private set; } = null!;

    public SelectablePictureView Bottom { get; private set; } = null!;

    public static Template<ResourcesRowItemView> Avatars(float diameter) => TemplateOf(diameter, SelectableAvatarView.Build);

    public static Template<ResourcesRowItemView> Countries(float diameter) => TemplateOf(diameter, SelectableCountryView.Build);

    /// <summary>
    /// The height a column needs: for a diameter of 100 it is 2 * 100 + 14 = 214. The pictures hang
    /// on the top and bottom edges, so the gap is right only if the item is given this height.
    /// </summary>
    public static float HeightOf(float diameter) => 2 * diameter + Gap;

    /// <summary>
    /// The returned template keeps the diameter and the build function, and makes a new item with
    /// two new pictures each time it is run.
    /// </summary>
    private static Template<ResourcesRowItemView> TemplateOf(float diameter, Func<SceneObject, float, SelectablePictureView> build) => new(parent =>
    {
        var item = new SceneObject("ResourcesRowItem", parent);
        var (top, bottom) = (build(item, diameter), build(item, diameter));
        top.Transform.Place(new(0.5f, 1), diameter, diameter);
        bottom.Transform.Place(new(0.5f, 0), diameter, diameter);
        return item.Add<ResourcesRowItemView>(view => (view.Top, view.Bottom) = (top, bottom));
    });
}
