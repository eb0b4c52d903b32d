using Kestrova.Core.Environment;

namespace Kestrova.Common.Data.Environment;

/// <summary>The styles that there are to choose from.</summary>
public static class BrindleEnvironment
{
    public static IReadOnlyList<string> BrindleStyles => StyleId.DiceView.Values;

    public static IReadOnlyList<string> ApplicationStyles => StyleId.Application.Values;
}
