/*
 * Lays out the treasure hunt window: a square board on the left and a column with layer rewards,
 * main task, buttons and the call button on the right. The board is built in two layers from the
 * same list of places, pits below and cover tiles above, so both line up. `HuntTiles` is attached
 * to the cover layer and `ActivityTreasureHunting` to the whole frame. Parts that depend on the
 * state of the hunt start inactive.
 */
import { gold, sizes } from '#art/style.ts'
import { Btn, Check, HALL_BODY, HallFrame, Knob, Num, Plate, PriceNum, RedDot, Small, Text } from '#kit'
import { ActivityTreasureHunting } from '#modules/ActivityTreasureHunting/ActivityTreasureHunting.ts'
import { HuntTiles } from '#modules/ActivityTreasureHunting/HuntTiles.ts'
import { art, HuntCurrencies } from '#modules/ActivityTreasureHunting/pieces.tsx'

const SIDE = 6
const TILE = 92
/**
 * Shared by the pits, the tiles and the effect above them, so that moving the board moves all
 * three.
 */
const BOARD = { x: HALL_BODY.x - 214, y: -16 }
/**
 * Centre of the right column. With a width of 410 it starts 21 after the board's right edge.
 */
const COLUMN = HALL_BODY.x + 288
const COLUMN_WIDTH = 410

/**
 * Runs row by row from the top left, centred on the board. Index 0 is at (-230, 230), index 7 at
 * (-138, 138) and index 35 at (230, -230).
 */
const tilePlaces = Array.from({ length: SIDE * SIDE }, (_, index) => ({
  x: TILE * ((index % SIDE) - (SIDE - 1) / 2),
  y: TILE * ((SIDE - 1) / 2 - Math.floor(index / SIDE)),
}))

const board = (
  <node name="board" {...BOARD}>
    <sprite src={art('dk_yijiwabao_qipan')} />
    {tilePlaces.map(place => (
      <sprite src={art('img_yijiwabao_dikeng')} {...place} />
    ))}
  </node>
)

/**
 * One child for each place, in the order of `tilePlaces`, so a child's index gives its cell. Each
 * effect stays off until it is needed.
 */
const tiles = (
  <node name="map" {...BOARD} use={HuntTiles}>
    {tilePlaces.map(place => (
      <sprite src={art('img_yijiwabao_dikuai')} {...place} w={TILE} h={TILE}>
        <spine name="uiEft_wb_dikuai" src="effect/uiEft_wb_dikuai" active={false} />
      </sprite>
    ))}
  </node>
)

/**
 * The middle of the three is larger and has its own background. They stand 136 apart, and their
 * numbers in the names start at 1.
 */
const layers = (
  <node name="content_reward" x={COLUMN} y={206}>
    {[1, 2, 3].map(place => (
      <sprite
        name={`item${place}`}
        src={art(place === 2 ? 'dk_yijiwabao_cengshu2' : 'dk_yijiwabao_cengshu1')}
        x={136 * (place - 2)}
        w={place === 2 ? 128 : 118}
        h={place === 2 ? 152 : 138}
        mode="sliced"
        button={{ zoom: 0.97 }}
        active={false}
      >
        <node name="item" y={14} scale={place === 2 ? 1 : 0.86} />
        <Num name="lab_1" size={sizes.body} y={-52} />
      </sprite>
    ))}
  </node>
)

/**
 * Hidden at first. The looping effect lies at the same x and scale as the item, so it frames the
 * reward when switched on.
 */
const mainTask = (
  <Plate name="main_task" x={COLUMN} y={82} w={COLUMN_WIDTH} h={84} button={{ zoom: 0.98 }} active={false}>
    <node name="item" x={-158} scale={0.8} />
    <spine
      name="uiEft_wb_kelingqu"
      src="effect/uiEft_wb_kelingqu"
      animation="animation"
      loop
      x={-158}
      scale={0.8}
      active={false}
    />
    <Text on="ink" name="lab_name" bold ax={0} x={-106} y={14} w={280} h={30} align="left" fit="shrink" />
    <Small on="ink" name="lab_pro" ax={0} x={-114} y={-16} />
  </Plate>
)

/**
 * The first value is both the node name and the picture name, so the two cannot be changed apart.
 */
const BUTTONS = [
  ['btn_yijiwabao_renwu', '任务'],
  ['btn_yijiwabao_libao', '礼包'],
  ['btn_yijiwabao_shangdian', '商店'],
  ['btn_yijiwabao_dajiang', '大奖'],
] as const

/**
 * Subtracting 1.5 centres four buttons, at -150, -50, 50 and 150. A fifth would need another
 * offset.
 */
const buttons = (
  <node name="btn_func" x={COLUMN} y={-18}>
    {BUTTONS.map(([name, caption], index) => (
      <Knob name={name} src={art(name)} x={100 * (index - 1.5)}>
        <Num text={caption} y={-42} size={sizes.body} />
        <RedDot of={[72, 72]} />
      </Knob>
    ))}
  </node>
)

/**
 * The icon and both numbers share a row that resizes with its content, so a text like 0 /1 stays
 * together at any width.
 */
const call = (
  <Btn name="btn_call" x={COLUMN} y={-146} w={300} h={88}>
    <label text="探宝" size={sizes.title} bold color="#fff7dd" outline={gold.deep} x={-46} y={3} />
    <node name="progress" x={62} y={2} layout={{ kind: 'row', gap: 2, across: 'center', resize: true }}>
      <sprite src="icon/Item_56500_xiao" />
      <PriceNum name="num1" />
      <PriceNum name="num2" />
    </node>
    <RedDot of={[300, 88]} />
  </Btn>
)

const odds = <Knob name="btn_yijiwabao_gailv" src={art('btn_yijiwabao_gailv')} x={132} y={-1} />

/**
 * Siblings are drawn in order: the tiles must follow the board to cover the pits, and the effect
 * must follow the tiles to be seen.
 */
export default (
  <HallFrame bg="imgs/bg_yijiwabao" title="遗迹探宝" rule head={odds} use={ActivityTreasureHunting}>
    {board}
    {tiles}
    <spine name="uiEft_wb_gezicx" src="effect/uiEft_wb_gezicx" {...BOARD} active={false} />
    {layers}
    {mainTask}
    {buttons}
    {call}
    <Plate name="btn_skip" x={COLUMN} y={-222} w={190} h={44} button={{ zoom: 0.97 }}>
      <Check x={-66} />
      <sprite name="img_common_gou" src="ui/public#img_common_gou" x={-66} active={false} />
      <Text on="ink" text="跳过动画" x={16} />
    </Plate>
    <Plate x={COLUMN} y={-276} w={COLUMN_WIDTH + 30} h={34} />
    <Small on="ink" name="lab_1" x={COLUMN} y={-276} w={COLUMN_WIDTH} h={28} fit="shrink" />
    <HuntCurrencies x={340} y={332} />
  </HallFrame>
)
