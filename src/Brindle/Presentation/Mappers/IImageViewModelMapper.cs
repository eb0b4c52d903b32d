using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.Models;

namespace Kestrova.Common.Presentation.Mappers;

/// <summary>Makes pictures with captions of everything that can be won.</summary>
public interface IImageViewModelMapper
{
    /// <summary>All that a message brings: items, then scores, then currencies.</summary>
    List<ImageViewModel> Map(InboxMessage? message);

    ImageViewModel Map(ContentItem content);

    ImageViewModel Map(CurrencyAmount currency);

    ImageViewModel Map(ScoreAmount score);

    ImageViewModel Map(CatalogItem item);
}
