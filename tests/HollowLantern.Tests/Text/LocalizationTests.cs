/*
 * Checks the lookup of texts by key, the change of language and the listeners told about it.
 * Localization is static, so the constructor sets English and Dispose ends debug mode and returns
 * to Korean for the tests that follow. Listeners would outlive a test too; they leave by being
 * unregistered or by turning invalid.
 */
using static HollowLantern.LanguageType;

namespace HollowLantern.Tests.Text;

public sealed class LocalizationTests : IDisposable
{
    public LocalizationTests() => Localization.SetLanguage(English);

    public void Dispose()
    {
        Localization.IsDebugMode = false;
        Localization.SetLanguage(Korean);
    }

    [Theory]
    [InlineData(" name_lamp ", "Lamp")]
    [InlineData("name_old_lamp", "Lamp")] // stands for another
    [InlineData("nothing", "nothing")]
    [InlineData("   ", "")]
    [InlineData(null, "")]
    [InlineData("loop_1", "loop_1")] // stands for one that stands for it
    public void A_key_gives_its_text_or_itself(string? key, string text)
    {
        Assert.Equal(text, Localization.Get(key));
        Assert.Equal(text, Localization.Get(key));
    }

    [Fact]
    public void Each_language_has_its_words_and_none_shows_keys()
    {
        // The query runs while Assert.Equal reads it, so each language is set right before its
        // text is fetched.
        var words = new[] { Korean, English, None }.Select(language =>
        {
            Localization.SetLanguage(language);
            return Localization.Get("name_lamp");
        });
        Assert.Equal(["등불", "Lamp", "name_lamp"], words);
    }

    [Fact]
    public void Texts_from_outside_go_first_and_are_seen_at_once()
    {
        // Asks first so that a remembered miss would show: the text added next must replace it at
        // once.
        Assert.Equal("custom_text", Localization.Get("custom_text"));
        Localization.AddTextData(new RawTextData { Key = "custom_text", LanguageData = [new(Korean, "안녕"), new(English, "Hello")] });
        Assert.Equal("Hello", Localization.Get("custom_text"));
    }

    [Fact]
    public void A_failure_has_words_or_a_number()
    {
        Localization.AddTextData("error_network_not_reachable", new(English, "You are offline."));
        Localization.AddTextData("error_alert", new(English, "Error {0}"));
        Assert.Equal("You are offline.", Localization.GetError(ResultCode.NetworkNotReachable));
        // A code without a name or text of its own falls back to "error_alert" with its number.
        Assert.Equal("Error 54321", Localization.GetError((ResultCode)54321));
    }

    [Fact]
    public void Listeners_hear_of_a_new_language_until_they_are_gone()
    {
        var (first, second) = (new Listener(), new Listener());
        Localization.RegisterListener(first);
        Localization.RegisterListener(second);
        Localization.SetLanguage(Japanese);
        second.IsGone = true;
        // Debug mode tells listeners again with the unchanged language, so the first hears
        // Japanese twice. The second turned invalid before that and is passed over; Spanish
        // reaches neither.
        Localization.SetDebugMode(true);
        Localization.UnregisterListener(first);
        Localization.SetLanguage(Spanish);
        Assert.Equal([Japanese, Japanese], first.Heard);
        Assert.Equal([Japanese], second.Heard);
    }

    [Fact]
    public void A_text_that_fails_holds_up_neither_the_others_nor_the_start()
    {
        var (broken, sound) = (new Listener { IsBroken = true }, new Listener());
        // The broken one is registered first, so its exception comes before the other's turn.
        Localization.RegisterListener(broken);
        Localization.RegisterListener(sound);
        Localization.Init(Japanese);
        // Both turn invalid, as the failing one would otherwise still be called by language
        // changes in later tests.
        broken.IsGone = sound.IsGone = true;
        Assert.Equal([Japanese], sound.Heard);
    }

    private sealed class Listener : ILocalizationListener
    {
        public readonly List<LanguageType> Heard = [];
        public bool IsGone, IsBroken;

        public bool IsValid() => !IsGone;
        /// <summary>
        /// The exception arises before Add is called, so a broken listener records nothing.
        /// </summary>
        public void OnChangeLanguage(LanguageType language) => Heard.Add(IsBroken ? throw new InvalidOperationException("broken") : language);
    }
}
