/*
 * Loads the users asset and passes its three word list paths to the attributes generator. Unlike
 * the other gateways it has no hash to compare and no rows to write, so the paths are set on each
 * call.
 */
using Kestrova.Nimbal.Core.Utils;
using Kestrova.Nimbal.Data.Users;

namespace Kestrova.Nimbal.Features.Initialization;

/// <summary>Tells the generator of names and avatars where its word lists are.</summary>
public interface IUsersConfigurationGateway
{
    Task SyncUsersConfiguration(string assetPath);
}

/// <inheritdoc cref="IUsersConfigurationGateway"/>
public sealed class UsersConfigurationGateway(IUsersAttributesGeneratorGateway usersAttributesGeneratorGateway)
    : IUsersConfigurationGateway
{
    public async Task SyncUsersConfiguration(string assetPath)
    {
        var asset = await new ResourceLoader<UsersConfigurationAsset>().Load(assetPath);
        var lists = asset.UsersAttributesGeneratorConfiguration;
        // Names, prefixes, avatars: all three are strings, so the compiler would not notice a
        // swapped order.
        usersAttributesGeneratorGateway.SetGeneratorProperties(
            new(lists.NamesTextAssetPath, lists.NamesPrefixesTextAssetPath, lists.AvatarsTextAssetPath));
    }
}
