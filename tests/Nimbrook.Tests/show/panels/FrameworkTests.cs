using Xunit;

namespace Nimbrook.Tests;

public class FrameworkTests
{
    [Fact]
    public void Errors_say_number_reason_and_source()
    {
        Assert.Equal("[10001] Context parameters are not configured properly for service \"x\". [source:undefined_source]",
            QmExceptionHelper.CreateErrorMessage(QmCoreErrors.SERVICE_PARAMTERS_ARE_NOT_SET_IN_CONTEXT__ERROR_CODE, (Type?)null, "x"));
        Assert.Equal("[42] [message_not_defined]", QmExceptionHelper.CreateErrorMessage(42, typeof(FrameworkTests), "x"));
        Assert.Equal("[5]  [message_not_defined] [args:a, b]", QmExceptionHelper.CreateErrorMessage(5, "", "a", "b"));
        foreach (int taken in (int[])[0, 99999, QmCoreErrors.GENERIC_EXCEPTION])
        {
            QmErrorRepository.Start();
            Assert.Equal(99999, Assert.Throws<QmException>(() => QmErrorRepository.RegisterError(taken, "mine")).ErrorCode);
        }
    }

    [Fact]
    public void Texts_are_packed_and_checked()
    {
        const string text = "Grüße, 溪, 🐉, and the same again, and the same again, and the same again";
        Assert.Equal(text, StringUtils.DecompressString(StringUtils.CompressString(text)));
        Assert.Equal("900150983cd24fb0d6963f7d28e17f72", MD5Tool.CalculateMD5Hash("abc"));
        Assert.Equal((true, false, false), (StringUtils.IsAlphaNumericWithUnderscore("user_01"), StringUtils.IsAlphaNumericWithUnderscore("user-01"), StringUtils.IsAlphaNumericWithUnderscore("")));
    }
}
