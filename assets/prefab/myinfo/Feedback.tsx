/*
 * Lays out the feedback form: a caption, a multiline field and the submit button. The caption
 * starts at x -340, the left edge of the 680-wide field.
 */
import { Backdrop, Btn, Close, field, Panel, Text } from '#kit'
import { Feedback } from '#modules/myinfo/Feedback.ts'

const SIZE = [760, 540] as const

export default (
  <node use={Feedback}>
    <Backdrop />
    <Panel title="反馈" w={SIZE[0]} h={SIZE[1]} />
    <Text text="问题描述：" bold ax={0} x={-340} y={184} />
    {field({ w: 680, h: 310, y: 4, multiline: true, placeholder: '请详细描述问题细节 ( 字数不小于10字 )' })}
    <Btn name="btnPush" text="提交" y={-206} />
    <Close of={SIZE} />
  </node>
)
