/*
 * Writes a text, looked up by id, into a label and writes it anew whenever the active language
 * changes. OnCreated subscribes to the LocalizationSystem and OnDestroyed unsubscribes. A literal
 * text sets _customText, which makes InvalidateText leave the label alone until an id is set.
 * Text, Mode, Prefix and Postfix only store their values, so InvalidateText must run before a
 * change to them shows.
 */
using Kestrova.Engine;

namespace Kestrova.Core.Localizations;

public enum TextMode
{
    Default = 0,
    UpperCase = 1,
    LowerCase = 2,
}

/// <summary>Keeps a label's text in the active language.</summary>
public sealed class LocalizedText : Component
{
    /// <summary>
    /// Kept so that OnDestroyed unsubscribes from the very instance it subscribed to, since
    /// Instance may return another after LocalizationSystem.Destroy.
    /// </summary>
    private LocalizationSystem? _localizationManager;
    private bool _customText;

    public StringId Text { get; set; }

    /// <summary>The label that shows the text; unless another is given, the one beside this component.</summary>
    public TextLabel? Target { get; set; }

    public TextMode Mode { get; set; }

    public string Prefix { get; set; } = "";

    public string Postfix { get; set; } = "";

    public Color Color
    {
        get => Target?.Color ?? Color.White;
        set
        {
            if (Target is not null)
                Target.Color = value;
        }
    }

    public void SetLocalizedText(StringId id)
    {
        Text = id;
        _customText = false;
        InvalidateText();
    }

    /// <summary>Shows this very text, whatever the language, until an id is set again.</summary>
    public void SetLocalizedText(string text)
    {
        _customText = true;
        FindTarget();
        if (Target is not null)
            Target.Text = text;
    }

    public void InvalidateText()
    {
        FindTarget();
        // A missing or empty text leaves the label showing what it showed before.
        if (Target is null || _customText || Text.ToText() is not { Length: > 0 } text)
            return;
        text = Prefix + text + Postfix;
        // The case applies to prefix and postfix too: "no. " and "Ok" give "NO. OK" in upper case.
        Target.Text = Mode switch
        {
            TextMode.UpperCase => text.ToUpperInvariant(),
            TextMode.LowerCase => text.ToLowerInvariant(),
            _ => text,
        };
    }

    protected override void OnCreated()
    {
        _localizationManager = LocalizationSystem.Instance;
        _localizationManager.OnLocalizationChanged += InvalidateText;
        InvalidateText();
    }

    protected override void OnDestroyed()
    {
        if (_localizationManager is not null)
            _localizationManager.OnLocalizationChanged -= InvalidateText;
    }

    private void FindTarget() => Target ??= Object.Get<TextLabel>();
}
