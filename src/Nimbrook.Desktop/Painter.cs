using System.Numerics;
using Nimbrook.Engine;

namespace Nimbrook.Desktop;

/// <summary>
/// Draws runs of quads with OpenGL. Colours are premultiplied, so an additive quad is a normal one whose alpha is 0: it adds
/// light and covers nothing, without a state change.
/// </summary>
sealed unsafe class Painter
{
    const int MostCopies = 2;                          // of a texture
    const int QuadsPerCall = 16384;                    // 4 × 16384 corners is the reach of 16-bit indices

    readonly record struct Program(uint Name, int View);

    sealed record Target(uint Frame, int Width, int Height)
    {
        public uint Limits;                            // 0 until something is painted in parts of it only
        public int Round;                              // of limits: what has its number there is painted
    }

    readonly Dictionary<int, Target> targets = [];
    readonly Program bare, plain, toning;              // for most things, for those with a colour over them, and for those in other colours: the less it can, the quicker it is without a graphics card
    readonly Vertex[] whole = new Vertex[4];
    readonly uint array, buffer;
    (int X, int Y) corner;                             // of what is drawn into, in its pixels
    Target? current;                                   // null for the window

    public Painter()
    {
        bare = Link(
            """
            #version 330 core
            layout(location=0) in vec2 position; layout(location=1) in vec2 uv;
            uniform mat3x2 view;
            out vec2 texel;
            void main()
            {
                texel = uv;
                gl_Position = vec4(view * vec3(position, 1), 0, 1);
            }
            """,
            """
            #version 330 core
            uniform sampler2D page;
            in vec2 texel;
            out vec4 result;
            void main() { result = texture(page, texel); }
            """);
        // "min" changes no colour. It keeps Mesa without a graphics card off a short way that it takes where 64 × 64 pixels hold nothing but
        // rectangles: there it mistakes the place on the page for the colour, and leaves bright squares.
        plain = Link(
            """
            #version 330 core
            layout(location=0) in vec2 position; layout(location=1) in vec2 uv; layout(location=2) in vec4 color;
            uniform mat3x2 view;
            out vec2 texel; out vec4 ink;
            void main()
            {
                texel = uv; ink = color;
                gl_Position = vec4(view * vec3(position, 1), 0, 1);
            }
            """,
            """
            #version 330 core
            uniform sampler2D page;
            in vec2 texel; in vec4 ink;
            out vec4 result;
            void main() { result = min(texture(page, texel) * ink, 1); }
            """);
        toning = Link(
            """
            #version 330 core
            layout(location=0) in vec2 position; layout(location=1) in vec2 uv; layout(location=2) in vec4 color;
            layout(location=3) in vec2 hueAndSaturation; layout(location=4) in float brightness;
            uniform mat3x2 view;
            out vec2 texel; out vec4 ink; flat out vec4 tone;
            void main()
            {
                float hue = hueAndSaturation.x * (6.2831853 / 256);
                tone = vec4(cos(hue), sin(hue), hueAndSaturation.y / 128, brightness / 4096);
                texel = uv; ink = color;
                gl_Position = vec4(view * vec3(position, 1), 0, 1);
            }
            """,
            """
            #version 330 core
            uniform sampler2D page;
            in vec2 texel; in vec4 ink; flat in vec4 tone;
            out vec4 result;
            void main()
            {
                vec4 color = texture(page, texel);
                if (tone != vec4(1, 0, 1, 1))
                {
                    const vec3 grey = vec3(0.57735027);
                    vec3 turned = color.rgb * tone.x + cross(grey, color.rgb) * tone.y + grey * dot(grey, color.rgb) * (1 - tone.x);
                    float light = dot(turned, vec3(0.299, 0.587, 0.114));
                    turned = mix(vec3(light), turned, tone.z) * tone.w;
                    float white = sqrt(max(0, tone.w - 1) / 9);   // 10 is all white; a little more than 1 already makes dark things pale
                    color.rgb = clamp(mix(turned, color.aaa, white), 0, color.a);
                }
                result = color * ink;
            }
            """);

        var indices = new ushort[QuadsPerCall * 6];
        for (int i = 0, v = 0; i < indices.Length; v += 4)
            foreach (int corner in (ReadOnlySpan<int>)[0, 1, 2, 2, 1, 3]) indices[i++] = (ushort)(v + corner);

        uint a, b, e;
        Gl.GenVertexArrays(1, &a); Gl.BindVertexArray(array = a);
        Gl.GenBuffers(1, &b); Gl.BindBuffer(Gl.ArrayBuffer, buffer = b);
        Gl.GenBuffers(1, &e); Gl.BindBuffer(Gl.ElementArrayBuffer, e);
        fixed (ushort* p = indices) Gl.BufferData(Gl.ElementArrayBuffer, indices.Length * 2, p, Gl.StaticDraw);
        Gl.VertexAttribPointer(0, 2, Gl.Float, 0, sizeof(Vertex), (void*)0);
        Gl.VertexAttribPointer(1, 2, Gl.UnsignedShort, 1, sizeof(Vertex), (void*)8);
        Gl.VertexAttribPointer(2, 4, Gl.UnsignedByte, 1, sizeof(Vertex), (void*)12);
        Gl.VertexAttribPointer(3, 2, Gl.UnsignedByte, 0, sizeof(Vertex), (void*)16);
        Gl.VertexAttribPointer(4, 1, Gl.UnsignedShort, 0, sizeof(Vertex), (void*)18);
        for (uint i = 0; i < 5; i++) Gl.EnableVertexAttribArray(i);

        Gl.Enable(Gl.Blend);
        Gl.BlendFunc(Gl.One, Gl.OneMinusSrcAlpha);
        Gl.Enable(Gl.ScissorTest);
        Gl.PixelStorei(Gl.PackAlignment, 1);
        Gl.PixelStorei(Gl.UnpackAlignment, 1);
    }

    static Program Link(string vertex, string fragment)
    {
        uint program = Gl.Program(vertex, fragment);
        fixed (byte* name = "view\0"u8) return new(program, Gl.GetUniformLocation(program, name));
    }

    public int CreateTexture(int width, int height, ReadOnlySpan<byte> pixels)
    {
        int texture = CreateTexture();
        Resize(texture, width, height, 0);
        Write(texture, 0, 0, 0, width, height, pixels);
        return texture;
    }

    static int CreateTexture()
    {
        uint texture;
        Gl.GenTextures(1, &texture);
        Gl.BindTexture(Gl.Texture2D, texture);
        Gl.TexParameteri(Gl.Texture2D, Gl.MagFilter, (int)Gl.Linear);
        Gl.TexParameteri(Gl.Texture2D, Gl.WrapS, (int)Gl.ClampToEdge);
        Gl.TexParameteri(Gl.Texture2D, Gl.WrapT, (int)Gl.ClampToEdge);
        return (int)texture;
    }

    /// <summary>What it was before keeps its room as long as one of its copies is left.</summary>
    public void Resize(int texture, int width, int height, int copies)
    {
        Gl.BindTexture(Gl.Texture2D, (uint)texture);
        Gl.TexParameteri(Gl.Texture2D, Gl.MaxLevel, copies);   // first, so that the driver makes room for all of them at once
        Gl.TexParameteri(Gl.Texture2D, Gl.MinFilter, (int)(copies > 0 ? Gl.LinearMipmapLinear : Gl.Linear));
        for (int copy = 0; copy <= MostCopies; copy++)
        {
            var (across, down) = copy <= copies ? (width >> copy, height >> copy) : default;
            Gl.TexImage2D(Gl.Texture2D, copy, (int)Gl.Rgba, across, down, 0, Gl.Bgra, Gl.UnsignedByte, null);
        }
    }

    public void Write(int texture, int copy, int x, int y, int width, int height, ReadOnlySpan<byte> pixels)
    {
        Gl.BindTexture(Gl.Texture2D, (uint)texture);
        fixed (byte* p = pixels) Gl.TexSubImage2D(Gl.Texture2D, copy, x, y, width, height, Gl.Bgra, Gl.UnsignedByte, p);
    }

    public int CreateTarget(int width, int height, bool isSmooth)
    {
        int texture = CreateTexture();
        Resize(texture, width, height, 0);
        if (!isSmooth)
        {
            Gl.TexParameteri(Gl.Texture2D, Gl.MinFilter, (int)Gl.Nearest);
            Gl.TexParameteri(Gl.Texture2D, Gl.MagFilter, (int)Gl.Nearest);
        }
        uint frame;
        Gl.GenFramebuffers(1, &frame);
        Gl.BindFramebuffer(Gl.Framebuffer, frame);
        Gl.FramebufferTexture2D(Gl.Framebuffer, Gl.ColorAttachment, Gl.Texture2D, (uint)texture, 0);
        targets[texture] = new(frame, width, height);
        DrawInto(texture, new Color(0, 0, 0, 0), default);
        return texture;
    }

    /// <summary>A quarter of the memory of other textures: red stands for all that is in a white pixel.</summary>
    public int CreateMask(int width, int height)
    {
        int texture = CreateTexture();
        Gl.TexParameteri(Gl.Texture2D, Gl.MinFilter, (int)Gl.Linear);
        for (uint channel = 0; channel < 4; channel++) Gl.TexParameteri(Gl.Texture2D, Gl.FirstSwizzle + channel, (int)Gl.Red);
        fixed (byte* p = new byte[width * height]) Gl.TexImage2D(Gl.Texture2D, 0, (int)Gl.R8, width, height, 0, Gl.Red, Gl.UnsignedByte, p);
        return texture;
    }

    public void Write(int mask, int x, int y, int width, int height, ReadOnlySpan<byte> pixels)
    {
        Gl.BindTexture(Gl.Texture2D, (uint)mask);
        fixed (byte* p = pixels) Gl.TexSubImage2D(Gl.Texture2D, 0, x, y, width, height, Gl.Red, Gl.UnsignedByte, p);
    }

    public void Delete(int texture)
    {
        uint name = (uint)texture;
        Gl.DeleteTextures(1, &name);
        if (!targets.Remove(texture, out var target)) return;

        uint frame = target.Frame, limits = target.Limits;
        Gl.DeleteFramebuffers(1, &frame);
        if (limits != 0) Gl.DeleteRenderbuffers(1, &limits);
    }

    /// <summary>Has the following go into a target, or into the given place of the window when it is 0.</summary>
    public void DrawInto(int target, Color? clear, (int X, int Y, int Width, int Height) picture)
    {
        if (targets.TryGetValue(target, out current)) picture = (0, 0, current.Width, current.Height);
        Gl.BindFramebuffer(Gl.Framebuffer, current?.Frame ?? 0);
        Gl.Disable(Gl.StencilTest);
        Gl.Viewport(picture.X, picture.Y, picture.Width, picture.Height);
        corner = (picture.X, picture.Y);
        if (clear is not { } color) return;

        Gl.Disable(Gl.ScissorTest);                    // the bars beside the picture are cleared with it
        Gl.ClearColor(color.R * color.A, color.G * color.A, color.B * color.A, color.A);
        Gl.Clear(Gl.ColorBufferBit);
        Gl.Enable(Gl.ScissorTest);
    }

    /// <summary>Fills these quads of a target. Until something else is drawn into, nothing beside them changes.</summary>
    public void DrawOnlyIn(ReadOnlySpan<Vertex> quads, int texture)
    {
        var target = current!;
        if (target.Limits == 0)
        {
            uint limits;
            Gl.GenRenderbuffers(1, &limits);
            Gl.BindRenderbuffer(Gl.Renderbuffer, target.Limits = limits);
            Gl.RenderbufferStorage(Gl.Renderbuffer, Gl.Depth24Stencil8, target.Width, target.Height);
            Gl.FramebufferRenderbuffer(Gl.Framebuffer, Gl.DepthStencilAttachment, Gl.Renderbuffer, limits);
        }
        Gl.Scissor(0, 0, target.Width, target.Height);
        if (target.Round % 255 == 0) Gl.Clear(Gl.StencilBufferBit);
        int number = target.Round++ % 255 + 1;

        Gl.Enable(Gl.StencilTest);
        Gl.StencilFunc(Gl.Always, number, 255);
        Gl.StencilOp(Gl.Keep, Gl.Keep, Gl.Replace);
        Gl.Disable(Gl.Blend);
        Draw(quads, [new Batch(texture, 0, quads.Length / 4, 0, 0, target.Width, target.Height)], Matrix3x2.Identity);
        Gl.Enable(Gl.Blend);
        Gl.StencilFunc(Gl.Equal, number, 255);
        Gl.StencilOp(Gl.Keep, Gl.Keep, Gl.Keep);
    }

    public void Draw(ReadOnlySpan<Vertex> quads, ReadOnlySpan<Batch> batches, Matrix3x2 view)
    {
        if (batches.IsEmpty) return;
        Upload(quads);
        Program used = default;
        foreach (ref readonly var batch in batches)
        {
            var fitting = Fitting(quads.Slice(batch.FirstQuad * 4, batch.Quads * 4));
            if (used != fitting) Use(used = fitting, view);
            Gl.BindTexture(Gl.Texture2D, (uint)batch.Texture);
            Gl.Scissor(corner.X + batch.ClipX, corner.Y + batch.ClipY, batch.ClipWidth, batch.ClipHeight);
            DrawQuads(batch.FirstQuad, batch.Quads);
        }
    }

    /// <summary>Puts a target into the given place of the window, between black bars.</summary>
    public void Show(int target, (int X, int Y, int Width, int Height) picture)
    {
        DrawInto(0, new Color(0, 0, 0), picture);
        Blur.Put(whole, default, 1);
        Gl.Disable(Gl.Blend);                          // without a graphics card it is only copied then
        Draw(whole, [new Batch(target, 0, 1, 0, 0, picture.Width, picture.Height)], Matrix3x2.Identity);
        Gl.Enable(Gl.Blend);
    }

    void Upload(ReadOnlySpan<Vertex> quads)
    {
        Gl.BindVertexArray(array);
        Gl.BindBuffer(Gl.ArrayBuffer, buffer);
        // A fresh store each time: the driver keeps the old one until its draws are done and we never wait for it.
        fixed (Vertex* p = quads) Gl.BufferData(Gl.ArrayBuffer, quads.Length * sizeof(Vertex), p, Gl.StreamDraw);
    }

    static void Use(Program program, Matrix3x2 view)
    {
        Gl.UseProgram(program.Name);
        Gl.UniformMatrix3x2fv(program.View, 1, 0, (float*)&view);
    }

    static void DrawQuads(int from, int count)
    {
        for (int first = 0; first < count; first += QuadsPerCall)
            Gl.DrawElementsBaseVertex(Gl.Triangles, Math.Min(QuadsPerCall, count - first) * 6, Gl.UnsignedShort, null, (from + first) * 4);
    }

    /// <summary>The least that these need.</summary>
    Program Fitting(ReadOnlySpan<Vertex> quads)
    {
        uint colors = uint.MaxValue;
        for (int i = 0; i < quads.Length; i++)
        {
            if (quads[i].Effect != Material.NoEffect) return toning;
            colors &= quads[i].Color;
        }
        return colors == uint.MaxValue ? bare : plain;
    }

    /// <summary>The pixels from the upper line down.</summary>
    public void Read(int target, Span<byte> pixels, (int X, int Y, int Width, int Height) picture)
    {
        if (targets.TryGetValue(target, out var own)) picture = (0, 0, own.Width, own.Height);
        Gl.BindFramebuffer(Gl.Framebuffer, own?.Frame ?? 0);
        int line = picture.Width * 4;
        fixed (byte* p = pixels)
            for (int y = 0; y < picture.Height; y++)
                Gl.ReadPixels(picture.X, picture.Y + picture.Height - 1 - y, picture.Width, 1, Gl.Rgba, Gl.UnsignedByte, p + y * line);
    }

    /// <summary>Looks at some lines at a time, until one has a pixel that covers less.</summary>
    public bool Covers(int target, float least)
    {
        const int Lines = 16;
        uint leastPixel = (uint)(least * 255) << 24;   // alpha is in the highest byte
        var (frame, width, height) = targets[target];
        var pixels = new uint[width * Lines];
        Gl.BindFramebuffer(Gl.Framebuffer, frame);
        for (int y = 0; y < height; y += Lines)
        {
            int lines = Math.Min(Lines, height - y);
            fixed (uint* p = pixels) Gl.ReadPixels(0, y, width, lines, Gl.Rgba, Gl.UnsignedByte, p);
            if (pixels.AsSpan(0, width * lines).ContainsAnyExceptInRange(leastPixel, uint.MaxValue)) return false;
        }
        return true;
    }
}
