using System.Globalization;

namespace Kestrova.Core.Cloud.Data;

/// <summary>The first and the last place of a range; 0 for what is no number.</summary>
public sealed record PlaceData
{
    public PlaceData(string? text)
    {
        var pieces = (text ?? "").Split(',');
        StartPlace = Number(pieces[0]);
        EndPlace = pieces.Length > 1 ? Number(pieces[1]) : StartPlace;
    }

    public int StartPlace { get; }

    public int EndPlace { get; }

    private static int Number(string text) =>
        int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out var value) ? value : 0;
}
