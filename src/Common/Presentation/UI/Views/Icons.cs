namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>The icons of the game: characters of the icon font, or paths of pictures where the font has none.</summary>
public static class Icons
{
    public const string Add = "\uE710";
    public const string Award = "\uE95E";
    public const string Back = "\uE72B";
    public const string Bomb = "Images/Icons/Bomb";
    public const string Calendar = "\uE787";
    public const string Check = "\uE73E";
    public const string ChevronLeft = "\uE76B";
    public const string ChevronRight = "\uE76C";
    public const string Clock = "\uE823";
    public const string Close = "\uE711";
    public const string Eraser = "\uE75C";
    public const string Globe = "\uE774";
    public const string Help = "\uE897";
    public const string Home = "\uE80F";
    public const string Info = "\uE946";
    public const string Leaf = "\uE8BE";
    public const string Lightbulb = "\uE82F";
    public const string Lock = "\uE72E";
    public const string Mail = "\uE715";
    public const string Music = "\uE8D6";
    public const string People = "\uE716";
    public const string Person = "\uE77B";
    public const string Play = "\uE768";
    public const string Settings = "\uE713";
    public const string Share = "\uE72D";
    public const string Shop = "\uE7BF";
    public const string Sound = "\uE767";
    public const string Star = "\uE734";
    public const string StarFilled = "\uE735";
    public const string Swap = "\uE8AB";
    public const string Undo = "\uE7A7";
    public const string Vibration = "\uE877";
    public const string Warning = "\uE7BA";
}
