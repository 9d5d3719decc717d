#ifdef VERTEX
out vec3 way;

void main()
{
    vec2 at = screenCorner();
    way = mat3(skyView) * (viewForward.xyz + at.x * viewRight.xyz + at.y * viewUp.xyz);
    gl_Position = vec4(at, 1.0, 1.0);
}
#endif

#ifdef FRAGMENT
uniform samplerCube sky;

in vec3 way;
out vec4 result;

void main()
{
    // a brighter sun would outshine what flies before it, and a white one has no colour
    vec3 light = toLinear(texture(sky, way).rgb * skyTint.rgb);
    result = vec4(light * 2.0 / max(2.0, max(light.r, max(light.g, light.b))), 1.0);
}
#endif
