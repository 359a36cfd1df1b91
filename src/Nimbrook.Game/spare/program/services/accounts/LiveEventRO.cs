namespace CorvaneGames.Module.Services.GameBackend;

public partial class LiveEventRO
{
    public string GetLocalization(string key, string languageCode) => Localizations?.GetValueOrDefault(key)?.GetValueOrDefault(languageCode) ?? "";
}
