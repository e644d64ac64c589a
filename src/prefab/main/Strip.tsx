/*
 * Builds the idle march as layers, from back to front: the sky, the row of rolled-up chapters, the
 * open map between its two scroll ends, the field with the fighters, and the event button. Nothing
 * here holds state; the pieces are named nodes, many of them hidden or without a picture until
 * other code sets them. `roll` serves both the chapter list and the right end of the open scroll,
 * so a change to it shows in both.
 */
import { fontFiles, ink, sizes, text } from '#art/style.ts'
import { MAP, ROUTE } from '#assets/data/chapterMaps.ts'
import type { Piece } from '#engine'
import { Num } from '#kit'

/** Where the fighters' feet are, and the x of the spirit who follows them. */
const GROUND_Y = -188
/**
 * The speech bubble and the profit node are placed from it too, both at -340 - 30 = -370, so they
 * move along with the spirit.
 */
const SPIRIT_X = -340

/** A rolled-up chapter with its name and its seal, `x` from its node. */
const roll = (x: number) => [
  <sprite src="ui/main#dk_guaji_juanzhou" x={x} />,
  <label
    name="title"
    font={fontFiles.brush}
    size={36}
    bold
    color={ink.deep}
    w={44}
    h={220}
    fit="wrap"
    x={x - 20}
    y={110}
  />,
  <sprite name="shen" src="ui/main#icon_guaji_shen" x={x - 20} y={-30} active={false} />,
]

/**
 * The markers for the player, the boss, the chest and the event start hidden. The player's has z
 * 999, so it stays above the chest and the event at z 1. The portrait is 54 wide under a mask of
 * 50, which hides its edges.
 */
function ChapterMap(): Piece {
  // Both bars share this, so that the filled route lies exactly on the empty one: "bar" is drawn
  // whole, while "pro" starts at 0 and uncovers from one side as its fill grows.
  const route = { mode: 'horizontal', y: ROUTE.y } as const
  return (
    <node name="bg" w={MAP.w} h={MAP.h}>
      <sprite name="bg">
        <sprite name="bar" fill={1} {...route} />
        <sprite name="pro" fill={0} {...route} />
      </sprite>
      <node name="my" z={999} active={false}>
        <sprite src="ui/main#dk_guaji_touxiang" ay={0} y={22} />
        <node name="head" w={50} h={50} y={66} mask={{ shape: 'ellipse' }}>
          <sprite name="img" w={54} h={54} />
        </node>
      </node>
      <node name="big" active={false}>
        <sprite name="dk_guaji_boss1" src="ui/main#icon_guaji_weitongguan" />
        <Num name="label" y={-31} />
      </node>
      <spine name="box" src="effect/guajibx" w={64} h={60} z={1} button active={false} />
      <spine name="btnEvent" src="effect/guajizhixian" w={64} h={64} z={1} button active={false} />
    </node>
  )
}

/** The tiles repeat beyond their own width, so that the widest screens see no gap. */
const tile = (name: string, x: number) => (
  <sprite name={name} mode="tiled" w={2200} h={330} ay={0} x={x} y={-360} z={-2} />
)

/**
 * Depth comes from z here: clouds at -3, ground tiles at -2, the rest in front of them. The tiles
 * are set 1600 apart but are 2200 wide, so the first reaches from -1100 to 1100, the second from
 * 500 to 2700, and they overlap by 600.
 */
function Field(): Piece {
  // "content" lies at the height of the feet, so a fighter at y 0 in it stands on the ground. The
  // bubble is anchored at its left edge and grows to the right with its words.
  return (
    <node name="fight">
      <spine name="yun" src="effect/guajiyun" animation="zhengchangsudu" loop y={-70} z={-3} />
      {tile('qianjing1', 0)}
      {tile('qianjing2', 1600)}
      <spine name="UI_linger" src="effect/UI_linger" animation="1dang" loop x={SPIRIT_X} y={GROUND_Y} />
      <node name="content" y={GROUND_Y} />
      <sprite
        name="talk"
        src="ui/main#dk_zhucheng_qipao"
        mode="sliced"
        h={36}
        ax={0}
        x={SPIRIT_X - 30}
        y={-46}
        layout={{ kind: 'row', across: 'center', resize: true, paddingLeft: 12, paddingRight: 12 }}
        active={false}
      >
        <label name="label" size={sizes.small} color={text.titleOnPaper} />
      </sprite>
      <node name="profit" w={230} h={130} x={SPIRIT_X - 30} y={GROUND_Y + 55} />
    </node>
  )
}

/** The next goal of the event that rewards passed checkpoints. */
function ClearanceEvent(): Piece {
  // "passLbl" and "layout" share one place, as do the two chest effects, so just one of each pair
  // can be read at a time. The row resizes around its number, which keeps the sentence centred
  // whether the count has one digit or three.
  return (
    <node name="zandorActivity" w={190} h={64} x={500} y={250} button active={false}>
      <sprite src="ui/main#dk_zhucheng_di" mode="sliced" x={-10} w={170} h={56} />
      <spine name="effect1" src="effect/guajibx" animation="guajibx2" loop x={-64} />
      <spine name="effect2" src="effect/guajibx" animation="guajibx1" loop x={-64} />
      <node name="name" x={28} y={12}>
        <label name="lab_level_name" size={sizes.small} bold color={text.titleOnInk} />
      </node>
      <label name="passLbl" text="可 领 取" size={sizes.small} color={text.goodOnInk} x={28} y={-12} />
      <node name="layout" x={28} y={-12} layout={{ kind: 'row', gap: 5, across: 'center', resize: true }}>
        <label text="再 过" size={sizes.small} color={text.onInk} />
        <label name="disNumLbl" size={sizes.small} bold color={text.goodOnInk} />
        <label text="关" size={sizes.small} color={text.onInk} />
      </node>
    </node>
  )
}

/** The view in which the team marches on by itself, under the chapter's map on a hand scroll. */
export function Strip(): Piece {
  // "chapters" starts hidden while "scroll" is shown. Its content is anchored at the left edge,
  // -640, so that the chapters run to the right from there. The mask cuts the map to 1280 by 720;
  // the scroll's ends lie outside it and so are not cut.
  return (
    <node name="hangup" active={false}>
      <sprite name="sky" src="imgs/guaji_beijing" w={2000} h={720} />
      <node name="chapters" w={1280} h={720} scroll={{ horizontal: true, vertical: false }} active={false}>
        <node name="view" w={1280} h={720}>
          <node name="content" ax={0} x={-640} h={720}>
            <node name="item" scale={0.56}>
              <sprite src="ui/main#dk_guaji_zhougan" x={-109} />
              {roll(-189)}
            </node>
          </node>
        </node>
      </node>
      <node name="scroll">
        <node name="mask" w={1280} h={720} mask>
          <ChapterMap />
        </node>
        <node name="left" x={-640}>
          <sprite src="ui/main#dk_guaji_zhougan" x={-23} />
        </node>
        <node name="right" x={690}>
          {roll(-60)}
        </node>
      </node>
      <Field />
      <ClearanceEvent />
    </node>
  )
}
