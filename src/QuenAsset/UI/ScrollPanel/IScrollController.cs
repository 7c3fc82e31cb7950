namespace QuenAsset;

/// <summary>What a list shows. The screen that owns the list implements it.</summary>
public interface IScrollController
{
    int GetDataCount();

    /// <summary>The data at an index. The last row of a grid also asks past the end and takes null or an empty record.</summary>
    object? GetData(int index);

    /// <summary>Of what the view of an index is a copy; without one it takes no room.</summary>
    ScrollComponent? GetTemplate(int index);

    /// <summary>The room on the list's axis; 0 leaves it to the template.</summary>
    float GetSize(int index) => 0f;

    /// <summary>How much data one copy of a template shows; 0 leaves it to the template.</summary>
    int GetItemCount(ScrollComponent template) => 0;
}

/// <summary>A view that shows several pieces of data side by side: a row of a grid.</summary>
public interface IScrollMultiItem
{
    /// <summary>For a controller that doesn't say.</summary>
    int GetItemCount();

    void OnBeforeSetData(int itemCount);
    void OnAfterSetData(int itemCount);

    /// <summary>The row's cells in order; more than asked for are left alone. It is asked at every change, so it should keep them.</summary>
    IReadOnlyList<ScrollComponent?>? GetComponents(int itemCount);
}
