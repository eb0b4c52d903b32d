/*
 * Checks the environment's properties and the styles that overwrite them. Tests apply a style by
 * group and id through the EnvironmentSystem singleton and read the properties back, while the
 * constructor's handler gathers the change events in _changes. Styles made for a test are
 * registered as resources under the path that ApplyStyle looks up. Dispose destroys the singleton,
 * so that applied styles and the handler do not reach the next test.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Core.Tests.Environment;

public sealed class EnvironmentTests : IDisposable
{
    private const EnvironmentPropertyId First = EnvironmentPropertyId.HeaderViewTextColor;
    private const EnvironmentPropertyId Second = EnvironmentPropertyId.EmptyViewContentColor;
    private const EnvironmentPropertyId Third = EnvironmentPropertyId.BalanceViewTextColor;

    private readonly List<EnvironmentChangedEventArgs> _changes = [];

    public EnvironmentTests() => EnvironmentSystem.Instance.OnEnvironmentChanged += (_, change) => _changes.Add(change);

    public void Dispose() => EnvironmentSystem.Destroy();

    [Fact]
    public void Every_property_has_a_value_of_the_kind_that_its_name_tells()
    {
        Assert.All(Enum.GetValues<EnvironmentPropertyId>(), static id =>
        {
            // The number of an id is derived from its name, so renaming a member without renewing
            // its number fails here.
            Assert.Equal(StableId.Of(id.ToString()), (int)id);
            // The ending of a name fixes the type of its value: DiceDropAudioClips ends in s and
            // holds an object[], and a name with none of these endings holds a float. A new
            // property has to follow the same rule.
            var expected = id.ToString() switch
            {
                var name when name.EndsWith("Color", StringComparison.Ordinal) => typeof(Color),
                var name when name.EndsWith("Gradient", StringComparison.Ordinal) => typeof(ColorGradient),
                var name when name.EndsWith("Sprite", StringComparison.Ordinal) => typeof(Sprite),
                var name when name.EndsWith('s') => typeof(object[]),
                _ => typeof(float),
            };
            Assert.IsType(expected, EnvironmentSystem.Instance.GetEnvironmentProperty(id).Value);
        });
        // Together with the loop above, the equal count shows that the default asset has no
        // entries beyond the enum.
        Assert.Equal(Enum.GetValues<EnvironmentPropertyId>().Length, EnvironmentAsset.Instance.GetEnvironmentProperties().Count());
    }

    [Fact]
    public void A_later_style_changes_only_what_it_names()
    {
        Register("One", (First, Color.White), (Second, Color.White));
        Register("Two", (Second, Color.Black), (Third, Color.Black));

        EnvironmentSystem.Instance.ApplyStyle(StyleGroupId.HeaderView, "One", notify: false);
        EnvironmentSystem.Instance.ApplyStyle(StyleGroupId.HeaderView, "Two", notify: true);

        // First keeps the white of "One", Second is overwritten by "Two" and Third comes from
        // "Two" alone.
        Assert.Equal([Color.White, Color.Black, Color.Black], new[] { First, Second, Third }.Select(EnvironmentSystem.Instance.GetColor));
        // "One" was applied with notify off, so a single event remains, and it lists what "Two"
        // names, not First.
        Assert.Equal([Second, Third], Assert.Single(_changes).PropertyIds);
    }

    [Fact]
    public void An_unknown_style_changes_nothing()
    {
        List<string> warnings = [];
        void Note(LogLevel level, string message) => warnings.Add(message);
        EngineLog.Written += Note;

        EnvironmentSystem.Instance.ApplyStyle(StyleGroupId.Application, "", notify: true);
        EnvironmentSystem.Instance.ApplyStyle(StyleGroupId.Application, "Nowhere", notify: true);

        // Removed before the assertions, since a failing one would otherwise leave the handler on
        // the static event.
        EngineLog.Written -= Note;
        Assert.Empty(_changes);
        // An empty id costs one warning. An id without a registered style costs two, one for the
        // failed lookup and one for the null style that comes of it.
        Assert.Equal(["Requested style is null: ", "Style [Nowhere] not present!", "Requested style is null: Nowhere"], warnings);
    }

    [Fact]
    public void Every_theme_repaints_the_application_in_its_own_colours()
    {
        HashSet<ColorGradient.Stop> buttons = [];

        Assert.All(StyleId.Application.Values, theme =>
        {
            EnvironmentSystem.Instance.ApplyStyle(StyleGroupId.Application, theme, notify: true);
            buttons.Add(EnvironmentSystem.Instance.GetEnvironmentGradient(EnvironmentPropertyId.PositiveButtonBackgroundGradient).Stops[0]);
        });

        // The set drops equal stops, so the counts match only if no two themes share the first
        // stop of the button gradient.
        Assert.Equal(StyleId.Application.Values.Count, buttons.Count);
        Assert.All(_changes, static change => Assert.Equal(StyleGroupId.Application, change.GroupId));
    }

    [Fact]
    public void Every_style_of_the_tiles_has_a_face_of_its_own_which_a_theme_leaves_alone()
    {
        HashSet<Sprite> faces = [];

        Assert.All(StyleId.DiceView.Values, style =>
        {
            EnvironmentSystem.Instance.ApplyStyle(StyleGroupId.DiceView, style, notify: false);
            // Applied between choosing the tile style and reading its sprite. If the theme also
            // set the sprite, the styles would yield one and the same face and the set would
            // shrink.
            EnvironmentSystem.Instance.ApplyStyle(StyleGroupId.Application, StyleId.Application.SoftRed, notify: false);
            faces.Add(EnvironmentSystem.Instance.GetSprite(EnvironmentPropertyId.DiceForegroundSprite));
        });

        Assert.Equal(StyleId.DiceView.Values.Count, faces.Count);
    }

    [Fact]
    public void A_list_from_the_environment_belongs_to_its_caller()
    {
        // Clears the returned list and asks again: a list shared with the store would now be empty
        // for later callers.
        EnvironmentSystem.Instance.GetArray(EnvironmentPropertyId.DiceDropAudioClips).Clear();

        Assert.NotEmpty(EnvironmentSystem.Instance.GetArray(EnvironmentPropertyId.DiceDropAudioClips));
    }

    /// <summary>
    /// Stores the style where ApplyStyle will look for this id. Path and GroupId name the same
    /// group.
    /// </summary>
    private static void Register(string styleId, params (EnvironmentPropertyId Id, Color Color)[] values) => Resources.Register(
        EnvironmentSystem.GetEnvironmentAssetPath(StyleGroupId.HeaderView, styleId),
        () => new StyleReference { Target = new ColorStyle(values) { GroupId = StyleGroupId.HeaderView } });

    private sealed class ColorStyle((EnvironmentPropertyId Id, Color Color)[] values) : Style
    {
        public override List<EnvironmentProperty> GetEnvironmentProperties() => [.. values.Select(static value => new EnvironmentProperty(value.Id, value.Color))];
    }
}
