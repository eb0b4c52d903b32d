/*
 * Checks small helpers for texts, numbers, easing curves and vectors, mostly at their edges.
 */
using System.Numerics;
using Kestrova.Core.Extentions;

namespace Kestrova.Core.Tests.Extentions;

public sealed class ValueExtentionsTests
{
    [Fact]
    public void Texts_are_changed_as_named()
    {
        Assert.Equal("Hello", "hELLO".FirstToUpper());
        Assert.Equal(("c.png", ""), ("a/b/c.png".GetFileName(), "c.png".GetFileName()));
        // The minus sign is lost on the way: "-1.5" reads as 1.5.
        Assert.Equal(1.5, "-1.5".ToDouble());
        Assert.Throws<FormatException>(() => "1.2.3".ToDouble());
        // One asterisk stands for each UTF-16 unit: the first emoji is a surrogate pair and gives
        // two, the second gives one.
        Assert.Equal("a**b*", "a😀b☺".EscapeEmoji());
        Assert.Equal("https://example.com/p?a=2&b=x%26y", "https://example.com/p?a=1".AddParameters(new Dictionary<string, object> { ["a"] = 2, ["b"] = "x&y" }).AbsoluteUri);
    }

    /// <summary>
    /// 25 / 10 = 2.5 goes to 2 and 35 / 10 = 3.5 to 4, hence 20 and 40. A base of 0 yields 1
    /// without dividing by zero.
    /// </summary>
    [Theory]
    [InlineData(7, 0, 1)]
    [InlineData(25, 10, 20)]
    [InlineData(35, 10, 40)]
    public void Halves_round_to_the_even_multiple(int value, int roundBase, int expected) => Assert.Equal(expected, value.Round(roundBase));

    [Fact]
    public void Easing_curves_run_from_zero_to_one_and_never_give_nan()
    {
        Func<float, float>[] curves =
        [
            t => t.InterpolateAccelerate(1), t => t.InterpolateAccelerate(3), t => t.InterpolateDecelerate(1), t => t.InterpolateDecelerate(2),
            MiscExtentions.InterpolateAccelerateDeccelerate, MiscExtentions.InterpolateDeccelerateAccelerate,
        ];
        // Rounded to five places, because float arithmetic may miss 0 and 1 by a hair.
        Assert.All(curves, curve => Assert.Equal((0f, 1f), (MathF.Round(curve(0), 5), MathF.Round(curve(1), 5))));
        Assert.Equal(0.5f, 0.5f.InterpolateAccelerateDeccelerate(), 0.0001f);
        // At 2 the remainder 1 - t is negative, and a fractional power of a negative number is
        // NaN; the result has to be 0.
        Assert.Equal(0, 2f.InterpolateDecelerate(0.3f));
    }

    [Fact]
    public void Only_x_decides_whether_a_vector_is_a_number()
    {
        Assert.Equal(Vector3.Zero, new Vector3(float.NaN, 1, 2).NanToZero());
        // With a valid X the vector comes back as it was, so its Z of 2 survives the NaN in Y.
        Assert.Equal(2, new Vector3(1, float.NaN, 2).NanToZero().Z);
        Assert.Equal(Quaternion.Identity, new Quaternion(float.NaN, 0, 0, 0).NanToIdentity());
    }
}
