using QuenAsset.Tests;

namespace HollowLantern.Tests.Data.User;

/// <summary>A new save to act on, with a record of what it tells.</summary>
public abstract class Operations : IDisposable
{
    private readonly (UserData, TimeProvider) _before = (UserData.Data, Surroundings.Time);

    protected Operations()
    {
        Surroundings.Time = Clock;
        M.UseSource(() => PlayTables.Bytes);
        M.Load(force: true);
        UserData.Data = new();
        UserData.Data.OnValueChanged += element => Told.Add(element.ToString());
        UserData.Data.Ready();
        Told.Clear();
    }

    /// <summary>A Sunday noon that a test moves on from.</summary>
    protected StoppedClock Clock { get; } = new(new(2026, 3, 1, 12, 0, 0, TimeSpan.Zero));

    protected void After(double seconds) => Clock.Now += TimeSpan.FromSeconds(seconds);

    protected UserData Save => UserData.Data;
    protected UserData.GameData Game => (UserData.GameData)UserData.Data.MainGame;

    /// <summary>The elements whose values changed, and what a test adds.</summary>
    protected List<string> Told { get; } = [];

    /// <summary>It answers with the code, once, and neither changes nor tells anything.</summary>
    protected void Refuses(ResultCode code, Func<Action<ResultCode>, ResultCode> operation)
    {
        var before = J.Encode(Save);
        Told.Clear();
        List<ResultCode> answers = [];
        Assert.Equal(code, operation(answers.Add));
        Assert.Equal([code], answers);
        Assert.Empty(Told);
        Assert.Equal(before, J.Encode(Save));
    }

    public virtual void Dispose()
    {
        GameTables.Use();
        (UserData.Data, Surroundings.Time) = _before;
        GC.SuppressFinalize(this);
    }
}
