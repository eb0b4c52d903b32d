using Kestrova.Common.Presentation.DI;
using Kestrova.Core;

namespace Kestrova.Common.Presentation;

/// <summary>The running application as the shared screens see it.</summary>
public interface ICommonApplication : IApplication
{
    ICommonPresentationMappersFactory GetPresentationMappersFactory();

    ICommonRepositoriesFactory GetRepositoriesFactory();

    ICommonFunctionsFactory GetFunctionsFactory();

    ICommonActionsFactory GetActionsFactory();

    ICommonInteractorsFactory GetInteractorsFactory();

    static class Impl
    {
        /// <summary>None while no application runs, or one that does not share these screens.</summary>
        public static ICommonApplication? Instance => KSApplication.Instance as ICommonApplication;
    }
}
