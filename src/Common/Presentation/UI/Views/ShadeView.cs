using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>What lies beside a dialog. While that still arrives, a touch there is the second half of the double tap that opened it.</summary>
public sealed class ShadeView : TouchView
{
    public override void OnPointerDown(PointerEvent pointer)
    {
        if (Object.GetInParents<SceneController>() is not { Node.ActiveTransaction: TransactionVariant.In })
            base.OnPointerDown(pointer);
    }
}
