/*
 * Keeps the tile game's sounds and plays them on request. AddSounds fills the fields after the
 * base class has added its own sounds, and each Play method then only forwards to its field.
 * GetAudioNodes joins the nodes of both classes into one list.
 */
using Kestrova.Core.Audio;
using Kestrova.Engine;

namespace Kestrova.Common.Data.Audio;

/// <summary>Holds the sounds of the tiles and of the games of chance.</summary>
public sealed class BrindleAudioStream : CommonAudioStream, IBrindleAudioStream
{
    /// <summary>
    /// Null until AddSounds has run; before that, playing it or calling GetAudioNodes fails.
    /// </summary>
    private AudioTerminal _diceSfx = null!;
    private AudioTerminal _drawDiceSfx = null!;
    private AudioTerminal _scoreSfx = null!;
    private AudioTerminal _rouletteSpinSfx = null!;
    private AudioTerminal _jackpotTokenSfx = null!;

    public static new BrindleAudioStream Build(SceneObject parent) => Build<BrindleAudioStream>(parent);

    public void PlayDiceSfx() => _diceSfx.PlayOneShotRandom();

    public void PlayDrawDiceSfx() => _drawDiceSfx.PlayOneShotRandom();

    public void PlayScoreSfx() => _scoreSfx.PlayOneShotRandom();

    public void PlayRouletteSpinSfx() => _rouletteSpinSfx.Play();

    public void PlayJackpotTokenSfx() => _jackpotTokenSfx.PlayOneShotRandom();

    /// <summary>
    /// A new group needs its nodes added here as well as in AddSounds, or this list leaves them
    /// out.
    /// </summary>
    public override List<AudioNode> GetAudioNodes() =>
        [.. base.GetAudioNodes(), .. _diceSfx, .. _drawDiceSfx, .. _scoreSfx, .. _rouletteSpinSfx, .. _jackpotTokenSfx];

    protected override void AddSounds()
    {
        base.AddSounds();
        _diceSfx = Group("Tile", "Tile1", "Tile2", "Tile3");
        _drawDiceSfx = Group("Draw", "DrawTile1", "DrawTile2");
        _scoreSfx = Group("Points", "TilePoints1", "TilePoints2");
        _rouletteSpinSfx = Group("Spin", "SpinTicks");
        _jackpotTokenSfx = Group("Token", "Token1", "Token2", "Token3");
    }
}
