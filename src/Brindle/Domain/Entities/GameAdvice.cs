namespace Kestrova.Common.Domain.Entities;

/// <summary>Something worth knowing while the table is being laid.</summary>
public sealed record GameAdvice(string Title, string Text);
