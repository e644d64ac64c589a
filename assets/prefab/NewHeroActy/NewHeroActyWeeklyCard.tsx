/*
 * Draws the weekly card page: a list of days on the left with a free and a paid reward column, and
 * a purchase panel on the right. Column offsets are shared constants, so headings, cells and the
 * line joining the days stay aligned. The buy button and the grey bought button occupy the same
 * spot and both start hidden, so one of them has to be switched on at runtime.
 */
import { sizes, text } from '#art/style.ts'
import type { Piece } from '#engine'
import { Btn, Cells, Num, PriceNum, Rewards } from '#kit'
import { PAGE } from '#modules/NewHeroActy/layout.ts'
import { NewHeroActyWeeklyCard } from '#modules/NewHeroActy/NewHeroActyWeeklyCard.ts'
import { NewHeroActyWeeklyCardItem } from '#modules/NewHeroActy/NewHeroActyWeeklyCardItem.ts'
import { EventSheet, EventTime } from '#modules/NewHeroActy/pieces.tsx'

const DAY = { w: 700, h: 104 }
/**
 * Puts the list's left edge on the page's left edge: its centre lies half a list width, 350, to
 * the right of -PAGE.w / 2.
 */
const LIST_X = (DAY.w - PAGE.w) / 2
/**
 * Offsets from the middle of a day cell, not of the page.
 */
const COLUMNS = { day: -280, free: -120, pay: 150 }
const ROW_GAP = 8

/** The half of the line between two days that belongs to one of them. */
const link = (place: 1 | 2): Piece[] => {
  // Half a cell plus half a gap: (104 + 8) / 2 = 56, while the cell itself ends 52 from its
  // middle. The extra 4 lets the halves of neighbouring days meet in the gap.
  const size = { w: 12, h: (DAY.h + ROW_GAP) / 2 }
  // Place 1 reaches up from the cell's middle and place 2 reaches down, with centres at 28 and
  // -28.
  const y = place === 1 ? size.h / 2 : -size.h / 2
  return [
    <sprite name={`barBg${place}`} src="ui/newHeroActy#dk_lianxian" mode="sliced" x={COLUMNS.day} y={y} {...size} />,
    <sprite
      name={`barImg${place}`}
      src="ui/newHeroActy#dk_lianxian_liang"
      mode="sliced"
      x={COLUMNS.day}
      y={y}
      {...size}
    />,
  ]
}

/**
 * Column offsets are relative to the list, so LIST_X turns them into page positions.
 */
const heading = (words: string, x: number) => (
  <Num text={words} size={sizes.body} color={text.titleOnInk} x={LIST_X + x} y={PAGE.h / 2 - 62} />
)

export default (
  <EventSheet use={NewHeroActyWeeklyCard} text="兵主周卡">
    <EventTime />
    {heading('登录天数', COLUMNS.day)}
    {heading('每日奖励', COLUMNS.free)}
    {heading('周卡奖励', COLUMNS.pay)}
    <Cells w={DAY.w} h={PAGE.h - 84} x={LIST_X} y={-42} gap={ROW_GAP}>
      <node name="cell" {...DAY} use={NewHeroActyWeeklyCardItem}>
        <sprite src="ui/newHeroActy#dk_tian" mode="sliced" x={60} w={DAY.w - 130} h={DAY.h} />
        {link(1)}
        {link(2)}
        <sprite name="lvBgImg" x={COLUMNS.day}>
          <Num name="dayLbl" size={sizes.large} />
        </sprite>
        <Rewards name="wupin1" x={COLUMNS.free} scale={0.94} />
        <Rewards name="wupin2" x={COLUMNS.pay} scale={0.94} />
      </node>
    </Cells>
    <sprite name="rightPanel" src="ui/newHeroActy#dk_duihuan" mode="sliced" x={368} y={-28} w={320} h={PAGE.h - 56}>
      <sprite src="ui/newHeroActy#img_zhouka" y={186} />
      <Num text="可获得" size={sizes.large} color={text.titleOnInk} y={82} />
      <node name="reward" w={290} y={-34} layout={{ kind: 'grid', gap: 10, align: 'center', resize: true }} />
      <Btn name="btnGray" text="已购买" tone="grey" button={false} w={220} h={66} y={-226} active={false} />
      <Btn name="btnBuy" tone="red" w={220} h={66} y={-226} active={false}>
        <PriceNum name="label" size={sizes.title} y={2} />
      </Btn>
    </sprite>
  </EventSheet>
)
