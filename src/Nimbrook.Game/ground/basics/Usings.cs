global using XUtils;
global using TweenEase = Nimbrook.Engine.Ease;
global using TweenLoop = Nimbrook.Engine.Repeat;

// The same under a second name.
global using EMath = Nimbrook.MyMathFunc;
