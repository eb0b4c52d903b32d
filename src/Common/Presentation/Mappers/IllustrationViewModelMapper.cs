/*
 * Copies an illustration's texts, picture and layout flag unchanged into the model of one dialog
 * page.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.Models;

namespace Kestrova.Common.Presentation.Mappers;

/// <summary>Prepares an illustration for its dialog.</summary>
public interface IIllustrationViewModelMapper
{
    IllustrationViewModel Map(Illustration illustration);
}

/// <inheritdoc />
public sealed class IllustrationViewModelMapper : IIllustrationViewModelMapper
{
    /// <summary>
    /// A missing timer label stays null, which the page model takes as no badge.
    /// </summary>
    public IllustrationViewModel Map(Illustration illustration) => new(illustration.ImagePath, illustration.Title, illustration.Description)
    {
        FullWidth = illustration.FullWidth,
        TimerLabel = illustration.TimerLabel,
    };
}
