using System.Collections;
using Engine;

namespace HollowLantern;

/// <summary>A ceremony that a timeline plays, sounds included. A tap runs it to its end, the next one goes on.</summary>
public abstract class TimelineRewardPanel : RewardPanel
{
    private const float FastForward = 30f;

    [Field(IsRequired = true)] private TimelinePlayer _director = null!;

    /// <summary>Tells that a tap goes on.</summary>
    [Field] private UIPanel? _messagePanel;

    /// <summary>What would only flicker when it runs fast.</summary>
    [Field] private SceneObject?[] _fx = [];

    protected override void OnCreate()
    {
        base.OnCreate();
        if (_director.Exists()) _director.PlayOnAwake = false;
    }

    protected TimelinePlayer Director => _director;
    protected UIPanel? MessagePanel => _messagePanel;

    protected IEnumerator Play()
    {
        yield return Come();
        if (_director.Exists())
        {
            _director.Play();
            while (_director.Time < _director.Duration)
            {
                yield return null;
                if (!TakeNext()) continue;
                _director.Speed = FastForward;
                E.SetActive(_fx, false);
            }
            if (!IsSkip && _messagePanel.Exists()) _messagePanel.Show();
            yield return WaitForNext();
        }
        E.SetActive(_fx, false);
        yield return Go(_messagePanel);
    }
}
