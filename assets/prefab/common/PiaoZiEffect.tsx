import { sizes, text } from '#art/style.ts'
import { PiaoZiEffect } from '#common/PiaoZiEffect.ts'
import { Num } from '#kit'

/** A value before and after, floating up. */
export default (
  <node use={PiaoZiEffect}>
    <sprite
      name="tip"
      src="ui/public#dk_common_xiaoheidi"
      mode="sliced"
      h={44}
      layout={{ kind: 'row', gap: 14, across: 'center', resize: true, paddingLeft: 60, paddingRight: 60 }}
    >
      <node name="left" h={44} layout={{ kind: 'row', gap: 6, across: 'center', resize: true }}>
        <sprite name="icon" w={34} h={34} />
        <Num name="name" size={sizes.body} />
      </node>
      <node name="right" h={44} layout={{ kind: 'row', gap: 10, across: 'center', resize: true }}>
        <Num name="prevLbl" size={sizes.body} />
        <sprite name="arrows" src="ui/public#icon_common_jiantou" w={24} h={24} />
        <Num name="curLbl" size={sizes.large} color={text.goodOnInk} />
      </node>
    </sprite>
  </node>
)
