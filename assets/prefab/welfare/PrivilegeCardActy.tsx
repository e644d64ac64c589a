/*
 * Lays out the privilege card page: five treasures in a row, two reward strips below them, and the
 * days left above the buttons at the right. The treasures are built from the digits 1 to 5, which
 * also end their node names, and `PrivilegeCardActy` is bound to the frame.
 */
import { sizes, text } from '#art/style.ts'
import { Btn, Num, PriceNum, RedDot, Rewards, Small, WelfareFrame } from '#kit'
import { PrivilegeCardActy } from '#modules/welfare/PrivilegeCardActy.ts'

const art = (frame: string) => `ui/privilegeCard#${frame}`
/**
 * Three buttons lie on top of one another here and none is marked inactive, so the choice of which
 * one shows is not made in this layout.
 */
const BUTTON = { w: 220, h: 66, x: 392, y: -216 } as const
const STEP = 210

const treasure = (digit: number) => {
  // Digit 3 sits in the centre: 1 gives -420, 3 gives 0 and 5 gives 420. A sixth treasure would
  // need a new middle.
  const x = STEP * (digit - 3)
  // A flat list, which the caller joins with `flatMap` so that the nodes become direct children of
  // the frame.
  return [
    <sprite src={art('dk_tequan_gubao')} x={x} y={92} />,
    <sprite name={`icon${digit}`} x={x} y={168} w={122} h={122} button={{ zoom: 0.95 }} />,
    <label name={`name${digit}`} size={sizes.large} bold color={text.titleOnInk} x={x} y={82} />,
    <label name={`des${digit}`} size={sizes.small} color={text.onInk} x={x} y={16} w={172} h={90} fit="wrap" />,
    <sprite name={`imgActivated${digit}`} src={art('img_tequan_jihuo')} x={x + 44} y={216} active={false} />,
  ]
}

export default (
  <WelfareFrame use={PrivilegeCardActy} discount>
    <sprite src={art('wz_tequan')} x={-430} y={276} />
    <Num text="五件古宝随身三十日，灵效每日送达" size={sizes.large} ax={0} x={-330} y={272} />
    {[1, 2, 3, 4, 5].flatMap(treasure)}
    <sprite src={art('dk_tequan_jiangli')} y={-186} />
    <Small text="激活立得" on="ink" ax={0} x={-380} y={-88} />
    <Rewards name="recharge_rewards" ax={0} x={-380} y={-138} scale={0.86} />
    <Small text="每日可得" on="ink" ax={0} x={-380} y={-194} />
    <Rewards name="daily_rewards" ax={0} x={-380} y={-244} scale={0.86} />
    <node name="timeNode" x={BUTTON.x} y={-150}>
      <Small text="剩余天数" on="ink" ax={1} x={-2} />
      <label name="timeLbl" size={sizes.large} bold color={text.titleOnInk} ax={0} x={8} />
    </node>
    <Btn name="btnRecharge" tone="red" {...BUTTON}>
      <PriceNum name="label" y={2} />
    </Btn>
    <Btn name="btnGet" text="领取" {...BUTTON}>
      <RedDot of={[BUTTON.w, BUTTON.h]} active />
    </Btn>
    <Btn name="btnGeted" text="今日已领取" tone="grey" {...BUTTON} />
  </WelfareFrame>
)
