import { sizes } from '#art/style.ts'
import type { NodeProps, Piece } from '#engine'
import { Num, Row, Text } from '#kit'
import { CommonRankRewardItem } from '#modules/tips/CommonRankRewardItem.ts'

// What the windows of the arena, the competition and the sages share.

export const IN_ROW = { kind: 'row', gap: 4, across: 'center', resize: true } as const

/** Combat power with its swords, in the label "power". */
export function Power({ on = 'ink', ...rest }: NodeProps & { on?: 'ink' | 'paper' }): Piece {
  return (
    <node name="fight" h={28} layout={IN_ROW} {...rest}>
      <sprite src="ui/public#icon_common_zhanli" w={24} h={24} />
      {on === 'ink' ? <Num name="power" size={sizes.body} /> : <Text name="power" bold />}
    </node>
  )
}

/** A round place for a treasure or a creature, and its cover while it is empty. */
export const roundPlace = [
  <sprite src="ui/public#dk_common_touxiang" w={86} h={86} />,
  <sprite name="dk_common_yuaniconmh" src="ui/public#dk_common_yuaniconmh" w={82} h={82} />,
]

const REWARDS = { kind: 'row', gap: 10, across: 'center', resize: true, scaled: true } as const
const RANKS_X = -0.42

/** The ranks that share a reward, and the reward. */
export function RankRewardRow({ w, h = 90 }: { w: number; h?: number }): Piece {
  return (
    <Row w={w} h={h} use={CommonRankRewardItem}>
      <sprite name="icon_rank" x={w * RANKS_X} />
      <Text name="lab_rank" size={sizes.large} bold x={w * RANKS_X} />
      <node name="content" h={70} ax={0} x={w * RANKS_X + 90} layout={REWARDS} />
    </Row>
  )
}
