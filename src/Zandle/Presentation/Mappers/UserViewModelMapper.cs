using Kestrova.Zandle.Domain.Entities;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Presentation.Mappers;

/// <summary>Prepares a player to be shown, with a name of one line whatever it was made of.</summary>
public sealed class UserViewModelMapper : IUserViewModelMapper
{
    public UserViewModel Map(ZandleUser user) =>
        new(user.Id, user.Name.ReplaceLineEndings(" "), user.Avatar, user.CreatedAt);
}
