namespace HollowLantern;

/// <summary>One attack, copied into each of its bullets.</summary>
public partial struct GameAttackInfo
{
    public int Team;
    public UserData.WeaponData WeaponData;
}
