global using XUtils;
global using TweenEase = Nimbrook.Engine.Ease;
global using TweenLoop = Nimbrook.Engine.Repeat;
