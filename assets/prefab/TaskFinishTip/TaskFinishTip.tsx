/*
 * Lays out the banner that announces a finished task: a tick over an effect on the left, a fixed
 * title and the task's name, whose text here is a placeholder.
 */
import { sizes, text } from '#art/style.ts'
import { Text } from '#kit'

export default (
  <node y={296}>
    <sprite src="ui/public#dk_common_tips" mode="sliced" w={440} h={80} />
    <spine name="uiEft_rwwc" src="effect/uiEft_rwwc" x={-150} />
    <sprite src="ui/public#img_common_gou" x={-150} scale={1.3} />
    <Text name="title" text="任务完成" size={sizes.large} bold color={text.titleOnInk} ax={0} x={-110} y={16} />
    <Text name="name" text="登录游戏" on="ink" ax={0} x={-110} y={-16} />
  </node>
)
