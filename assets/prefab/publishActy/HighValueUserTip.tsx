/*
 * Lays out the customer service popup: a picture on the left, a message wrapped at 400 beside it
 * and one button below, with SIZE shared by the panel and its close button.
 */
import { sizes } from '#art/style.ts'
import { Backdrop, Btn, Close, Panel, Text } from '#kit'
import { HighValueUserTip } from '#modules/publishActy/HighValueUserTip.ts'

const SIZE = [680, 380] as const

export default (
  <node use={HighValueUserTip}>
    <Backdrop />
    <Panel title="专属客服" w={SIZE[0]} h={SIZE[1]} />
    <sprite src="ui/publishActy#img_kefu" x={-210} y={20} />
    <Text
      text="添加您的专属客服，为您提供一对一专属服务，领取属于您的定制福利!"
      size={sizes.large}
      lineHeight={38}
      align="left"
      fit="wrap"
      w={400}
      x={90}
      y={20}
    />
    <Btn name="btnAdd" text="立即添加" y={-122} />
    <Close of={SIZE} />
  </node>
)
