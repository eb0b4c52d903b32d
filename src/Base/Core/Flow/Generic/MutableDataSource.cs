namespace Kestrova.Core.Flow.Generic;

/// <summary>Makes the new value out of the current one.</summary>
public delegate T DataEditor<T>(T value);

/// <summary>A data source whose value can be read, changed and published in one step.</summary>
public class MutableDataSource<T>(T value) : DataSource<T>(value)
{
    public void Edit(DataEditor<T> editor) => Accept(editor(GetValue()));

    /// <summary>Lets the action change the value in place, then delivers it once more in any case.</summary>
    public void Edit(Action<T>? editor)
    {
        editor?.Invoke(GetValue());
        Accept(GetValue());
    }
}
