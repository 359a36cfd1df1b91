namespace Nimbrook;

public partial class PremiumCurrencyPackDefinition
{
    public bool HasValueStamp => ValueStampText != "";
}
