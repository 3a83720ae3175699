using System.Diagnostics.CodeAnalysis;

namespace Fairground.Runtime;

public interface ILocalization
{
    /// <summary>False when the current language has no text for the key.</summary>
    bool TryLocalize(string? key, [NotNullWhen(true)] out string? text);

    List<SystemLanguage> GetAvailableLanguages();

    /// <summary>The player's choice: kept, and told to everybody who shows texts.</summary>
    void SetSystemLanguage(SystemLanguage language);

    SystemLanguage CurrentLanguage { get; }
}
