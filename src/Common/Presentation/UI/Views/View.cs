using System.Collections;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Core.Animations;
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>The base of everything on a screen that has a behaviour of its own: themed values, sounds and timed actions.</summary>
public abstract class View : Component
{
    private AnimationsHandler? _couroutineHandler;
    private EnvironmentSystem? _environmentManager;
    private Dictionary<EnvironmentPropertyId, EnvironmentProperty>? _styleProperties;
    private ICommonAudioRepository? _audio;

    public delegate void IEnumeratorCallback(float progress);

    public delegate void IEnumeratorCompletedCallback();

    /// <summary>A style for this view alone, whose values go before the environment's. Set it while building; later use <see cref="SetStyle(Style)"/>.</summary>
    public Style? Style { get; set; }

    /// <summary>The owner alone styles this view: it reads nothing by itself and does not follow the environment.</summary>
    public bool ManualEnvironmentHandling { get; set; }

    /// <summary>Room for whatever the owner keeps with the view, such as the model that it shows.</summary>
    public object? ViewTag { get; set; }

    public AnimationsHandler CouroutineHandler => _couroutineHandler ??= AnimationsHandler.Instance;

    private EnvironmentSystem Environment => _environmentManager ??= EnvironmentSystem.Instance;

    public T? GetViewTag<T>() => (T?)ViewTag;

    /// <summary>Applies a style to this view alone.</summary>
    public void SetStyle(Style? style)
    {
        if (style is null)
        {
            EngineLog.Warning("style must be not null");
            return;
        }

        Style = style;
        RebuildStyleProperties();
        OnEnvironmentChanged(new(style.GroupId, [.. style.GetEnvironmentProperties().Select(static property => property.PropertyId)]));
    }

    public void SetStyle(StyleGroupId groupId, string styleId) => SetStyle(Environment.FindStyle(groupId, styleId));

    public EnvironmentProperty GetEnvironmentProperty(EnvironmentPropertyId propertyId) =>
        _styleProperties is not null && _styleProperties.TryGetValue(propertyId, out var own) ? own : Environment.GetEnvironmentProperty(propertyId);

    public Color GetEnvironmentColor(EnvironmentPropertyId id) => Read<Color>(id);

    public Sprite GetEnvironmentSprite(EnvironmentPropertyId id) => Read<Sprite>(id);

    public AudioClip GetEnvironmentAudioClip(EnvironmentPropertyId id) => Read<AudioClip>(id);

    public float GetEnvironmentFloat(EnvironmentPropertyId id) => Read<float>(id);

    public ColorGradient GetEnvironmentGradient(EnvironmentPropertyId id) => Read<ColorGradient>(id);

    public bool GetEnvironmentBoolean(EnvironmentPropertyId id) => Read<bool>(id);

    /// <summary>A list of its own, which the caller may change.</summary>
    public List<object> GetEnvironmentArray(EnvironmentPropertyId id) => [.. Read<object[]>(id)];

    /// <summary>The sounds; none while no application runs.</summary>
    public ICommonAudioRepository? GetAudio() =>
        _audio ??= ICommonApplication.Impl.Instance?.GetRepositoriesFactory().CreateAudioRepository();

    public T? GetAudio<T>() where T : class, ICommonAudioRepository => (T?)GetAudio();

    /// <summary>Steps the routine once a frame until it ends or this view is gone, also while the view is hidden.</summary>
    public Routine StartContinuesAction(IEnumerator routine) => CouroutineHandler.StartAnimationCoroutine(this, routine);

    /// <summary>Reports a progress that grows to 1 over the duration, after the delay.</summary>
    public Routine StartContinuesAction(float duration, float delay, IEnumeratorCallback callback, IEnumeratorCompletedCallback? onComplete = null) =>
        StartContinuesAction(ContinuesIEnumerator(duration, delay, callback, onComplete));

    public void StopContinuesAction(Routine? handle) => _couroutineHandler?.StopAnimationCoroutine(handle);

    public static IEnumerator ContinuesIEnumerator(float duration, float delay, IEnumeratorCallback callback, IEnumeratorCompletedCallback? onComplete = null)
    {
        if (!Approximately.Equal(delay, 0))
            yield return new WaitSeconds(delay);
        if (Approximately.Equal(duration, 0))
        {
            callback(1);
            onComplete?.Invoke();
            yield break;
        }

        for (var (elapsed, progress) = (0f, 0f); !Approximately.Equal(progress, 1);)
        {
            yield return null;
            elapsed += Clock.DeltaTime;
            progress = Math.Clamp(elapsed / duration, 0, 1);
            if (!TryCall(callback, progress))
                yield break;
        }

        onComplete?.Invoke();
    }

    /// <summary>Reports the curve's values over its time.</summary>
    public static IEnumerator ContinuesIEnumerator(Curve curve, float delay, IEnumeratorCallback callback, IEnumeratorCompletedCallback? onComplete = null)
    {
        if (!Approximately.Equal(delay, 0))
            yield return new WaitSeconds(delay);
        var end = curve.Keys.Count == 0 ? 0 : curve.Keys[^1].Time;
        for (var elapsed = 0f; end > elapsed;)
        {
            elapsed += Clock.DeltaTime;
            if (!TryCall(callback, curve.Evaluate(elapsed)))
                yield break;
            yield return null;
        }

        callback(curve.LastValue);
        onComplete?.Invoke();
    }

    /// <summary>Reads every themed value that the view uses and paints it anew.</summary>
    public virtual void Invalidate()
    {
    }

    protected virtual void OnStartView()
    {
    }

    protected virtual void OnEnableView()
    {
    }

    protected virtual void OnDisableView()
    {
    }

    /// <summary>Once, before any themed value is read.</summary>
    protected virtual void OnCreateView()
    {
    }

    protected virtual void OnDestroyView()
    {
    }

    /// <summary>A style of some group was applied, to everything or to this view.</summary>
    protected virtual void OnEnvironmentChanged(EnvironmentChangedEventArgs eventArgs)
    {
    }

    protected sealed override void OnCreated()
    {
        if (ICommonApplication.Impl.Instance is not null)
            GetAudio();
        _environmentManager = EnvironmentSystem.Instance;
        _couroutineHandler = AnimationsHandler.Instance;
        OnCreateView();
        if (ManualEnvironmentHandling)
            return;
        RebuildStyleProperties();
        Invalidate();
        _environmentManager.OnEnvironmentChanged += HandleEnvironmentChanged;
    }

    protected sealed override void OnEnabled() => OnEnableView();

    protected sealed override void OnStarted() => OnStartView();

    protected sealed override void OnDisabled() => OnDisableView();

    protected sealed override void OnDestroyed()
    {
        if (!ManualEnvironmentHandling && _environmentManager is not null)
            _environmentManager.OnEnvironmentChanged -= HandleEnvironmentChanged;
        OnDestroyView();
    }

    private void HandleEnvironmentChanged(object? sender, EnvironmentChangedEventArgs change) => OnEnvironmentChanged(change);

    private static bool TryCall(IEnumeratorCallback callback, float progress)
    {
        try
        {
            callback(progress);
            return true;
        }
        catch (Exception exception)
        {
            EngineLog.Error(exception);
            return false;
        }
    }

    private T Read<T>(EnvironmentPropertyId id) => (T)GetEnvironmentProperty(id).Value;

    private void RebuildStyleProperties()
    {
        _styleProperties?.Clear();
        if (Style is null)
            return;
        _styleProperties ??= [];
        foreach (var property in Style.GetEnvironmentProperties())
            _styleProperties[property.PropertyId] = property;
    }
}
