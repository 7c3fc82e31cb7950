/*
 * Writes the version once, on creation, into the text of its own object.
 */
using Engine;

namespace HollowLantern;

/// <summary>Tells the game's version.</summary>
[Requires(typeof(LocalizationText))]
public sealed class VersionText : Component
{
    protected override void OnCreate() => E.SetText(Get<LocalizationText>(), "v." + Main.FullVersion);
}
