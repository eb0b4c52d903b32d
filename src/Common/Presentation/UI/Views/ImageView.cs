using Kestrova.Core.Async;
using Kestrova.Core.Logs;
using Kestrova.Core.Pictora;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>Shows the picture at a path: one that comes with the game, or one from the web. The latest request wins.</summary>
public class ImageView : AbstractButton
{
    private DisposableCancellationTokenSource? _tokensSource;
    private DisposableCancellationTokenSource? _activeRequestToken;

    public Image Image { get; set; } = null!;

    /// <summary>Shown while a picture loads, and where there is none.</summary>
    public Sprite? EmptySprite { get; set; }

    /// <summary>The path last asked for.</summary>
    public string? Path { get; private set; }

    public Color Color
    {
        get => Image.Color;
        set => Image.Color = value;
    }

    public void SetImage(string? path)
    {
        if (path == Path)
        {
            Log.Info("ImageView: ignore call SetImage - requested the same image!");
            return;
        }

        Path = path;
        if (path is not null && path.StartsWith("http", StringComparison.Ordinal))
            ShowRemoteImage(path).Forget();
        else
            ShowResourceImage(path);
    }

    /// <summary>Gives up waiting; what is shown stays.</summary>
    public void CancelActiveRequest()
    {
        _activeRequestToken?.Release();
        _activeRequestToken = null;
    }

    public void Initialize() => _tokensSource ??= new();

    public void Release()
    {
        CancelActiveRequest();
        _tokensSource?.Release();
        _tokensSource = null;
    }

    protected override void OnDestroyView()
    {
        base.OnDestroyView();
        Release();
    }

    private void ShowResourceImage(string? path)
    {
        CancelActiveRequest();
        var sprite = string.IsNullOrEmpty(path) ? EmptySprite : Resources.Load<Sprite>(path);
        if (sprite is null && !string.IsNullOrEmpty(path))
            Log.Warning($"no image at path: {path}");
        ShowSprite(sprite ?? EmptySprite);
    }

    private async Task ShowRemoteImage(string path)
    {
        try
        {
            Initialize();
            CancelActiveRequest();
            _activeRequestToken = _tokensSource!.CreateLinkedTokenSource();
            var token = _activeRequestToken.Token;
            ShowSprite(EmptySprite);
            var sprite = await new PictoraJob(path).Execute().RunWithToken(token);
            if (sprite is not null)
                ShowSprite(sprite);
        }
        catch (OperationCanceledException)
        {
            // Another picture was asked for meanwhile, or the view is gone.
        }
        catch (Exception exception)
        {
            Log.Warning(exception);
        }
    }

    private void ShowSprite(Sprite? sprite)
    {
        Image.Enabled = sprite is not null;
        Image.Sprite = sprite;
    }
}
