/*
 * Sets a field only when the condition holds and otherwise leaves the draft untouched. The value
 * is an ordinary argument, so the caller computes it even when the condition is false.
 */
namespace Kestrova.Nimbal.Core.Cloud;

/// <summary>Conditional writes into a draft.</summary>
public static class IDocumentDraftExtentions
{
    public static void SetValueIf(this IDocumentDraft draft, string path, object? value, bool condition)
    {
        if (condition)
            draft.SetValue(path, value);
    }

    public static void SetValueIf(this IDocumentDraft draft, IReadOnlyList<string> path, object? value, bool condition)
    {
        if (condition)
            draft.SetValue(path, value);
    }
}
