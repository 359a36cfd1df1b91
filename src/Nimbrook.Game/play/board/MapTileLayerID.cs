namespace Nimbrook;

/// <summary>The layers of a map. Map files use the names.</summary>
public enum MapTileLayerID { Ground, Death, Entities, Fog, FogTop, Flag, Keys }
