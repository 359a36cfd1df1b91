namespace Nimbrook;

public enum CurrencyID { NONE, Emblems, Stone, Premium, Energy, Life, Booster_Shovel, Booster_Bomb, Booster_Swapper, Rewarded, IslandPower, IslandEnergy }
