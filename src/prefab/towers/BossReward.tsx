/*
 * Lays out a button run by `BossRewardButton`: a glow that starts hidden, an empty cell, a
 * progress bar and a red dot.
 */
import type { NodeProps, Piece } from '#engine'
import { Num, Progress, RedDot } from '#kit'
import { BossRewardButton } from '#modules/guixu/BossRewardButton.ts'

/** The way to a tower's next boss reward, 110 by 140. */
export function BossReward(props: NodeProps): Piece {
  // `props` come last, so a caller's values replace these.
  return (
    <node name="btn_boss_reward" w={110} h={140} use={BossRewardButton} button {...props}>
      <spine name="glow" src="effect/uiEft_guixu_lingqu" animation="animation" loop y={18} active={false} />
      <node name="cell" y={18} scale={0.8} />
      <Progress w={104} h={20} tone="gold" text="" y={-34} />
      <Num text="首领奖励" y={-58} />
      <RedDot of={[90, 100]} />
    </node>
  )
}
