import { quality, text } from '#art/style.ts'
import type { NodeProps, Piece } from '#engine'
import { Btn, Check, Heading, Popup, Small, Text } from '#kit'

/** A box to tick; its words are part of what can be tapped. */
function option(key: string, words: string, x: number, y: number, color: string = text.onPaper) {
  const w = 50 + 20 * words.length
  return (
    <node name={`${key}_kuang`} w={w} h={48} x={x + w / 2} y={y}>
      <Check name="box" mark={key} x={20 - w / 2} />
      <Text text={words} color={color} ax={0} x={48 - w / 2} />
    </node>
  )
}

/** The prefab of a `SummonSettingsDialog`: what becomes of spare heroes, and when the tickets light a badge. */
export function SettingsSheet({ spare, badge, ...rest }: NodeProps & { spare: string; badge: string }): Piece {
  return (
    <Popup title="特殊设置" w={640} h={460} {...rest}>
      <Heading text="精魄转化" w={560} y={142} />
      {option('blue', '稀有英雄', -260, 86, quality(3).onPaper)}
      {option('purple', '史诗英雄', -60, 86, quality(4).onPaper)}
      {option('all', '全选', 140, 86)}
      <Small text={spare} y={38} />
      <Heading text="其他提示" w={560} y={-20} />
      {option('callRed', badge, -260, -76)}
      <Btn name="pulic_btn_yellow" text="确定" y={-170} />
    </Popup>
  )
}
