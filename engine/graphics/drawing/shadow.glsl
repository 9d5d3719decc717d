#ifdef VERTEX
layout(location = 0) in vec3 position;
layout(location = 4) in vec4 rowX;
layout(location = 5) in vec4 rowY;
layout(location = 6) in vec4 rowZ;

void main()
{
    vec4 p = vec4(position, 1.0);
    gl_Position = shadowView * vec4(dot(rowX, p), dot(rowY, p), dot(rowZ, p), 1.0);
}
#endif

#ifdef FRAGMENT
void main() { }
#endif
