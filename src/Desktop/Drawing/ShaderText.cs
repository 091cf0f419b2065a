namespace Desktop.Drawing;

/// <summary>
/// One shader draws nearly everything, so that quads of all kinds share a batch. Textures have their alpha multiplied in;
/// a vertex colour without alpha then adds light instead of covering, and parts above 1 brighten.
/// </summary>
static class ShaderText
{
    public const string Vertices = """
        #version 330
        layout(location = 0) in vec2 position;
        layout(location = 1) in vec2 texturePoint;
        layout(location = 2) in vec4 color;
        uniform vec2 halfView;
        out vec2 point;
        out vec4 tint;
        void main()
        {
            point = texturePoint;
            tint = color;
            gl_Position = vec4(position / halfView, 0.0, 1.0);
        }
        """;

    // the bias keeps pictures that are drawn smaller than they are crisp
    public const string Pixels = """
        #version 330
        in vec2 point;
        in vec4 tint;
        uniform sampler2D picture;
        out vec4 result;
        void main()
        {
            result = texture(picture, point, -0.6) * tint;
        }
        """;

    /// <summary>Draws what is shown without its colours.</summary>
    public const string GrayPixels = """
        #version 330
        in vec2 point;
        in vec4 tint;
        uniform sampler2D picture;
        out vec4 result;
        void main()
        {
            vec4 texel = texture(picture, point, -0.6);
            result = vec4(vec3(dot(texel.rgb, vec3(0.299, 0.587, 0.114))), texel.a) * tint;
        }
        """;
}
