namespace Kestrova.Common.Domain.Functions;

/// <summary>The player has left the social network's account.</summary>
public interface ILogoutFacebookHandlerFunction
{
    void Execute();
}
