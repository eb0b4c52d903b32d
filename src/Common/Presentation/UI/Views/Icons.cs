/*
 * Names the game's icon drawings by resource path, so that code which builds views can pass an
 * icon around as a plain string. The compiler does not check the paths: a wrong one shows up only
 * when the picture is loaded, where ImageView, for one, logs a warning and falls back to its empty
 * sprite. As constants they are copied into the code that uses them, so assemblies that refer to
 * them must be rebuilt when a path changes.
 */
namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>The icons of the game: white line drawings, which views paint in their own colour.</summary>
public static class Icons
{
    public const string Add = "Images/Plus";
    public const string ArrowDown = "Images/ArrowDown";
    public const string ArrowUp = "Images/ArrowUp";
    /// <summary>
    /// The constant and its drawing have different names here, as with Add and Plus, so search for
    /// both before renaming either.
    /// </summary>
    public const string Award = "Images/Medal";
    public const string Back = "Images/Back";
    public const string Bell = "Images/Bell";
    public const string Bomb = "Images/Bomb";
    public const string Calendar = "Images/Calendar";
    public const string Chat = "Images/Chat";
    /// <summary>
    /// Marks completed days in the calendar as well as the safe state on the account card, so
    /// another drawing changes both.
    /// </summary>
    public const string Check = "Images/Check";
    public const string ChevronDown = "Images/ChevronDown";
    public const string ChevronLeft = "Images/ChevronLeft";
    public const string ChevronRight = "Images/ChevronRight";
    public const string Chip = "Images/Chip";
    public const string Clock = "Images/Clock";
    public const string Close = "Images/Close";
    public const string Copy = "Images/Copy";
    public const string Document = "Images/Document";
    public const string Eco = "Images/Eco";
    public const string Eraser = "Images/Eraser";
    public const string Gift = "Images/Gift";
    public const string Help = "Images/Help";
    public const string Home = "Images/Home";
    public const string Info = "Images/Info";
    public const string Language = "Images/Language";
    public const string Leaderboard = "Images/Leaderboard";
    public const string Lightbulb = "Images/Lightbulb";
    public const string Lock = "Images/Lock";
    public const string Mail = "Images/Mail";
    public const string Minus = "Images/Minus";
    public const string Music = "Images/Music";
    public const string Offline = "Images/Offline";
    public const string Pencil = "Images/Pencil";
    public const string People = "Images/People";
    public const string Play = "Images/Play";
    public const string Restart = "Images/Restart";
    public const string Route = "Images/Route";
    public const string Send = "Images/Send";
    public const string Settings = "Images/Settings";
    public const string Share = "Images/Share";
    public const string Shield = "Images/Shield";
    public const string SignOut = "Images/SignOut";
    public const string Sound = "Images/Sound";
    public const string Star = "Images/Star";
    /// <summary>
    /// Painting changes only the colour of a drawing, so the filled star needs one of its own.
    /// </summary>
    public const string StarFilled = "Images/StarFilled";
    public const string Swap = "Images/Swap";
    public const string Trash = "Images/Trash";
    public const string Trophy = "Images/Trophy";
    public const string Undo = "Images/Undo";
    public const string User = "Images/User";
    public const string Vibration = "Images/Vibration";
    public const string Video = "Images/Video";
    public const string Warning = "Images/Warning";
}
