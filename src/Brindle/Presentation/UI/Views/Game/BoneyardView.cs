/*
 * Keeps one slot view for each tile model and passes the player's touches, drags and clicks on to
 * Listener. SetBoneyard hands the models to the dictionary, which calls back here to create,
 * refresh or remove views. The tiles themselves come from the shared pool and go back to it, so a
 * drawn tile can glide on to its next place.
 */
using Kestrova.Common.Presentation.Models.Game;
using Kestrova.Common.Presentation.UI.Widgets.Adapters;
using Kestrova.Core.Animations;
using Kestrova.Core.Environment;

namespace Kestrova.Common.Presentation.UI.Views.Game;

/// <summary>The tiles that nobody has drawn yet, face down on a card.</summary>
public sealed partial class BoneyardView : View
{
    private readonly ViewModelViewDictionary<BoneyardDiceViewModel, BoneyardDiceView> _boneyardDices;

    public BoneyardView() => _boneyardDices = new(CreateBoneyardDiceView, RefreshBoneyardDice, OnRemoveBoneyardDice);

    public interface IViewListener
    {
        /// <param name="confirmed">False when a drag has not led far enough yet.</param>
        void OnSelectedDiceChanged(BoneyardDiceView diceView, bool confirmed);

        void OnDropDice(BoneyardView boneyardView, BoneyardDiceView diceView);
    }

    public IViewListener? Listener { get; set; }

    public bool IsVisible { get; private set; }

    public void SetBoneyard(BoneyardViewModel boneyard)
    {
        // The slots are placed anew only when the dictionary answers true; a mere change of title
        // leaves them where they are.
        if (_boneyardDices.Invalidate(boneyard.BoneyardDices))
            LayOut();
        _available.Object.SetActive(boneyard.IsAvailable);
        _notAvailable.Object.SetActive(!boneyard.IsAvailable);
    }

    public void Clear() => _boneyardDices.Clear();

    public void SetVisible(bool visible)
    {
        // A repeated call with the same value must not start the transition again.
        if (visible == IsVisible)
            return;
        IsVisible = visible;
        AnimationsUtils.CreateTransition(_enterAnimation, _exitAnimation, visible).Run();
    }

    public override void Invalidate()
    {
        _card.Color = GetEnvironmentColor(EnvironmentPropertyId.BoneyardViewBackgroundColor);
        _card.Shadow = new(GetEnvironmentColor(EnvironmentPropertyId.BoneyardViewShadowColor), 10, 36);
        _available.Color = GetEnvironmentColor(EnvironmentPropertyId.BoneyardViewPrimaryColor);
        _notAvailable.Color = GetEnvironmentColor(EnvironmentPropertyId.BoneyardViewSecondaryColor);
        // Slots made later take the same colour from _notAvailable in CreateBoneyardDiceView, so
        // the label is coloured before this loop.
        foreach (var dice in _boneyardDices.Entries.Values)
            dice.SetEmptySlotColor(_notAvailable.Color);
    }

    protected override void OnEnvironmentChanged(EnvironmentChangedEventArgs eventArgs)
    {
        if (eventArgs.Concerns(StyleGroupId.DiceView) || eventArgs.Concerns(StyleGroupId.BoneyardView))
            Invalidate();
    }

    private BoneyardDiceView CreateBoneyardDiceView(BoneyardDiceViewModel dice)
    {
        var view = BoneyardDiceView.Build(_slots);
        view.HeldScale = HeldScale;
        view.SetEmptySlotColor(_notAvailable.Color);
        RefreshBoneyardDice(dice, view);
        // A touch counts as a confirmed choice at once, while a drag confirms or withdraws it as
        // it crosses the threshold. A click and a successful drag both end in OnDropDice. Listener
        // is read when the event comes, so it may be set after the slots are made.
        view.OnTouchListener = _ => Listener?.OnSelectedDiceChanged(view, true);
        view.OnDragThresholdChangedListener = (_, passed) => Listener?.OnSelectedDiceChanged(view, passed);
        view.OnClickListener = _ => Listener?.OnDropDice(this, view);
        view.OnDragEndListener = (_, isDropped) =>
        {
            if (isDropped)
                Listener?.OnDropDice(this, view);
        };
        return view;
    }

    /// <summary>A drawn tile stays where it is until a hand takes it over.</summary>
    private void RefreshBoneyardDice(BoneyardDiceViewModel dice, BoneyardDiceView view)
    {
        // An empty slot gives its tile to the pool, which does nothing if the slot has already
        // lost it, so refreshing twice does no harm. A filled slot asks for a tile only while it
        // holds none.
        if (dice.IsEmpty)
            _diceViewPoolManager.KeepDiceView(view);
        else if (view.Content is null)
            view.Hold(_diceViewPoolManager.TakeDiceView(dice.Dice.SideA, dice.Dice.SideB, view.Transform));
        // This comes after the tile has changed hands, because SetDice works on the present
        // Content and starts its glide.
        view.SetDice(dice);
    }

    private void OnRemoveBoneyardDice(BoneyardDiceViewModel dice, BoneyardDiceView view)
    {
        // The pool moves the tile under its own object first; only then may the slot be destroyed,
        // or the tile would be lost with it.
        _diceViewPoolManager.KeepDiceView(view);
        view.Object.Destroy();
    }
}
