namespace Kestrova.Common.Domain.Functions;

/// <summary>The player begins to edit the profile.</summary>
public interface IEditMyProfileOpenHandlerFunction
{
    void Execute();
}
