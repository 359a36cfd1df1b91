namespace Nimbrook;

public static partial class Features
{
    static Feature Mail() => new()
    {
        Answers =
        {
            [CloudFuncC.FuncName.Mail_Get] = new() { Data = static _ => NotBuilt.Yet("mail") },
            [CloudFuncC.FuncName.Mail_Delete] = new() { Done = static () => NotBuilt.Yet("mail") },
        },
    };
}
