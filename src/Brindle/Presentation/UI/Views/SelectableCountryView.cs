/*
 * Puts a country's picture into the selectable frame of the base class, which builds ring, tick
 * and tap handling, and passes the image path on to it.
 */
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <inheritdoc />
public sealed class SelectableCountryView : SelectablePictureView
{
    private CountryView _country = null!;

    public static SelectableCountryView Build(SceneObject parent, float diameter) => Build<SelectableCountryView, CountryView>(
        parent, diameter, static (face, size) => CountryView.Build(face, size), static (view, country) => view._country = country);

    public override void SetImage(string path) => _country.SetImage(path);
}
