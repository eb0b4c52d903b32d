namespace Kestrova.Nimbal.Core.Cloud;

/// <summary>The read of a single document.</summary>
public interface IDocumentQuery
{
    /// <summary>The document, or null when there is none.</summary>
    Task<IDocument?> Execute();
}
