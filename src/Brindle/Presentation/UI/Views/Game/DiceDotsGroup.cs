using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Game;

/// <summary>The pips of half a tile.</summary>
public sealed class DiceDotsGroup : Component
{
    private const float DotSize = 44;
    private const float DotStep = 54.5f;

    /// <summary>The places of the pips, and the lowest number that has one there; the middle has one in odd numbers.</summary>
    private static readonly (int X, int Y, int From)[] s_places = [(-1, 1, 2), (1, -1, 2), (-1, -1, 4), (1, 1, 4), (-1, 0, 6), (1, 0, 6), (0, 0, 1)];

    private Image[] _dots = [];

    public static DiceDotsGroup Build(SceneObject parent, string name, float y)
    {
        var item = new SceneObject(name, parent);
        item.Transform.Center(DiceView.Width, DiceView.Width, 0, y);
        return item.Add<DiceDotsGroup>(group => group._dots = Array.ConvertAll(s_places, place => CreateDot(item, place.X, place.Y)));
    }

    public void SetNumber(int number)
    {
        if (number is < 0 or > 6)
            throw new ArgumentException($"Dice side number must be between [0;6]; the argument value = {number}");
        for (var i = 0; i < _dots.Length; i++)
            _dots[i].Object.SetActive(s_places[i] is (0, 0, _) ? number % 2 == 1 : number >= s_places[i].From);
    }

    public void SetDotSprite(Sprite? sprite)
    {
        foreach (var dot in _dots)
            dot.Sprite = sprite;
    }

    /// <summary>Keeps the pips upright while the tile is turned by that angle.</summary>
    public void SetLightDirection(float angle)
    {
        foreach (var dot in _dots)
            dot.Transform.LocalEulerAngles = new(0, 0, -angle);
    }

    private static Image CreateDot(SceneObject parent, int x, int y)
    {
        var dot = new SceneObject("Dot", parent);
        dot.Transform.Center(DotSize, DotSize, x * DotStep, y * DotStep);
        return dot.Add<Image>(static image => image.CatchesPointer = false);
    }
}
