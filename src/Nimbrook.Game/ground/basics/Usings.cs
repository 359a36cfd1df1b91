global using XUtils;
global using TweenEase = Nimbrook.Engine.Ease;
global using TweenLoop = Nimbrook.Engine.Repeat;

// The same helpers under a second name.
global using EMath = Nimbrook.MyMathFunc;
global using StringExtention = Brevin.StringTools;
