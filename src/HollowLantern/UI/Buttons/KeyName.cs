using System.Collections;
using Engine;

namespace HollowLantern;

/// <summary>The name of a key that shows only a sign. It is told as soon as the pointer rests there, or a finger.</summary>
public sealed class KeyName : Component, IPointerEnter, IPointerExit, IPointerClick
{
    private const float Rest = 0.4f;

    /// <summary>What a click changes under the pointer makes it enter anew, for so many seconds at most.</summary>
    private const double Quiet = 1;

    [Field(Names = "text")] private string _text = "";
    [Field] private DirectionType _direction = DirectionType.Up;

    private SafeCoroutine? _wait;
    private HelpBubble? _bubble;
    private double _clicked = double.NegativeInfinity;

    public void OnPointerEnter(PointerEvent pointer)
    {
        Leave();
        if (UIManager.Instance.IsInteractable && App.Clock.UnscaledTime - _clicked > Quiet) _wait = new(this, Tell());
    }

    public void OnPointerExit(PointerEvent pointer) => Leave();

    /// <summary>Whoever has made up his mind needs no name.</summary>
    public void OnPointerClick(PointerEvent pointer)
    {
        _clicked = App.Clock.UnscaledTime;
        Leave();
    }

    protected override void OnDisable() => Leave();

    private IEnumerator Tell()
    {
        yield return new WaitForSeconds(Rest, isUnscaled: true);
        _bubble = UIManager.Instance.ShowHelpBubble(Get<RectTransform>(), _direction, new HelpBubble.ViewData { Message = Localization.Get(_text), IsPassing = true });
    }

    private void Leave()
    {
        _wait?.Stop();
        if (_bubble.Exists()) _bubble.Hide();
        _bubble = null;
    }
}
