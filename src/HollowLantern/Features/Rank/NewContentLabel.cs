using Engine;

namespace HollowLantern;

/// <summary>The name of something that a rank opens.</summary>
public sealed class NewContentLabel : UIComponent
{
    [Field] private LocalizationText? _text, _introduction;

    /// <param name="introduction">What it is for, in a sentence; empty when nobody introduces it.</param>
    public void Set(string key, string introduction)
    {
        E.SetTextKey(_text, key);
        E.SetTextKey(_introduction, introduction);
    }
}
