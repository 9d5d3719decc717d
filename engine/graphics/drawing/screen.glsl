out vec2 at;

void main()
{
    gl_Position = vec4(screenCorner(), 0.0, 1.0);
    at = gl_Position.xy * 0.5 + 0.5;
}
