/*
 * Draws the eight-day sign-in popup: seven day cards in a grid of four columns and a tall hero
 * panel for day eight at the right. They are named item1 to item8 under slots, and a preview knob
 * fills the grid's unused eighth place.
 */
import { text as colors, sizes } from '#art/style.ts'
import { Backdrop, Knob, Num, Small } from '#kit'
import { CelebrationSignIn } from '#modules/OpeningCelebration/CelebrationSignIn.ts'

const art = (frame: string) => `ui/CelebrationSignIn#${frame}`
const DAY = { w: 164, h: 206 } as const
const HERO = { w: 330, h: 520 } as const
/**
 * Distance between card centres; with cards of 164 by 206 it leaves gaps of 12 and 14.
 */
const STEP = { x: 176, y: 220 } as const
const FIRST = { x: -462, y: 60 } as const
const COLUMNS = 4
const CHEST_DAY = 4

/**
 * Takes an index from 0 and fills rows left to right, then downwards. Day 6 has index 5, so column
 * 1 and row 1: x = -462 + 176 = -286 and y = 60 - 220 = -160.
 */
const placeOf = (index: number) => ({
  x: FIRST.x + STEP.x * (index % COLUMNS),
  y: FIRST.y - STEP.y * Math.floor(index / COLUMNS),
})

/**
 * Hidden at first; once switched on, it lays the claimed stamp over a card of the given size.
 */
const Claimed = ({ w, h }: { w: number; h: number }) => (
  <sprite name="cover" src={art('dk_brdl_lingqu')} mode="sliced" w={w} h={h} active={false}>
    <sprite src="ui/public#bq_common_yilingqu" />
  </sprite>
)

/**
 * The chest day has a fixed picture in place of the view node and brings its own cover. Code that
 * fills the cards can't expect a view on day 4, nor a cover from this layout on the other six.
 */
const Day = ({ day }: { day: number }) => (
  <sprite
    name={`item${day}`}
    src={art('dk_brdl_tian')}
    mode="sliced"
    {...DAY}
    {...placeOf(day - 1)}
    button={{ zoom: 0.97 }}
  >
    <sprite name="eff" src={art('dk_brdl_liang')} mode="sliced" w={DAY.w + 8} h={DAY.h + 8} />
    <Num name="lab_name" size={sizes.large} color={colors.titleOnInk} y={78} />
    {day === CHEST_DAY ? <sprite src={art('img_brdl_baoxiang')} y={4} /> : <node name="view" w={86} h={86} y={4} />}
    <Num name="lab_num" size={sizes.body} y={-76} w={DAY.w - 16} h={28} fit="shrink" />
    {day === CHEST_DAY && <Claimed {...DAY} />}
  </sprite>
)

export default (
  <node use={CelebrationSignIn}>
    <Backdrop />
    <sprite src={art('bg_brdl')} blocks />
    <sprite src={art('wz_brdl_biaoti')} x={-370} y={236} />
    <Small text="开服八日，日日有礼；错过的日子可以补领" on="ink" ax={0} x={-226} y={188} />
    <node name="slots">
      {[1, 2, 3, 4, 5, 6, 7].map(day => (
        <Day day={day} />
      ))}
      <node name="item8" {...HERO} x={362} y={0} button={{ zoom: 0.98 }}>
        <sprite src={art('img_brdl_yingxiong')} />
        <sprite name="eff" src={art('dk_brdl_liang')} mode="sliced" {...HERO} />
        <Num name="lab_name" size={sizes.title} color={colors.titleOnInk} y={228} />
        <sprite src={art('dk_brdl_mingzi')} mode="sliced" w={240} h={52} y={-222} />
        <Num name="lab_num" size={sizes.title} y={-222} />
        <Claimed {...HERO} />
      </node>
    </node>
    <Knob src={art('btn_brdl_yulan')} x={placeOf(7).x} y={placeOf(7).y + 16}>
      <Num text="仙境预览" size={sizes.body} y={-70} />
    </Knob>
    <Knob name="btn_yxzl_guanbi" src="pulic_btn_close" x={552} y={280} />
  </node>
)
