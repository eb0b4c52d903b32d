using Kestrova.Core.Localizations;

namespace Kestrova.Common.Domain.Entities;

/// <summary>A language that the player can choose.</summary>
public sealed record AppLocalization(SystemLanguage Language, string Name, string LanguageCode);
