namespace HollowLantern;

public partial class PlatformManager
{
    /// <summary>Redeems a gift code and gives what it holds. What fails after the first good answer is told in a second one.</summary>
    public Task GetCoupon(string? key, Action<ResultCode, string?>? onResult) => AnswerUnavailable(onResult);
}
