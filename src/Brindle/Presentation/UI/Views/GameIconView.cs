/*
 * Draws the icon of a game variant with the sprite that the current environment supplies. The
 * variant is remembered, so the sprite can be looked up again both when the variant is set and
 * when the application style changes.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>A variant's icon as the theme draws it.</summary>
public sealed class GameIconView : View
{
    /// <summary>
    /// Until SetIconVariant is called this is the enum's zero value, and Invalidate draws the icon
    /// for that.
    /// </summary>
    private GameVariant _buttonVariant;

    public Image? Icon { get; set; }

    /// <summary>Fills its parent.</summary>
    public static GameIconView Build(SceneObject parent, Color color)
    {
        var icon = new SceneObject("GameIcon", parent).Add<Image>(image => (image.PreserveAspect, image.CatchesPointer, image.Color) = (true, false, color));
        return icon.Object.Add<GameIconView>(view => view.Icon = icon);
    }

    public void SetIconVariant(GameVariant variant)
    {
        _buttonVariant = variant;
        InvalidateSprite();
    }

    /// <summary>
    /// Any value other than Draw or Block, even an undefined one, gets the All Fives icon.
    /// </summary>
    public static EnvironmentPropertyId GetGameIconPropertyId(GameVariant variant) => variant switch
    {
        GameVariant.Draw => EnvironmentPropertyId.GameDrawIconSprite,
        GameVariant.Block => EnvironmentPropertyId.GameBlockIconSprite,
        _ => EnvironmentPropertyId.GameAllFivesIconSprite,
    };

    public override void Invalidate()
    {
        base.Invalidate();
        InvalidateSprite();
    }

    protected override void OnEnvironmentChanged(EnvironmentChangedEventArgs eventArgs)
    {
        if (eventArgs.GroupId == StyleGroupId.Application)
            Invalidate();
    }

    /// <summary>
    /// Without an Icon nothing is assigned, and the sprite is not looked up either.
    /// </summary>
    private void InvalidateSprite() => Icon?.Sprite = GetEnvironmentSprite(GetGameIconPropertyId(_buttonVariant));
}
