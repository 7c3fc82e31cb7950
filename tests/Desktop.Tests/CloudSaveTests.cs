using Backend;
using QuenAsset;

namespace HollowLantern.Desktop.Tests;

/// <summary>The save at the online service: what goes there, and which one is played.</summary>
public sealed class CloudSaveTests : ServiceTest
{
    [Fact]
    public void A_save_comes_back_from_the_cloud_and_its_backup_when_it_is_damaged()
    {
        using var run = Enter();
        Do(run, () => Service.Store.Delete("ud"));
        Assert.Equal((ResultCode.Success, null), Load());

        var save = new UserData();
        save.SetPlayTime(77);
        Assert.Equal(ResultCode.Success, Answer(run, then => Platform.SaveToCloud(save, null, PlatformManager.UserDataCloudSaveModeType.DefaultWithMainBackup, UserData.DataOptions, then)));
        Assert.Equal((ResultCode.Success, 77), Load());

        Do(run, () => Service.Store.Save(new Dictionary<string, StoredValue> { ["ud"] = new byte[] { 1, 2, 3 } }));
        Assert.Equal((ResultCode.Success, 77), Load());

        var newer = new UserData();
        newer.SetVersion("99.0.0");
        Do(run, () => Platform.SaveToCloud(newer, null, PlatformManager.UserDataCloudSaveModeType.Default, UserData.DataOptions, null));
        Assert.Equal((ResultCode.CloudDataError, null), Load());

        (ResultCode, int?) Load()
        {
            (ResultCode, int?) answer = default;
            Do(run, () => Platform.LoadFromCloud(UserData.DataOptions, (code, _, set) => answer = (code, set.Latest?.PlayTimeSeconds)));
            return answer;
        }
    }

    [Fact]
    public void Who_deletes_the_saves_goes_on_from_the_last_upload()
    {
        string player;
        using (var run = Enter())
        {
            player = Platform.GameServiceUserId;
            UserData.Data.SetPlayTime(1234);
            UserData.Data.SetLiveTimestamp(Timestamp.Now);
            Assert.Equal(ResultCode.Success, Answer(run, UserData.SaveToCloud));
        }
        var files = Directory.GetFiles(Path.Combine(Folder, "data"), "ud*", SearchOption.AllDirectories);
        Assert.NotEmpty(files);
        foreach (var file in files) File.Delete(file);
        using (Enter())
        {
            Assert.Equal(player, Platform.GameServiceUserId);
            Assert.Equal(1234, UserData.Data.PlayTimeSeconds);
        }
    }
}
