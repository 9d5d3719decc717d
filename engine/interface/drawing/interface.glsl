uniform vec2 pixel; // the size of one, where the picture goes from -1 to 1

#ifdef VERTEX
layout(location = 0) in vec2 place;
layout(location = 1) in vec3 cell;
layout(location = 2) in vec4 tint;

out vec3 at;
out vec4 color;

void main()
{
    at = cell;
    color = clamp(tint, 0.0, 1.0);
    color.rgb *= color.a;
    gl_Position = vec4(place * pixel - 1.0, 0.0, 1.0);
}
#endif

#ifdef FRAGMENT
uniform sampler2DArray atlas;

in vec3 at;
in vec4 color;
out vec4 result;

void main()
{
    result = texture(atlas, at) * color;
}
#endif
