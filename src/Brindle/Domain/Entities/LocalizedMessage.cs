using Kestrova.Core.Localizations;

namespace Kestrova.Common.Domain.Entities;

/// <summary>A phrase to send.</summary>
public sealed record LocalizedMessage(string Id, StringId Message);
