/*
 * Builds the markers at the top of a fight: ways with an arrow, a count of enemies, match marks
 * and a comparison of races. Every group starts hidden. The two ways share `track` and `arrow`,
 * which both begin at `START`, so bar and arrow set out from the same point.
 */
import { sizes, text } from '#art/style.ts'
import type { Piece } from '#engine'
import { Num } from '#kit'
import { Art, Glass, Groove } from './pieces.tsx'

const LENGTH = 340
const START = -LENGTH / 2

/**
 * The bar is anchored at its left end and has no width yet, so widening it to `LENGTH` fills the
 * way rightwards. The groove shows 3 beyond each end.
 */
const track = (): Piece[] => [
  <Groove w={LENGTH + 6} h={15} />,
  <Art name="bar" frame="dk_zhandou_nengliang" ax={0} x={START} w={0} h={9} />,
]
const arrow = () => <Art name="jian" frame="icon_zhandou_jiantou" x={START} />

/** The waves of a fight as marks along a way. */
export function WaveBar(): Piece {
  // The mask reaches 28 past both ends of the way, so that marks standing there aren't cut in
  // half.
  return (
    <node name="wavePro" y={-6} active={false}>
      {track()}
      <Art name="icon" frame="icon_zhandou_xiaoguai" active={false} />
      <node name="mask" w={LENGTH + 56} h={70} mask>
        <node name="node">
          <node name="waveNode" x={START} />
        </node>
      </node>
      {arrow()}
    </node>
  )
}

/** The way to a boss who waits. */
export function BossWay(): Piece {
  return (
    <node name="bosspro" y={324} active={false}>
      {track()}
      <Art frame="icon_zhandou_boss" x={-START + 14} />
      {arrow()}
    </node>
  )
}

export function KillCount(): Piece {
  // This bar has its full width at once and a fill mode instead, so it needs no left anchor.
  return (
    <node name="killPro" y={-6} active={false}>
      <Groove w={LENGTH + 6} h={24} />
      <Art name="pro" frame="dk_zhandou_xuetiaohong" mode="horizontal" w={LENGTH} h={18} />
      <Art frame="icon_zhandou_xiaoguai" x={START - 8} scale={1.3} />
      <Num text="剩余敌人" ax={0} x={START + 22} size={sizes.tiny} color={text.titleOnInk} />
      <Num name="num" />
    </node>
  )
}

/** The matches of a series that are over. */
export function MatchMarks(): Piece {
  // `place` gives name, position and numeral together: 1 makes "match3" at x 50 with 三. The
  // numeral's z of -1 keeps it beneath the mark.
  return (
    <node name="multiResult" y={-58} active={false}>
      {[-1, 0, 1].map(place => (
        <Glass name={`match${place + 2}`} x={place * 50} w={44} h={44}>
          <sprite name="mark" />
          <Num text={'一二三'.charAt(place + 1)} color={text.softOnInk} z={-1} />
        </Glass>
      ))}
    </node>
  )
}

/** Which race of a duel has the upper hand. */
export function Restraint(): Piece {
  return (
    <Glass name="kezhi" y={-66} w={176} h={52} active={false}>
      <sprite name="icon1" x={-60} />
      <sprite name="jiantou" />
      <sprite name="icon2" x={60} />
    </Glass>
  )
}
