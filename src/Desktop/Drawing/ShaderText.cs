namespace Desktop.Drawing;

/// <summary>
/// One shader draws everything, so that quads of all kinds share a batch. Textures have their alpha multiplied in;
/// a vertex colour without alpha then adds light instead of covering, and parts above 1 brighten.
/// </summary>
static class ShaderText
{
    public const string Vertices = """
        #version 330
        in vec2 position;
        in vec2 texturePoint;
        in vec4 color;
        in float gray;
        uniform vec2 halfView;
        out vec2 point;
        out vec4 tint;
        out float grayness;
        void main()
        {
            point = texturePoint;
            tint = color;
            grayness = gray;
            gl_Position = vec4(position / halfView, 0.0, 1.0);
        }
        """;

    // the bias keeps pictures that are drawn smaller than they are crisp
    public const string Pixels = """
        #version 330
        in vec2 point;
        in vec4 tint;
        in float grayness;
        uniform sampler2D picture;
        out vec4 result;
        void main()
        {
            vec4 texel = texture(picture, point, -0.6);
            float light = dot(texel.rgb, vec3(0.299, 0.587, 0.114));
            result = vec4(mix(texel.rgb, vec3(light), grayness), texel.a) * tint;
        }
        """;
}
