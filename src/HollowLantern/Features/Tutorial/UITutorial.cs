using Engine;
using static HollowLantern.UICachingType;

namespace HollowLantern;

/// <summary>A tutorial: its steps, one after the other. It has nothing to see or to tap itself, and lets everything through.</summary>
[UIResourcePath("UI/Tutorial", "UITutorial"), UIManage(UIInstanceType.Multi, NonCaching)]
public sealed class UITutorial : UIBase
{
    private TutorialStep[] _steps = [];
    private int _index = -1;
    private bool _isOver;

    /// <summary>It begins once it has one.</summary>
    public int Id { get; set; }

    internal bool IsUnattended => _index >= 0 && _index < _steps.Length && _steps[_index].Exists() && _steps[_index].IsUnattended;

    public void Set(int id) => Id = id;

    /// <summary>For reports.</summary>
    public override string ToString() => $"{Id}, step {UserData.Data.GetTutorialStep(Id)}";

    public void Finish()
    {
        _isOver = true;
        if (_index >= 0 && _index < _steps.Length && _steps[_index].Exists()) _steps[_index].OnDone();
        TutorialManager.Finish(Id);
    }

    public void Stop()
    {
        _isOver = true;
        TutorialManager.Stop(Id);
    }

    protected override void OnLoad()
    {
        base.OnLoad();
        _steps = TutorialStep.Below(Object);
        foreach (var step in _steps) step.Object.SetActive(false);
    }

    protected override void OnClose()
    {
        base.OnClose();
        _isOver = true;
        foreach (var step in _steps)
            if (step.Exists()) step.Deactivate();
        TutorialManager.Forget(this);
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        TutorialManager.Remove(this);
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (Id <= 0 || _isOver) return;
        if (TutorialManager.IsOutgrown(Id))
        {
            _isOver = true;
            TutorialManager.Finish(Id); // What it asks for may never come any more, and the next one waits.
            return;
        }
        if (_index >= _steps.Length)
        {
            Finish();
            return;
        }
        if (_index < 0)
        {
            _index = 0;
            if (_steps.Length > 0 && !_steps[0].IsSkip(Id)) _steps[0].Activate(Id);
            else
            {
                Advance();
                return;
            }
        }
        if (_steps[_index].Exists())
        {
            if (!_steps[_index].IsDone()) return;
            _steps[_index].OnDone();
        }
        Advance();
    }

    private void Advance()
    {
        do _index++;
        while (_index < _steps.Length && (!_steps[_index].Exists() || _steps[_index].IsSkip(Id)));
        if (_index < _steps.Length) _steps[_index].Activate(Id);
    }
}
