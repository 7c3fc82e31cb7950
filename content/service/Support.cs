using Content.Service;

namespace Giving;

/// <summary>The page that opens for players who need help, with what helpers need to know.</summary>
public static class Support
{
    public static void Write(ServiceWriter service)
    {
        service.SupportPage("en", "Help", "Tell whoever gave you the game what went wrong, and add these lines: they say which player you are and what you play on.", "Copy", "Copied");
        service.SupportPage("ko", "도움말", "무엇이 잘못되었는지 게임을 준 사람에게 알려 주세요. 아래 내용을 함께 보내면 어떤 플레이어인지, 어떤 기기에서 플레이하는지 알 수 있습니다.", "복사", "복사했습니다");
    }
}
