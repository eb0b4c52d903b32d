/*
 * Plays the puzzle's sounds through one terminal for each kind of sound. AddSounds fills the
 * terminals, and until it has run they are null, so nothing may be played or listed earlier. A new
 * sound needs a field, a group in AddSounds and an entry in GetAudioNodes.
 */
using Kestrova.Common.Data.Audio;
using Kestrova.Core.Audio;
using Kestrova.Engine;

namespace Kestrova.Zandle.Data.Audio;

/// <summary>Holds the sounds of the board and of the score.</summary>
public sealed class ZandleAudioStream : CommonAudioStream, IZandleAudioStream
{
    private AudioTerminal _boardCellToggleSfx = null!;
    private AudioTerminal _boardCopySfx = null!;
    private AudioTerminal _boardPastSfx = null!;
    private AudioTerminal _gameStageCompleteSfx = null!;
    private AudioTerminal _boardRemoveSfx = null!;
    private AudioTerminal _gameNewRecord = null!;
    private AudioTerminal _scoreSfx = null!;

    /// <summary>
    /// Hides the base class's Build to fix the type to this class; ZandleAudioRegister hands this
    /// method to its template.
    /// </summary>
    public static new ZandleAudioStream Build(SceneObject parent) => Build<ZandleAudioStream>(parent);

    public void PlayBoardCellToggleSfx() => _boardCellToggleSfx.PlayOneShotRandom();

    public void PlayBoardCopySfx() => _boardCopySfx.PlayOneShotRandom();

    public void PlayBoardPastSfx() => _boardPastSfx.PlayOneShotRandom();

    public void PlayBoardRemoveRowSfx() => _boardRemoveSfx.PlayOneShotRandom();

    public void PlayGameStageCompleteSfx() => _gameStageCompleteSfx.PlayOneShotRandom();

    public void PlayGameNewRecord() => _gameNewRecord.PlayOneShotRandom();

    public void PlayScoreSfx() => _scoreSfx.PlayOneShotRandom();

    public void SetScoreSfxPitch(float pitch) => _scoreSfx.SetPitch(pitch);

    /// <summary>
    /// Spreads each terminal into its nodes behind the common ones; a terminal left out here would
    /// be missing for whoever works through the list.
    /// </summary>
    public override List<AudioNode> GetAudioNodes() =>
    [
        .. base.GetAudioNodes(),
        .. _boardCellToggleSfx,
        .. _boardCopySfx,
        .. _boardPastSfx,
        .. _gameStageCompleteSfx,
        .. _boardRemoveSfx,
        .. _gameNewRecord,
        .. _scoreSfx,
    ];

    /// <summary>
    /// Runs the base class's step first, since this override would otherwise replace it.
    /// </summary>
    protected override void AddSounds()
    {
        base.AddSounds();
        // Three names make one group, from which PlayBoardCellToggleSfx plays.
        _boardCellToggleSfx = Group("Cell", "Cell1", "Cell2", "Cell3");
        _boardCopySfx = Group("Copy", "Copy1", "Copy2", "Copy3");
        _boardPastSfx = Group("Paste", "Paste");
        _gameStageCompleteSfx = Group("Stage", "StageComplete");
        _boardRemoveSfx = Group("Row", "RemoveRow");
        _gameNewRecord = Group("Record", "NewRecord");
        _scoreSfx = Group("Score", "Score");
    }
}
