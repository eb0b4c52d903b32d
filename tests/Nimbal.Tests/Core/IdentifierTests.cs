/*
 * Checks that a token is 64 upper-case hexadecimal digits which depend only on device and content,
 * so the same pair gives the same token again.
 */
using Kestrova.Nimbal.Core;

namespace Kestrova.Nimbal.Tests.Core;

public sealed class IdentifierTests
{
    [Fact]
    public void A_token_holds_for_one_device_and_one_content()
    {
        var token = Identifier.CreateToken("phone", "lightbulbs-5");
        Assert.Matches("^[0-9A-F]{64}$", token);
        Assert.Equal(token, Identifier.CreateToken("phone", "lightbulbs-5"));
        Assert.NotEqual(token, Identifier.CreateToken("tablet", "lightbulbs-5"));
        Assert.NotEqual(token, Identifier.CreateToken("phone", "lightbulbs-6"));
        // A missing device id counts as an empty one.
        Assert.Equal(Identifier.CreateToken("", "a"), Identifier.CreateToken(null, "a"));
        Assert.False(Identifier.IsTokenValid("", "lightbulbs-5"));
    }
}
