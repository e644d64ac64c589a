import 'pixi.js/filters'
import { defaultFilterVert, Filter, GlProgram, Rectangle } from 'pixi.js'
import type { Effect } from '#engine'
import { density } from './prints.ts'
import type { View } from './View.ts'

/** What each effect makes of a pixel; `uAmount` says how strong it is, `at(x, y)` is the pixel so many units away. */
const looks: Readonly<Record<Effect['kind'], string>> = {
  blur: `
    vec4 sum = vec4(0.0);
    for (int y = -3; y <= 3; y++) for (int x = -3; x <= 3; x++) sum += at(vec2(x, y) * uAmount / 3.0);
    finalColor = sum / 49.0;`,
  // a ring of light around the outline
  glow: `
    float near = 0.0;
    for (int i = 0; i < 24; i++) {
      float turn = float(i) * 2.3999;
      near += at(vec2(cos(turn), sin(turn)) * uAmount * 16.0 * sqrt((float(i) + 0.5) / 24.0)).a;
    }
    vec4 color = at(vec2(0.0));
    finalColor = color + vec4(0.031, 0.753, 0.91, 1.0) * min(1.0, near / 12.0) * (1.0 - color.a);`,
  // spots burn away one after the other, each with a glowing rim
  dissolve: `
    vec4 color = at(vec2(0.0));
    float left = spots(vTextureCoord * uInputSize.xy / uUnit / 14.0) - uAmount * 1.1 + 0.1;
    float rim = (1.0 - smoothstep(0.0, 0.1, left)) * step(0.001, uAmount);
    vec3 fire = mix(vec3(1.0, 0.0, 0.0), vec3(1.0, 1.0, 0.0), smoothstep(0.0, 0.1, left));
    finalColor = vec4(mix(color.rgb, fire * color.a, rim), color.a) * step(0.0, left);`,
  oldPhoto: `
    vec4 color = at(vec2(0.0));
    float light = dot(color.rgb, vec3(0.299, 0.587, 0.114));
    finalColor = vec4(mix(color.rgb, light * vec3(1.07, 0.86, 0.62), uAmount), color.a);`,
  saturation: `
    vec4 color = at(vec2(0.0));
    float light = dot(color.rgb, vec3(0.299, 0.587, 0.114));
    finalColor = vec4(clamp(mix(color.rgb, vec3(light), uAmount), 0.0, color.a), color.a);`,
}

const fragment = (look: string) => `
in vec2 vTextureCoord;
out vec4 finalColor;
uniform sampler2D uTexture;
uniform vec4 uInputSize;
uniform vec4 uInputClamp;
uniform float uAmount;
uniform float uUnit;

vec4 at(vec2 way) {
  return texture(uTexture, clamp(vTextureCoord + way * uUnit * uInputSize.zw, uInputClamp.xy, uInputClamp.zw));
}

float dice(vec2 cell) {
  return fract(sin(dot(cell, vec2(12.9898, 78.233))) * 43758.5453);
}

float spots(vec2 place) {
  vec2 cell = floor(place);
  vec2 part = smoothstep(0.0, 1.0, place - cell);
  float low = mix(dice(cell), dice(cell + vec2(1.0, 0.0)), part.x);
  float high = mix(dice(cell + vec2(0.0, 1.0)), dice(cell + vec2(1.0, 1.0)), part.x);
  return mix(low, high, part.y);
}

void main(void) {
  ${look}
}
`

/** Room around a node into which its effect may reach, in units. */
const REACH = 20

class EffectFilter extends Filter {
  readonly kind: Effect['kind']

  constructor(kind: Effect['kind']) {
    super({
      glProgram: GlProgram.from({ name: kind, vertex: defaultFilterVert, fragment: fragment(looks[kind]) }),
      resources: { effect: { uAmount: { value: 0, type: 'f32' }, uUnit: { value: 1, type: 'f32' } } },
    })
    this.kind = kind
  }
}
