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
    result = vec4(toLinear(texture(sky, way).rgb * skyTint.rgb), 1.0);
}
#endif
