/*
 * Lays out three exchange slots in a row under a purse. Each slot shows what is paid, an arrow and
 * what is received, then the remaining count.
 */
import { text } from '#art/style.ts'
import { Btn, Paper, Popup, Purse, Small, Text } from '#kit'
import { StoreActivityRedeemTip } from '#modules/StoreActivity/StoreActivityRedeemTip.ts'

const SLOT = { w: 236, h: 300 }

/**
 * The redeem button, its grey twin and the mask all sit at y -96, so one should show at a time.
 */
const slot = () => (
  <Paper name="slot" {...SLOT}>
    <node name="item1" x={-66} y={70} scale={0.92} />
    <sprite src="ui/public#icon_common_jiantou" y={70} scale={0.7} />
    <node name="item2" x={66} y={70} scale={0.92} />
    <Small text="剩余次数：" ax={1} x={20} y={-24} />
    <Text name="lb_progress" bold color={text.titleOnPaper} ax={0} x={22} y={-24} />
    <Btn name="btnRedeem" text="兑换" y={-96} w={150} h={54} />
    <Btn name="btnGray" text="数量不足" tone="grey" y={-96} w={150} h={54} />
    <sprite name="mask" src="ui/StoreActivity#dk_common_bqkh" y={-96} />
  </Paper>
)

/**
 * Three slots of 236 with two gaps of 16 take 740 of the popup's 820.
 */
export default (
  <Popup title="奖励兑换" w={820} h={480} use={StoreActivityRedeemTip}>
    <Purse x={380} y={156} />
    <node name="content" y={-46} h={SLOT.h} layout={{ kind: 'row', gap: 16, across: 'center', resize: true }}>
      {[1, 2, 3].map(slot)}
    </node>
  </Popup>
)
