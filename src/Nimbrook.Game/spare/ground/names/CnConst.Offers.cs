/*
 * Gives the texts for payments, funds and packs through properties that call Text on each read.
 * The key repeats the class path and the property name, so a new entry needs both its place in the
 * nesting and a matching string. No text is kept between reads.
 */
namespace Nimbrook;

public static partial class CnConst
{
    public static partial class PayRecharge
    {
        public static partial class Title
        {
            public static string DailyPass2 => Text("PayRecharge/Title/DailyPass2");
        }

        public static partial class Body
        {
            /// <summary>
            /// The number belongs to the name; nothing is counted or filled in here.
            /// </summary>
            public static string Tip99 => Text("PayRecharge/Body/Tip99");
            public static string Tip101 => Text("PayRecharge/Body/Tip101");
        }
    }

    public static partial class Payment
    {
        public static partial class Body
        {
            public static string CommonBody => Text("Payment/Body/CommonBody");
        }
    }

    public static partial class GrowthFund
    {
        public static string DescLabel1 => Text("GrowthFund/DescLabel1");
        public static string DescLabel2 => Text("GrowthFund/DescLabel2");
    }

    public static partial class CumulativePayment
    {
        public static string NeedPayNum => Text("CumulativePayment/NeedPayNum");
        public static string NeedPayDay => Text("CumulativePayment/NeedPayDay");
        public static string BottomDesc => Text("CumulativePayment/BottomDesc");
        /// <summary>
        /// A key of its own, not built from BottomDesc; the caller chooses between the two.
        /// </summary>
        public static string BottomDesc_LeastZero => Text("CumulativePayment/BottomDesc_LeastZero");
        public static string NeedPayDay_NoColor => Text("CumulativePayment/NeedPayDay_NoColor");
    }

    public static partial class LuckPack
    {
        public static string MainTip21 => Text("LuckPack/MainTip21");
        public static string MainTip23 => Text("LuckPack/MainTip23");
        public static string MainTip25 => Text("LuckPack/MainTip25");
        public static string PriceTip1 => Text("LuckPack/PriceTip1");
        public static string PriceTip2 => Text("LuckPack/PriceTip2");
    }

    public static partial class FogUnlockPack
    {
        /// <summary>
        /// The small first letter is in the key too, so tidying the property name alone would make
        /// the two differ.
        /// </summary>
        public static string functionUnlock => Text("FogUnlockPack/functionUnlock");
        public static string newPack => Text("FogUnlockPack/newPack");
    }
}
