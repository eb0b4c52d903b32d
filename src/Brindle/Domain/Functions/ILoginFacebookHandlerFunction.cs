namespace Kestrova.Common.Domain.Functions;

/// <summary>The player has joined the social network's account.</summary>
public interface ILoginFacebookHandlerFunction
{
    void Execute();
}
