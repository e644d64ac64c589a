/*
 * Lays out the login screen: a titled panel, the login button and an agreement row. TapLogin sits
 * on the root and can reach the tick and the two links by their node names.
 */
import { text } from '#art/style.ts'
import { Backdrop, Btn, Panel, Text } from '#kit'
import { TapLogin } from '#modules/login/TapLogin.ts'

const LINK = { color: text.link, h: 40 }

/**
 * The outer btn1 takes the tap: anchored at its left edge, it runs from x -237 to -37, so the
 * caption is tappable as well as the square.
 */
export default (
  <node name="TapLogin" use={TapLogin}>
    <Backdrop name="bg" />
    <Panel w={620} h={320} title="登录" />
    <Btn name="btn" text="游戏登录" w={260} h={70} y={24} />
    <node name="btn1" w={200} h={48} x={-237} ax={0} y={-84} button={{ zoom: 1 }}>
      <sprite src="ui/public#dk_common_gouxuan" mode="sliced" x={24} w={34} h={34} />
      <sprite name="btn1" src="ui/login#btn_denglu_gouxuan2" x={24} w={34} h={34} />
      <Text text="我已阅读并同意" ax={0} x={50} />
    </node>
    <Text name="lb1" text="《用户协议》" x={18} y={-84} {...LINK} />
    <Text text="及" x={92} y={-84} />
    <Text name="lb2" text="《隐私政策》" x={166} y={-84} {...LINK} />
  </node>
)
