using Kestrova.Core.Localizations;
using Kestrova.Engine;

namespace Kestrova.Gallery;

/// <summary>Which pictures to take of a game's screens, and where to put them.</summary>
internal sealed record ScreenPictures(string Folder, SystemLanguage[] Languages, (int Width, int Height)[] Sizes, string[] Names)
{
    /// <summary>Whether a screen's name begins with one of those that were asked for.</summary>
    public bool IsWanted(string screen) =>
        Names.Length == 0 || Names.Any(name => screen.StartsWith(name, StringComparison.OrdinalIgnoreCase));

    /// <summary>Takes the open screen in every size.</summary>
    public void Take(HeadlessHost host, string screen, SystemLanguage language, float secondsToSettle, List<string> faults)
    {
        foreach (var (width, height) in Sizes)
        {
            host.Resize(width, height);
            host.Run(secondsToSettle).SavePicture(Path.Combine(Folder, $"{screen}-{language}-{width}x{height}.png"));
        }

        foreach (var fault in faults)
            Console.WriteLine($"{screen}, {language}: {fault}");
    }
}
