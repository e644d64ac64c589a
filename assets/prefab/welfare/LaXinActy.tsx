/*
 * Lays out the page that rewards following and joining: the total at the top, a list of tasks, and
 * a hint about gift codes at the bottom. One row serves as the pattern for the list, with its
 * texts, icon and rewards left to the item class.
 */
import { sizes } from '#art/style.ts'
import { Btn, Cells, Plate, RedDot, Rewards, Row, Small, Text, WelfareFrame } from '#kit'
import { LaXinActy } from '#modules/welfare/LaXinActy.ts'
import { LaXinActyItem } from '#modules/welfare/LaXinActyItem.ts'

/**
 * The plates and the list share this width, and the rows are 10 narrower, which leaves 5 at either
 * side.
 */
const WIDTH = 1030
const ROW_HEIGHT = 118
/**
 * Four buttons lie on this spot and start inactive, so a row may show only the one that fits its
 * state. The get button has its red dot lit from the start, unlike the add button.
 */
const BUTTON = { x: 410, w: 158, h: 56 }

export default (
  <WelfareFrame use={LaXinActy}>
    <Plate y={258} w={WIDTH} h={104} />
    <Text on="ink" text="总计可领" size={sizes.title} bold x={-450} ax={0} y={258} />
    <Rewards name="reward" ax={0} x={-300} y={258} scale={0.92} />
    <Cells w={WIDTH} h={440} y={-24}>
      <Row w={WIDTH - 10} h={ROW_HEIGHT} use={LaXinActyItem}>
        <sprite name="icon" x={-450} />
        <Text name="name" size={sizes.large} bold ax={0} x={-390} y={22} />
        <Small name="describe" ax={0} x={-390} y={-18} w={470} h={28} align="left" fit="shrink" />
        <Rewards name="rewards" x={220} scale={0.86} />
        <Btn name="btnAttention" text="前往关注" tone="blue" {...BUTTON} active={false} />
        <Btn name="btnGet" text="领取" {...BUTTON} active={false}>
          <RedDot of={[BUTTON.w, BUTTON.h]} active />
        </Btn>
        <Btn name="btnGo" text="点击前往" tone="blue" {...BUTTON} active={false} />
        <Btn name="btnAdd" text="点击添加" tone="blue" {...BUTTON} active={false}>
          <RedDot of={[BUTTON.w, BUTTON.h]} />
        </Btn>
      </Row>
    </Cells>
    <Plate y={-280} w={WIDTH} h={40} />
    <Small on="ink" text="使用兑换码:点击主界面左上角头像→玩家信息→下方兑换码按钮" y={-280} />
  </WelfareFrame>
)
