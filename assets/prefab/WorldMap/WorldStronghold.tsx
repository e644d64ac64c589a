/*
 * Builds the screen of one stronghold: a scrolling slope with its levels, the blessing and the
 * remaining challenges on the left, and three buttons on the right. The levels are made in advance
 * and hidden, and WorldStronghold shows and places those it needs. The background, the slope and
 * the texts are starting values for the same reason.
 */
import { sizes, text } from '#art/style.ts'
import { FILL, Knob, List, Num, PageTitle, Plate, RedDot, Rich, Slate, Text } from '#kit'
import { WorldStronghold } from '#modules/WorldMap/WorldStronghold.ts'

const art = (frame: string) => `ui/WorldMap#${frame}`
/**
 * The upper limit of levels in a stronghold. A longer one would find no node for its 28th level,
 * so raise this together with the data.
 */
const MAX_LEVELS = 27
const BAR_WIDTH = 130

/**
 * One level, named from item1 upwards and without a position of its own. The bar's fill is
 * anchored at its left end, x = -65, so that cutting its width empties it from the right. Its
 * frame is 4 wider, which leaves a rim of 2 on either side. The chest is a button inside a button,
 * so it can be tapped apart from the level.
 */
const slot = (index: number) => (
  <node name={`item${index + 1}`} w={190} h={170} button={{ zoom: 0.97 }} active={false}>
    <spine name="uiEft_dashiji_jz" src="effect/uiEft_dashiji_jz" y={10} />
    <spine name="uiEft_guajijian" src="effect/uiEft_guajijian" y={24} animation="animation" loop active={false} />
    <Plate w={170} h={30} y={-74} />
    <Text name="lab_name" on="ink" bold y={-73} w={170} h={28} fit="shrink" />
    <sprite name="dk_zhandou_jsxt" src="ui/game#dk_zhandou_jsxt" mode="sliced" y={-96} w={BAR_WIDTH + 4} h={12} />
    <sprite
      name="dk_zhandou_jsxtlv"
      src="ui/game#dk_zhandou_jsxtlv"
      mode="sliced"
      ax={0}
      x={-BAR_WIDTH / 2}
      y={-96}
      w={BAR_WIDTH}
      h={8}
    />
    <spine
      name="HuoYueBaoXiang"
      src="effect/HuoYueBaoXiang"
      x={74}
      y={44}
      w={80}
      h={80}
      scale={0.8}
      button
      active={false}
    />
  </node>
)

/**
 * Frame and caption, from top to bottom. They are placed 120 apart, at 210, 90 and -30.
 */
const buttons = [
  ['btn_dashijie_rizhi', '战报'],
  ['btn_dashijie_paihangjianli', '排行'],
  ['btn_dashijie_jiesuo', '修复'],
] as const

/**
 * The list doesn't arrange its children (flow is off), because the levels stand freely on the
 * slope. The slope is anchored at its foot and tiled, so it can be made taller without stretching
 * the picture.
 */
export default (
  <node widget={FILL} use={WorldStronghold}>
    <sprite name="bg" src="imgs/bg_dashijie_judian1" w={1680} h={720} blocks />
    <List w={860} h={720} x={40} flow={false}>
      <sprite name="slope" src={art('img_dashijie_shanlu1')} mode="tiled" w={860} h={400} ay={0} />
      <node name="levels" w={860}>
        {Array.from({ length: MAX_LEVELS }, (_, index) => slot(index))}
      </node>
    </List>
    <Slate name="blessing" w={290} h={210} x={-486} y={120}>
      <Text text="据点加持" on="ink" size={sizes.large} bold color={text.titleOnInk} y={78} />
    </Slate>
    <Rich name="r1" on="ink" w={250} x={-486} y={100} />
    <Slate name="free" w={290} h={64} x={-486} y={-30}>
      <Text name="lab" on="ink" x={-22} />
      <Knob src="btn_common_huobijia" x={112} />
      <RedDot of={[290, 64]} />
    </Slate>
    {buttons.map(([name, caption], index) => (
      <Knob src={art(name)} x={566} y={210 - 120 * index}>
        <Num text={caption} size={sizes.body} y={-46} />
      </Knob>
    ))}
    <PageTitle text="据点" />
  </node>
)
