/*
 * Lays out the reward preview with a caption over a sideways list; SIZE goes to both panel and
 * close button to keep them aligned.
 */
import { Backdrop, Close, List, Panel, Text } from '#kit'
import { RewardPreview } from '#modules/tips/RewardPreview.ts'

const SIZE = [580, 300] as const

export default (
  <node use={RewardPreview}>
    <Backdrop />
    <Panel title="奖励预览" w={SIZE[0]} h={SIZE[1]} />
    <Text name="lb_2" w={520} h={32} fit="shrink" y={66} />
    <List sideways w={540} h={110} y={-34} gap={14} margin={12} />
    <Close of={SIZE} />
  </node>
)
