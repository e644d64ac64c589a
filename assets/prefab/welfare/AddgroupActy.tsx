/*
 * Lays out the page that invites players to the official group, with the number, the gifts and a
 * join button on a paper sheet at the right. The group number and the rewards are empty here.
 */
import { gold, sizes } from '#art/style.ts'
import { Btn, Heading, Paper, Rewards, Small, Text, Title, WelfareFrame } from '#kit'
import { AddgroupActy } from '#modules/welfare/AddgroupActy.ts'

/**
 * Most of the content is placed beside the paper, not inside it, and therefore adds this x itself.
 * The number label runs from 250 to 460, within the sheet's right edge at 500, and shrinks longer
 * numbers to fit.
 */
const SHEET = { w: 400, h: 540, x: 300 }

export default (
  <WelfareFrame use={AddgroupActy}>
    <sprite src="ui/welfare#dk_qun" />
    <Paper {...SHEET}>
      <Title text="加入官方Q群" y={222} />
    </Paper>
    <Text text="官方群：" x={SHEET.x - 150} y={170} ax={0} size={sizes.large} />
    <label
      name="group"
      size={sizes.large}
      bold
      color={gold.deep}
      x={SHEET.x - 50}
      y={170}
      ax={0}
      w={210}
      h={34}
      align="left"
      fit="shrink"
    />
    <Text
      text="与各路道友畅聊阵容与见闻，也能和制作组面对面说说心里话。"
      x={SHEET.x}
      y={104}
      w={330}
      fit="wrap"
      align="left"
    />
    <Heading text="入群好礼" w={340} x={SHEET.x} y={42} />
    <Rewards name="content" x={SHEET.x} y={-30} layout={{ kind: 'row', gap: 40, across: 'center', resize: true }} />
    <Small text="入群还可获得兑换码一份" x={SHEET.x} y={-136} />
    <Btn name="add" text="一键加群" x={SHEET.x} y={-196} w={240} h={68} />
  </WelfareFrame>
)
