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
        var look = groupId == StyleGroupId.Application ? EnvironmentFile.Packaged.With(file) : file;
        Style values = new FileStyle(look.ToAsset()) { GroupId = groupId };
        StyleReference reference = new() { Target = groupId == StyleGroupId.Application ? new ApplicationStyle { Styles = [values], Look = look } : values };
        Resources.Register(path, () => reference);
        return reference;
    }

    private sealed class FileStyle(EnvironmentAsset asset) : Style
    {
        public override List<EnvironmentProperty> GetEnvironmentProperties() => [.. asset.GetEnvironmentProperties()];
    }
}
