/*
 * Lays out the phone check window as two pages in one panel: `main` tells the state and offers the
 * next step, and `check` takes the number and the code. `check` starts inactive, and both pages
 * use the same height for their buttons.
 */
import { sizes, text } from '#art/style.ts'
import { Backdrop, Btn, Close, field, Panel, Text } from '#kit'
import { PhoneBind } from '#modules/myinfo/PhoneBind.ts'
import { art } from '#modules/myinfo/pieces.tsx'

const SIZE = [680, 420] as const
const BUTTONS_Y = -140

/**
 * Both pages have children named `ok` and `cancel`, so a path must begin with the page, as in
 * `main/bind`. On `main`, `bind` stands in the middle for a first binding, while `cancel` and `ok`
 * flank that place for a number already bound.
 */
export default (
  <node use={PhoneBind}>
    <Backdrop />
    <Panel title="安全验证" w={SIZE[0]} h={SIZE[1]} />
    <node name="main">
      <Text
        text="绑定手机号可领取游戏道具奖励！ 初次绑定和没验证都可领奖，每月1日4点重置验证及换绑"
        w={580}
        y={96}
        fit="wrap"
        lineHeight={32}
      />
      <node name="content" y={-16} layout={{ kind: 'row', gap: 16, resize: true }} />
      <sprite name="geted" src={art('img_wanjiaxinxi_yiyanzheng')} x={220} y={-16}>
        <Text text="本月已验证" bold color={text.onInk} />
      </sprite>
      <Btn name="bind" text="前往绑定" y={BUTTONS_Y} />
      <Btn name="cancel" text="换绑手机" tone="blue" x={-120} y={BUTTONS_Y} />
      <Btn name="ok" text="前往验证" x={120} y={BUTTONS_Y} />
    </node>
    <node name="check" active={false}>
      {field({ w: 500, h: 54, y: 76, placeholder: '请输入手机号码', keyboard: 'phone', maxLength: 20 })}
      {field({ name: 'editbox1', w: 320, h: 54, x: -90, y: -8, placeholder: '请输入验证码', maxLength: 10 })}
      <sprite name="btn" src={art('btn_wanjiaxinxi_yanzhenma')} x={168} y={-8} button>
        <label name="lb" text="获取验证码" size={sizes.body} bold color={text.onInk} y={2} />
      </sprite>
      <Btn name="cancel" text="取消" tone="zi" x={-120} y={BUTTONS_Y} />
      <Btn name="ok" text="确定" x={120} y={BUTTONS_Y} />
    </node>
    <Close of={SIZE} />
  </node>
)
