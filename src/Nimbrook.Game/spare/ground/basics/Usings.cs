// The same under a second name.
global using StringExtention = Brevin.StringTools;
