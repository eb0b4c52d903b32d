using Kestrova.Engine;

namespace Kestrova.Core.Environment;

/// <summary>
/// Styles that are written as files: a theme of the application names the colours and pictures in which it differs from the
/// packaged look, and every value that follows from them comes along.
/// </summary>
internal static class StyleFile
{
    /// <summary>Reads the style at a path and keeps it there; none when there is no such file.</summary>
    public static StyleReference? Find(StyleGroupId groupId, string path)
    {
        if (EnvironmentFile.Read(path) is not { } file)
            return null;
        StyleReference reference = new() { Target = groupId == StyleGroupId.Application ? CreateTheme(EnvironmentFile.Packaged.With(file)) : Create(groupId, file) };
        Resources.Register(path, () => reference);
        return reference;
    }

    /// <remarks>The tiles wear a style of their own, which stays when the theme changes.</remarks>
    private static ApplicationStyle CreateTheme(EnvironmentFile look) => new() { Styles = [Create(StyleGroupId.Application, look.Without("Dice"))], Look = look };

    private static FileStyle Create(StyleGroupId groupId, EnvironmentFile file) => new(file.ToAsset()) { GroupId = groupId };

    private sealed class FileStyle(EnvironmentAsset asset) : Style
    {
        public override List<EnvironmentProperty> GetEnvironmentProperties() => [.. asset.GetEnvironmentProperties()];
    }
}
