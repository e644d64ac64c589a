/*
 * Lays out the first top-up page: the hero on the left, rewards in the middle, recommended packs,
 * and four tier tabs with a progress bar at the bottom. panel1 shows rewards over three days,
 * panel2 a single set; both start inactive and draw the hero through heroButtons. Positions are
 * kept as page coordinates in constants, and whatever lies in a shifted panel has the panel's x
 * taken off again.
 */
import { sizes, text } from '#art/style.ts'
import { Backdrop, Btn, Check, Knob, Num, RedDot, Rewards, Small } from '#kit'
import { FirstCharge } from '#modules/firstCharge/FirstCharge.ts'

/**
 * Builds the source of a frame in this page's atlas.
 */
const art = (frame: string) => `ui/firstrecharge1#${frame}`
/**
 * Keeps the bg and up effects at the same height, so that they stay aligned.
 */
const MIDDLE_Y = 40
/** The middle of the rewards, between the hero and the recommended packs. */
const REWARDS_X = 20
/**
 * Given in page coordinates. heroButtons subtracts the panel's x, so the hero stays put when the
 * panel changes.
 */
const HERO = { x: -404, y: 10, w: 260, h: 340 } as const
/**
 * panel2 is moved by this much, and its contents are moved back by it. The hero's node gets -404 -
 * 223 = -627 inside the panel, which is -404 on the page again; a child placed without the
 * subtraction would land 223 too far right.
 */
const PANEL2_X = 223
const TAB = { w: 236, h: 66 } as const
/**
 * Tabs are 236 wide, so this step leaves gaps of 14. Places 1 to 4 are centred around 2.5 and give
 * x = -375, -125, 125 and 375.
 */
const TAB_STEP = 250

/** The hero's light, and what tells of him; `x` is that of the panel. */
const heroButtons = (x: number) => [
  <node name="sub" x={HERO.x - x} y={HERO.y} w={HERO.w} h={HERO.h}>
    <spine name="guang" src="effect/uiEft_shouchong_guang" animation="2_1" loop y={-150} />
    <spine name="xing" src="effect/uiEft_shouchong_xing" animation="2_1" loop />
  </node>,
  <Knob src={art('btn_shouchong_cakan')} x={HERO.x - x - 118} y={-158}>
    <Num text="英雄详情" y={-38} />
  </Knob>,
  <Knob src={art('btn_shouchong_djyl')} x={HERO.x - x + 130} y={-158}>
    <Num text="大招预览" y={-38} />
  </Knob>,
]

/**
 * day must be 1 to 3, since it picks a character from a string of three: day 2 takes index 1. The
 * caller passes 294 - 98 * day as y, so the rows stand at 196, 98 and 0, with gaps of 10 between
 * heights of 88. The rewards are named content1 to content3.
 */
const dayRow = (day: number, y: number) => [
  <sprite src={art('dk_shouchong_hang')} mode="sliced" w={404} h={88} x={REWARDS_X} y={y} />,
  <Num text={`第${'一二三'[day - 1]}天`} size={sizes.body} x={REWARDS_X - 160} y={y} />,
  <Rewards name={`content${day}`} x={REWARDS_X + 40} y={y} />,
]

/**
 * Place 1 is the upper pack and any other place gets the lower position. At a height of 172 the
 * two are 8 apart. The geted mark starts hidden over the icon.
 */
const Pack = ({ place }: { place: number }) => (
  <node name={`item${place}`} w={240} h={172} y={place === 1 ? 82 : -98} button={{ zoom: 0.97 }}>
    <sprite name="icon" y={18} />
    <label name="name" size={sizes.body} bold color={text.titleOnInk} y={-52} w={220} h={30} fit="shrink" />
    <sprite name="geted" src={art('bq_shouchong_yigoumai')} y={18} active={false} />
  </node>
)

/**
 * caption and need have no words of their own here; the red dot is placed by the tab's size.
 */
const TierTab = ({ place }: { place: number }) => (
  <sprite
    name={`bar${place}`}
    src={art('dk_shouchong_fenlan')}
    mode="sliced"
    {...TAB}
    x={(place - 2.5) * TAB_STEP}
    button={{ zoom: 0.97 }}
  >
    <label name="caption" text="" size={sizes.large} bold color={text.onInk} outline="#3D2D5E" y={12} />
    <Num name="need" y={-17} />
    <RedDot of={[TAB.w, TAB.h]} />
  </sprite>
)

/**
 * The progress bar starts at width 0 and is anchored at its left end, x = -500, so a larger width
 * makes it grow to the right. Its track is 1006 wide and begins at -503, which leaves a rim of 3.
 * Both panels, the packs, the title and the main button start inactive.
 */
export default (
  <node use={FirstCharge}>
    <Backdrop />
    <spine name="bg" src="effect/uiEft_shouchong_bg" y={MIDDLE_Y} />
    <spine name="up" src="effect/uiEft_shouchong_up" y={MIDDLE_Y} />
    <node name="recommend" active={false}>
      <Small text="助你达成" on="ink" y={188} />
      <Pack place={1} />
      <Pack place={2} />
    </node>
    <sprite src={art('wz_shouchong_biaoti')} x={-440} y={274} />
    <sprite name="title" x={REWARDS_X} y={272} active={false} />
    <Small text="累计充值" on="ink" ax={1} x={420} y={280} />
    <label name="amount" text="" size={sizes.large} bold color={text.titleOnInk} ax={0} x={430} y={280} />

    <node name="panel1" active={false}>
      {heroButtons(0)}
      {[1, 2, 3].flatMap(day => dayRow(day, 294 - 98 * day))}
      <spine name="uiEft_scklq" src="effect/uiEft_scklq" animation="uiEft_scklq" loop active={false} />
    </node>
    <node name="panel2" x={PANEL2_X} active={false}>
      {heroButtons(PANEL2_X)}
      <sprite src={art('dk_shouchong_hang')} mode="sliced" w={404} h={190} x={REWARDS_X - PANEL2_X} y={98} />
      <Num text="达成即得" size={sizes.large} x={REWARDS_X - PANEL2_X} y={164} />
      <Rewards name="content" x={REWARDS_X - PANEL2_X} y={82} />
    </node>

    <Btn name="btn" text="" w={240} h={66} x={REWARDS_X} y={-108} active={false} />
    <Check name="gou" x={REWARDS_X - 50} y={-176} reach={72} button={{ zoom: 0.95 }} />
    <Small text="不再提示" on="ink" ax={0} x={REWARDS_X - 24} y={-176} />

    <node name="tabs" y={-290}>
      <sprite src="ui/public#btn_common_jdtx1" mode="sliced" w={1006} h={16} y={46} />
      <sprite name="progress" src="ui/public#dk_common_jsxthuang" mode="sliced" ax={0} w={0} h={10} x={-500} y={46} />
      {[1, 2, 3, 4].map(place => (
        <TierTab place={place} />
      ))}
    </node>
    <Knob name="close" src="pulic_btn_close" x={568} y={300} />
  </node>
)
