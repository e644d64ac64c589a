/*
 * Draws a fixed panel: three hero cards on the left, and on the right one column with a treasure
 * slot above a creature slot. Both slots have a hidden locked look at the same spot, so whoever
 * fills the panel switches between lock and content by node name. Names such as "icon" and "item"
 * repeat inside it, so a part has to be looked up through its own parent.
 */
import type { NodeProps, Piece } from '#engine'
import { Heading } from './grounds.tsx'
import { Stars } from './items.tsx'
import { Num, Small } from './texts.tsx'

const CARD = { w: 130, h: 184 } as const
const SLOT = { w: 72, h: 72 } as const
const SLOTS_X = 204
const EMPTY = { src: 'ui/public#dk_common_tiaomu', mode: 'sliced' } as const

/**
 * `n` counts from 1, and x comes out as -212, -70 and 72: the cards are 130 wide, which leaves
 * gaps of 12. The hero's picture lies between two layers of card size, so their order matters.
 */
const position = (n: number) => (
  <sprite name={`pos${n}`} {...EMPTY} {...CARD} x={142 * n - 354} y={-20}>
    <node name="item">
      <sprite name="dk_yxlb_yxkp" mode="sliced" {...CARD} />
      <sprite name="img" w={120} h={120} y={25} />
      <sprite name="dk_yxlb_yxkp2" mode="sliced" {...CARD} />
      <sprite src="ui/HeroList#dk_yxlb_mingzi" mode="sliced" w={118} h={52} y={-60} />
      <sprite name="imgRacial" w={28} h={28} x={-44} y={70} />
      <sprite name="job" w={26} h={26} x={-44} y={41} />
      <Num name="lb_1" y={-48} />
      <Stars frame="img_common_starda" scale={0.5} y={-72} />
    </node>
  </sprite>
)

/**
 * It starts hidden, and `y` must equal that of the slot it stands for: 36 for the treasure, -76
 * for the creature.
 */
const lock = (name: string, y: number) => (
  <sprite name={name} {...EMPTY} {...SLOT} x={SLOTS_X} y={y} active={false}>
    <sprite src="ui/public#dk_common_suo1" w={36} h={36} />
  </sprite>
)

/** A player's strongest team, 560 by 230: three heroes, a treasure and a creature. `showTeam` fills it. */
export function TeamCards(props: NodeProps): Piece {
  return (
    <node name="zxzr" w={560} h={230} {...props}>
      <Heading text="最强阵容" w={560} y={100} />
      {[1, 2, 3].map(position)}
      {lock('lock1', 36)}
      <node name="gubao" x={SLOTS_X} y={36}>
        <sprite name="qualityBg" {...SLOT} />
        <sprite name="icon" w={60} h={60} />
        <Stars frame="img_common_starda" scale={0.36} y={-30} />
      </node>
      <Small text={'神\n器'} x={SLOTS_X + 56} y={36} />
      {lock('lock2', -76)}
      <node name="creatur" x={SLOTS_X} y={-76}>
        <sprite name="quality" {...SLOT} />
        <sprite name="icon" w={60} h={60} />
      </node>
      <Small text={'灵\n兽'} x={SLOTS_X + 56} y={-76} />
    </node>
  )
}
