/*
 * Builds the bars that a boss fight adds to the screen: health, rage and damage. Both health bars
 * take their layers and nameplate from the same two helpers, each given the x at which the health
 * ends, so bar and portrait move together. The outermost node of each piece starts inactive and
 * shows nothing until it is switched on.
 */
import { sizes, text } from '#art/style.ts'
import type { NodeProps, Piece } from '#engine'
import { Num, Plate } from '#kit'
import { Art, Buffs, Face, Glass, Groove, Name } from './pieces.tsx'

/** A boss's health in layers, which end at x and run out to the left. */
function layers(x: number, length: number): Piece[] {
  // Shared by three layers so that they cover each other exactly. `length` is both the width at
  // the start and the full width for the progress, so a bar starts full.
  const bar = { ax: 1, x, y: 3.5, w: length, h: 17, progress: { kind: 'width', length } } as const
  return [
    <sprite name="progress0" {...bar} />,
    <Art name="progress1" frame="dk_zhandou_canying" {...bar} />,
    <sprite name="progress2" {...bar} />,
    <Art name="progress3" frame="dk_zhandou_nengliang" ax={1} x={x + 0.3} y={-9.5} w={0} h={5} />,
  ]
}

/**
 * `x` is the right end of the health: the portrait sits beyond it, while name and effects end 10
 * before it.
 */
function nameplate(x: number): Piece[] {
  return [
    <Face name="icon" w={84} x={x + 38} y={8} ring="dk_zhandou_shouling" />,
    <Name ax={1} x={x - 10} y={38} size={sizes.body} color={text.titleOnInk} />,
    <Buffs side={-1} x={x - 10} y={-21} />,
  ]
}

export function BossBar(): Piece {
  return (
    <node name="bossHp" y={300} w={580} h={84} ax={0.68} active={false}>
      <Art frame="dk_zhandou_boss" ax={1} x={106} />
      {layers(96, 380)}
      <Art name="progress4" frame="dk_zhandou_nuqi" ax={1} x={98} y={13} w={0} h={8}>
        <spine name="spine" src="effect/uiEft_shanghaitiao" />
      </Art>
      <Num name="num" x={-265} y={5.8} />
      {nameplate(96)}
      <Glass name="tip" x={88} y={-74} w={68} h={24}>
        <Num name="lab" size={sizes.tiny + 1} color={text.titleOnInk} />
      </Glass>
    </node>
  )
}

/** The boss of a duel has a bar like a hero's. */
export function DuelBossBar(): Piece {
  // The groove leaves 4 around the health at either end: it spans -230 to 178, the layers -226 to
  // 174.
  return (
    <node name="bossHp2" y={-28} w={500} h={90} active={false}>
      <Groove ax={1} x={178} w={408} h={32} />
      {layers(174, 400)}
      <Num name="num" x={-204} y={5} />
      {nameplate(174)}
    </node>
  )
}

/** The time until a boss rages, and the rage that he gathers. */
export function rageBars(): Piece[] {
  // Both bars stand on the same spot, so showing them together would lay one over the other.
  const place: NodeProps = { y: -108, active: false }
  // A function, so that each bar gets a ground of its own instead of sharing the same pieces.
  const ground = () => [<Groove w={314} h={15} />, <Num text="狂暴" color="#ffb08a" ax={1} x={-162} />]
  return [
    <node name="angry" {...place}>
      {ground()}
      <Art name="bar" frame="dk_zhandou_nuqi" ax={1} x={154} w={308} h={10} />
    </node>,
    <node name="angry2" {...place}>
      {ground()}
      <Art name="progress" frame="dk_zhandou_nuqi" mode="horizontal" fill={0} w={308} h={10} />
      <spine name="spine" src="effect/uiEft_nuqi" x={168} y={4} />
      <Buffs name="buffNode" side={-1} x={154} y={-12} />
    </node>,
  ]
}

/** The damage done to the boss of the secret realm. */
export function DamageCounter(): Piece {
  // The row "hurtNum" starts without children; its gap of -7 pulls neighbours together, so they
  // overlap by 7.
  return (
    <node name="bossHurtBg" y={-186} active={false}>
      <Plate x={10} w={360} h={46} />
      <Num text="伤害" color={text.titleOnInk} x={-96} />
      <node name="hurtNum" x={56} h={34} layout={{ kind: 'row', gap: -7, resize: true }} />
      <Art name="xinjilu" frame="bq_zhandou_xinjilu" x={136} y={32}>
        <spine name="effect" src="effect/uiEft_shanghaitiao" scale={2} />
      </Art>
    </node>
  )
}
