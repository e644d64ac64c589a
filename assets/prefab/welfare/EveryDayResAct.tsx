/*
 * Lays out the page about the day's resources: a headline with the share of players surpassed, a
 * grid of what was gained today, a grid of ways to get more, and a row of share buttons. Both
 * grids have a cell class of their own, and the page class fills the rest.
 */
import { gold, sizes, text } from '#art/style.ts'
import { Btn, Cells, Heading, Num, Paper, Plate, RedDot, Text, type Tone, WelfareFrame } from '#kit'
import { EveryDayResAct } from '#modules/welfare/EveryDayResAct.ts'
import { EveryDayResActAlreadyGetItem } from '#modules/welfare/EveryDayResActAlreadyGetItem.ts'
import { EveryDayResActContinueGetBtnItem } from '#modules/welfare/EveryDayResActContinueGetBtnItem.ts'

/**
 * Moves both sheets and the grids on them together, since the grids are siblings of the papers and
 * not their children.
 */
const SHEET_Y = 6
/**
 * Spans x -520 to 60; the second sheet follows from 74 to 520, which leaves a gap of 14.
 */
const TODAY = { w: 580, h: 400, x: -230, y: SHEET_Y }
/**
 * Three cells of 134 with two gaps of 10 take 422 of the grid's 430, so a wider cell would cost a
 * column.
 */
const KINDS = { w: 446, h: 400, x: 297, y: SHEET_Y }
/**
 * The buttons step by 212, which leaves 16 between them. The third one stands at 422 and ends at
 * 520, flush with the sheet above.
 */
const SHARE = { w: 196, h: 60 }

/**
 * The first entry of each tuple becomes the node name, and the order decides the place in the row
 * from left to right. Each button gets a hidden reward bubble of its own.
 */
const shares: readonly (readonly [name: string, text: string, tone: Tone])[] = [
  ['btnWxShare', '微信分享', 'green'],
  ['btnQQShare', 'QQ分享', 'blue'],
  ['btnTapTapShare', 'TapTap分享', 'zi'],
]

export default (
  <WelfareFrame use={EveryDayResAct}>
    <sprite src="ui/welfare#dk_shouhuo" y={260} />
    <node
      name="getRewardTitleLayout"
      x={-250}
      y={260}
      h={50}
      layout={{ kind: 'row', gap: 8, across: 'center', resize: true }}
    >
      <Text on="ink" text="今日收获超过了" size={sizes.large} bold />
      <label name="exceedPeopleRatio" size={34} bold color={gold.light} outline="#123a30" />
      <Text on="ink" text="的道友" size={sizes.large} bold />
    </node>
    <Paper {...TODAY}>
      <Heading text="今日累计获取资源一览" w={540} y={172} />
    </Paper>
    <Cells name="alreadyScrollview" grid w={560} h={330} x={TODAY.x} y={SHEET_Y - 20} gap={4}>
      <node w={92} h={94} use={EveryDayResActAlreadyGetItem} />
    </Cells>
    <label
      name="NoDataTip"
      text="暂无记录。去游戏中获取吧"
      size={sizes.large}
      color={text.softOnPaper}
      x={TODAY.x}
      y={SHEET_Y}
      active={false}
    />
    <Paper {...KINDS}>
      <Heading text="还想要更多" w={400} y={172} />
    </Paper>
    <Cells name="itemGroupScrollView" grid w={430} h={330} x={KINDS.x} y={SHEET_Y - 20} gap={10}>
      <node w={134} h={150} use={EveryDayResActContinueGetBtnItem}>
        <node name="propPar" y={26} />
        <Num name="count" ax={1} x={38} y={-4} />
        <Btn name="getWayBtn" tone="blue" text="继续获取" size={sizes.small} y={-48} w={122} h={40} />
      </node>
    </Cells>
    <Plate x={-390} y={-262} w={300} h={40} />
    <Text on="ink" text="与好友分享，每周可领仙玉" x={-520} ax={0} y={-262} />
    {shares.map(([name, caption, tone], index) => (
      <Btn name={name} text={caption} tone={tone} {...SHARE} x={212 * index - 2} y={-262}>
        <sprite name="bubble" src="ui/welfare#dk_fenxiang" mode="sliced" x={40} y={44} w={104} h={50} active={false}>
          <sprite src="icon/Item_4_xiao" x={-26} y={5} />
          <Num name="propLab" size={sizes.body} x={14} y={5} />
          <RedDot of={[104, 50]} />
        </sprite>
      </Btn>
    ))}
  </WelfareFrame>
)
