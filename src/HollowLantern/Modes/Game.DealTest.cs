namespace HollowLantern;

// For developers: one weapon after the other fights the same boards, and its damage is measured.
public partial class Game
{
    private const int TestField = 15, FieldAfterTest = 10;
    private const float TestSpeed = 2f, LeftOutBlocks = 0.4f;

    private int _dealTestWeaponIndex, _dealTestNumber, _dealTestWeaponActive;
    private double _dealTestTime;

    public bool IsDealTest { get; private set; }

    public void SetAllWeaponIdsDealTest() => _dealTestIds = [.. M.Data.FindAllWeapon(row => !row.IsDefault).Select(row => row.Id)];

    public void StartDealTest()
    {
        _dealTestWeaponIndex = 0;
        NextDealTest();
    }

    public void NextDealTest()
    {
        IsDealTest = true;
        if (_dealTestIds.Count > 0)
            SetWeapon(0, _dealTestWeaponIndex >= 0 && _dealTestWeaponIndex < _dealTestIds.Count ? _dealTestIds[_dealTestWeaponIndex] : 0);
        Field.SetSkipBlockRatio(LeftOutBlocks);
        SetField(TestField);
        ClearWeaponDeal();
        foreach (var weapon in _weapons) weapon?.ResetCooldown();
        (_dealTestNumber, _dealTestWeaponActive, _dealTestTime) = (1, 0, App.Clock.UnscaledTime);
        ShowDealTest(TestSpeed, false);
        Surroundings.Log.Info("** [DEAL TEST] START");
    }

    /// <summary>Tells what was dealt up to now.</summary>
    public void CheckPointDealTest()
    {
        if (!IsDealTest) return;
        var duration = (App.Clock.UnscaledTime - _dealTestTime) * _gameSpeed * _dealTestSpeed;
        var lines = new List<string>
        {
            string.Format("[DEAL TEST] #{0} (Count: {1}, Duration: {2:0.#}, Speed: {3:0.#})", _dealTestNumber, _dealTestWeaponActive, duration, _dealTestSpeed),
        };
        foreach (var (id, deal) in _weaponDealMap)
            lines.Add($"{Localization.GetName(C.GetDataName(id))}: {deal.Display()} (Avg: {(deal / duration).Display(true)})");
        Surroundings.Log.Info(string.Join('\n', lines));
        _dealTestWeaponActive = 0;
        SetField(FieldAfterTest);
    }

    public void StopDealTest()
    {
        (IsDealTest, _dealTestNumber) = (false, 0);
        Field.SetSkipBlockRatio(0f);
        ShowDealTest(1f, true);
        Surroundings.Log.Info("** [DEAL TEST] FINISH");
    }

    private void ShowDealTest(float speed, bool isSeen)
    {
        SetGameSpeed(speed);
        MainCamera.Instance.Camera.Enabled = isSeen;
    }
}
