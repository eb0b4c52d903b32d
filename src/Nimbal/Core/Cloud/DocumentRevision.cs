using Kestrova.Platform.Cloud;

namespace Kestrova.Nimbal.Core.Cloud;

/// <summary>
/// Which push a document shows: the latest of any device, and the latest of this one. By the first a push finds that it
/// came too late, by the second a device whose push was never answered finds out whether it arrived.
/// </summary>
public readonly record struct DocumentRevision(string Latest, string Own)
{
    private const string LatestField = "revision";
    private const string PushesField = "pushes";

    /// <summary>Whether this device wrote the document last.</summary>
    public bool IsOwn => !string.IsNullOrEmpty(Own) && Latest == Own;

    private static string OwnKey => Identifier.CreateToken("device")[..16];

    public static DocumentRevision Read(IDocument document) => new(
        document.GetValue(LatestField, string.Empty), document.GetValue($"{PushesField}.{OwnKey}", string.Empty));

    /// <summary>Names a push that may come at any time.</summary>
    public static void Mark(IDocumentDraft draft, string pushId)
    {
        draft.SetValue(LatestField, pushId);
        draft.SetValue([PushesField, OwnKey], pushId);
    }

    /// <summary>Names the push in the draft, which counts only as long as the document is at this revision.</summary>
    public void Advance(IDocumentDraft draft, string pushId)
    {
        Replace(draft, pushId);
        Mark(draft, pushId);
    }

    /// <summary>The same for a write whose arrival shows in another way.</summary>
    public void Replace(IDocumentDraft draft, string pushId)
    {
        draft.Condition = new CloudCondition(LatestField, Latest ?? string.Empty);
        draft.SetValue(LatestField, pushId);
    }
}
