using System.Runtime.InteropServices;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Nimbrook.Bench;

/// <summary>The same 20,000 sprites through MonoGame's SpriteBatch.</summary>
sealed class SpriteBatchGame : Microsoft.Xna.Framework.Game
{
    const uint RasterizerDiscard = 0x8C89;

    SpriteBatch batch = null!;
    Texture2D picture = null!;

    SpriteBatchGame() => _ = new GraphicsDeviceManager(this) { PreferredBackBufferWidth = 1920, PreferredBackBufferHeight = 1080, GraphicsProfile = GraphicsProfile.HiDef };

    public static void Measure()
    {
        using var game = new SpriteBatchGame();
        game.Run();
    }

    protected override void LoadContent()
    {
        batch = new SpriteBatch(GraphicsDevice);
        picture = new Texture2D(GraphicsDevice, 64, 64);
    }

    protected override void Draw(GameTime time)
    {
        SetDiscard();
        Timing.Print("20,000 sprites, MonoGame's SpriteBatch", Sprites.Frames, _ =>
        {
            batch.Begin();
            for (int i = 0; i < Sprites.Count; i++) batch.Draw(picture, new Vector2(i % 200 * 9.6f, i / 200 * 10.8f), null, Color.White, 0, default, 0.5f, SpriteEffects.None, 0);
            batch.End();
        });
        Exit();
    }

    static unsafe void SetDiscard()
    {
        nint sdl = NativeLibrary.Load("libSDL2-2.0.so.0", typeof(Microsoft.Xna.Framework.Game).Assembly, null);
        var address = (delegate* unmanaged<byte*, nint>)NativeLibrary.GetExport(sdl, "SDL_GL_GetProcAddress");
        fixed (byte* name = "glEnable\0"u8) ((delegate* unmanaged<uint, void>)address(name))(RasterizerDiscard);
    }
}
