/*
 * Holds style ids as text constants in three separate groups: Application, ApplicationPreview and
 * DiceView. A constant takes its own identifier as its value through nameof, so the text and the
 * name cannot drift apart. Beside its constants, a group has a Values list that repeats them in
 * declaration order, for code that has to walk through or check against the whole group. Nothing
 * ties the list to the constants, so a style added to or removed from a group has to be changed in
 * both places. The ids are plain strings without a mark of their group, and the same text can
 * occur in more than one.
 */
namespace Kestrova.Core.Environment;

/// <summary>The names of the styles that a player can choose, by group.</summary>
public static class StyleId
{
    /// <summary>
    /// The smallest set of application styles: its 21 ids all occur in ApplicationPreview too, with
    /// the same text, so an id from here can be looked up there unchanged.
    /// </summary>
    public static class Application
    {
        /// <summary>
        /// The value is the text "AbstractionOne". Renaming a constant therefore changes the id
        /// itself, and text saved or compared elsewhere under the former name no longer matches. As
        /// constants are copied into the assemblies that use them, those have to be rebuilt after a
        /// change.
        /// </summary>
        public const string AbstractionOne = nameof(AbstractionOne);
        public const string AbstractionTwo = nameof(AbstractionTwo);
        /// <summary>
        /// The id has exactly this spelling, "DarkChocolcate", here and in ApplicationPreview; the
        /// two must stay equal for an id to be found in both groups.
        /// </summary>
        public const string DarkChocolcate = nameof(DarkChocolcate);
        public const string DefaultBlue = nameof(DefaultBlue);
        public const string DefaultBrown = nameof(DefaultBrown);
        public const string DefaultDarkTheme = nameof(DefaultDarkTheme);
        public const string DefaultGreen = nameof(DefaultGreen);
        public const string DefaultPurple = nameof(DefaultPurple);
        public const string FlowersRed = nameof(FlowersRed);
        public const string Lolipop = nameof(Lolipop);
        public const string MaterialBlue = nameof(MaterialBlue);
        public const string NightSky = nameof(NightSky);
        public const string PinOrange = nameof(PinOrange);
        public const string SchoolBoard = nameof(SchoolBoard);
        public const string SoftBlue = nameof(SoftBlue);
        public const string SoftBlueRedLight = nameof(SoftBlueRedLight);
        public const string SoftBrown = nameof(SoftBrown);
        public const string SoftGreen = nameof(SoftGreen);
        public const string SoftGreenLight = nameof(SoftGreenLight);
        public const string SoftPurple = nameof(SoftPurple);
        public const string SoftRed = nameof(SoftRed);

        /// <summary>
        /// Built once, when the class is first initialised, and the same list is returned at each
        /// read. A constant that is left out here still compiles and can be used by name, but a
        /// search through the list does not find it.
        /// </summary>
        public static IReadOnlyList<string> Values { get; } =
        [
            AbstractionOne,
            AbstractionTwo,
            DarkChocolcate,
            DefaultBlue,
            DefaultBrown,
            DefaultDarkTheme,
            DefaultGreen,
            DefaultPurple,
            FlowersRed,
            Lolipop,
            MaterialBlue,
            NightSky,
            PinOrange,
            SchoolBoard,
            SoftBlue,
            SoftBlueRedLight,
            SoftBrown,
            SoftGreen,
            SoftGreenLight,
            SoftPurple,
            SoftRed,
        ];
    }

    /// <summary>
    /// Has 25 ids: the 21 of Application and four more, PelluxBlue, PelluxPink, PinRed and Sky. An
    /// id taken from this group is therefore not sure to be in Application.Values; "Sky", for one,
    /// is not.
    /// </summary>
    public static class ApplicationPreview
    {
        public const string AbstractionOne = nameof(AbstractionOne);
        public const string AbstractionTwo = nameof(AbstractionTwo);
        public const string DarkChocolcate = nameof(DarkChocolcate);
        public const string DefaultBlue = nameof(DefaultBlue);
        public const string DefaultBrown = nameof(DefaultBrown);
        public const string DefaultDarkTheme = nameof(DefaultDarkTheme);
        public const string DefaultGreen = nameof(DefaultGreen);
        public const string DefaultPurple = nameof(DefaultPurple);
        public const string FlowersRed = nameof(FlowersRed);
        public const string Lolipop = nameof(Lolipop);
        public const string MaterialBlue = nameof(MaterialBlue);
        /// <summary>
        /// Also an id in DiceView, as is PelluxPink. The texts are equal, so the string alone does
        /// not tell which group is meant.
        /// </summary>
        public const string PelluxBlue = nameof(PelluxBlue);
        public const string PelluxPink = nameof(PelluxPink);
        public const string NightSky = nameof(NightSky);
        public const string PinOrange = nameof(PinOrange);
        public const string PinRed = nameof(PinRed);
        public const string SchoolBoard = nameof(SchoolBoard);
        public const string Sky = nameof(Sky);
        public const string SoftBlue = nameof(SoftBlue);
        public const string SoftBlueRedLight = nameof(SoftBlueRedLight);
        public const string SoftBrown = nameof(SoftBrown);
        public const string SoftGreen = nameof(SoftGreen);
        public const string SoftGreenLight = nameof(SoftGreenLight);
        public const string SoftPurple = nameof(SoftPurple);
        public const string SoftRed = nameof(SoftRed);

        /// <summary>
        /// Keeps the order of the constants, which is not strictly alphabetical: the two Pellux
        /// styles come before NightSky. Code that depends on positions would notice a reordering.
        /// </summary>
        public static IReadOnlyList<string> Values { get; } =
        [
            AbstractionOne,
            AbstractionTwo,
            DarkChocolcate,
            DefaultBlue,
            DefaultBrown,
            DefaultDarkTheme,
            DefaultGreen,
            DefaultPurple,
            FlowersRed,
            Lolipop,
            MaterialBlue,
            PelluxBlue,
            PelluxPink,
            NightSky,
            PinOrange,
            PinRed,
            SchoolBoard,
            Sky,
            SoftBlue,
            SoftBlueRedLight,
            SoftBrown,
            SoftGreen,
            SoftGreenLight,
            SoftPurple,
            SoftRed,
        ];
    }

    /// <summary>
    /// A group apart from the application styles, with 21 ids of its own. Only "PelluxBlue" and
    /// "PelluxPink" have the same text as ids in ApplicationPreview, so keep the group along with
    /// an id when both kinds are handled together.
    /// </summary>
    public static class DiceView
    {
        public const string Blue = nameof(Blue);
        public const string ClassicBlack = nameof(ClassicBlack);
        public const string ClassicMilk = nameof(ClassicMilk);
        public const string ClassicWhite = nameof(ClassicWhite);
        public const string DarkPelluxBlue = nameof(DarkPelluxBlue);
        public const string DarkPelluxGreen = nameof(DarkPelluxGreen);
        public const string DarkPelluxPink = nameof(DarkPelluxPink);
        public const string DarkPelluxPurple = nameof(DarkPelluxPurple);
        public const string DarkPelluxRed = nameof(DarkPelluxRed);
        public const string DarkPelluxYellow = nameof(DarkPelluxYellow);
        public const string Green = nameof(Green);
        public const string Leaf = nameof(Leaf);
        public const string Metal = nameof(Metal);
        public const string PelluxBlue = nameof(PelluxBlue);
        public const string PelluxPink = nameof(PelluxPink);
        public const string Paper = nameof(Paper);
        public const string Rainbow = nameof(Rainbow);
        public const string Red = nameof(Red);
        public const string WhiteChunk = nameof(WhiteChunk);
        public const string Wood = nameof(Wood);
        public const string WoodWhite = nameof(WoodWhite);

        /// <summary>
        /// Lists the dice styles in declaration order; a new constant above needs its entry here to
        /// be found by code that goes through the list.
        /// </summary>
        public static IReadOnlyList<string> Values { get; } =
        [
            Blue,
            ClassicBlack,
            ClassicMilk,
            ClassicWhite,
            DarkPelluxBlue,
            DarkPelluxGreen,
            DarkPelluxPink,
            DarkPelluxPurple,
            DarkPelluxRed,
            DarkPelluxYellow,
            Green,
            Leaf,
            Metal,
            PelluxBlue,
            PelluxPink,
            Paper,
            Rainbow,
            Red,
            WhiteChunk,
            Wood,
            WoodWhite,
        ];
    }
}
