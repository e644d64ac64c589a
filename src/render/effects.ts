/*
 * Gives a view one shader filter that matches its effect, or takes the filter away. The source of
 * each filter is a shared frame of helper functions with the look of one kind set into it. On each
 * call, wear keeps or replaces the filter, hands it the current strength and density, and measures
 * the area it has to cover. The view's parts must be in place before that, since the area comes
 * from their corners.
 */
import {
  Bounds,
  defaultFilterVert,
  extensions,
  Filter,
  FilterPipe,
  FilterSystem,
  GlProgram,
  Rectangle,
  UniformGroup,
} from 'pixi.js'
import type { Effect } from '#engine'
import { density } from './prints.ts'
import type { View } from './View.ts'

/** How far the strongest glow reaches, in units. */
const GLOW = 16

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
      near += at(vec2(cos(turn), sin(turn)) * uAmount * ${GLOW}.0 * sqrt((float(i) + 0.5) / 24.0)).a;
    }
    vec4 color = at(vec2(0.0));
    finalColor = color + vec4(0.031, 0.753, 0.91, 1.0) * min(1.0, near / 12.0) * (1.0 - color.a);`,
  // spots burn away one after the other, each with a glowing rim
  dissolve: `
    vec4 color = at(vec2(0.0));
    float left = spots(vTextureCoord * uInputSize.xy / uUnit / 14.0) - uAmount * 1.1 + 0.1;
    float heat = 1.0 - smoothstep(0.0, 0.1, left);
    finalColor = vec4(mix(color.rgb, vec3(1.0, 1.0 - heat, 0.0) * color.a, heat), color.a) * step(0.0, left);`,
  oldPhoto: `
    vec4 color = at(vec2(0.0));
    float light = dot(color.rgb, vec3(0.299, 0.587, 0.114));
    finalColor = vec4(mix(color.rgb, light * vec3(1.07, 0.86, 0.62), uAmount), color.a);`,
  saturation: `
    vec4 color = at(vec2(0.0));
    float light = dot(color.rgb, vec3(0.299, 0.587, 0.114));
    finalColor = vec4(clamp(mix(color.rgb, vec3(light), uAmount), 0.0, color.a), color.a);`,
}

/**
 * Distances passed to at() are in units: uUnit turns them into pixels and uInputSize.zw into
 * shares of the texture. The clamp keeps far samples inside the part of the texture that holds
 * this view's picture.
 */
const fragment = (look: string) => `
in vec2 vTextureCoord;
out vec4 finalColor;
uniform sampler2D uTexture;
uniform highp vec4 uInputSize;
uniform highp vec4 uInputClamp;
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

type Values = UniformGroup<{ uAmount: { value: number; type: 'f32' }; uUnit: { value: number; type: 'f32' } }>

/**
 * Each filter has uniforms of its own, so two views can wear the same kind at different strengths.
 * The kind is kept so that wear can tell whether a filter still fits.
 */
class EffectFilter extends Filter {
  readonly kind: Effect['kind']
  readonly values: Values

  constructor(kind: Effect['kind']) {
    const glProgram = GlProgram.from({ name: kind, vertex: defaultFilterVert, fragment: fragment(looks[kind]) })
    const values: Values = new UniformGroup({ uAmount: { value: 0, type: 'f32' }, uUnit: { value: 1, type: 'f32' } })
    super({ glProgram, resources: { values } })
    this.kind = kind
    this.values = values
  }
}

/** Gives a view, as it was just drawn, the look of its effect. */
export function wear(view: View, effect: Effect | undefined): void {
  // An amount of 0 counts as no effect, which spares the view a filter pass.
  if (!effect?.amount) {
    if (view.filters?.length) view.filters = []
    return
  }
  // A filter of the same kind is used again, so a changing amount only updates uniforms and builds
  // no new filter.
  const worn = view.filters?.[0]
  const filter = worn instanceof EffectFilter && worn.kind === effect.kind ? worn : new EffectFilter(effect.kind)
  if (filter !== worn) view.filters = [filter]
  filter.values.uniforms.uAmount = effect.amount
  filter.values.uniforms.uUnit = density.value
  // Only blur and glow draw beyond the outline. Blur samples up to 3 * uAmount / 3 units away
  // along each axis, so its reach is the amount itself; a glow of 0.5 needs 0.5 * 16 = 8 units.
  // Without this edge the soft rim would be cut off.
  const reach = (effect.kind === 'blur' ? 1 : effect.kind === 'glow' ? GLOW : 0) * Math.abs(effect.amount)
  view.filterArea = areaOf(view).pad(reach)
}

/** What the parts of a view cover. */
function areaOf({ parts }: View): Rectangle {
  const bounds = new Bounds()
  for (const { positions } of parts) bounds.addVertexData(positions, 0, positions.length)
  const { x, y, width, height } = bounds
  return new Rectangle(x, y, width, height)
}

extensions.add(FilterSystem, FilterPipe)
