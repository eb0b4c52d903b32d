/*
 * Checks the resolution scaling and the frame rate of the energy-saving mode, which drops from 60
 * to 30 and back.
 */
using Kestrova.Core.Eco;
using Kestrova.Engine;

namespace Kestrova.Core.Tests.Eco;

public sealed class EcoSystemTests
{
    /// <summary>
    /// Width and height shrink by the same factor, which keeps the aspect ratio: 0.95 for the first
    /// row, about 0.783 for the second and 0.65 for the third.
    /// </summary>
    [Theory]
    [InlineData(720, 1280, 684, 1216)]
    [InlineData(1080, 1440, 846, 1128)]
    [InlineData(1080, 2400, 702, 1560)]
    public void Large_screens_draw_fewer_pixels(int width, int height, int drawnWidth, int drawnHeight)
    {
        var (scaledWidth, scaledHeight, _) = EcoSystem.ScaleResolution(width, height);

        Assert.Equal((drawnWidth, drawnHeight), (scaledWidth, scaledHeight));
    }

    [Fact]
    public void Saving_energy_halves_the_frames_and_is_remembered()
    {
        using HeadlessHost host = new();

        EcoSystem.Instance.SetEcoEnabled(true);
        Assert.Equal(30, Screen.TargetFrameRate);
        Assert.True(EcoSystem.Instance.IsEcoModeEnabled);

        EcoSystem.Instance.SetEcoEnabled(false);
        Assert.Equal(60, Screen.TargetFrameRate);
    }
}
