/*
 * Lays out the matching game: board, clock, progress of grades, opening cover and closing screen.
 * Tiles and lines hang from the same corner, so one set of coordinates serves both. The cover
 * blocks the board until play begins, while the clock and the closing screen start inactive.
 */
import { sizes, text } from '#art/style.ts'
import { Backdrop, Btn, FILL, Knob, Num, Small, Text, Title, TitleBar } from '#kit'
import { FindMarks, MAX_FINDS } from '#modules/linkGame/FindMarks.ts'
import { GameClock } from '#modules/linkGame/GameClock.ts'
import { LinkGame } from '#modules/linkGame/LinkGame.ts'
import { LinkGameItem } from '#modules/linkGame/LinkGameItem.ts'

const frame = (name: string) => `ui/WorldExplore#${name}`

const TILE = 72
/**
 * The frame that is seen. Ten by six tiles, with gaps of 3, take 747 by 447 and fit inside.
 */
const BOARD = { w: 780, h: 478 } as const
/** Upper left corner of the board, whose outer ring is never seen. */
const CORNER = { x: -6 * (TILE + 3) + 1.5, y: 4 * (TILE + 3) - 1.5 }
/** The fuse: its left end from the clock's middle, and its length. */
const FUSE = { x: -397, w: 515 }
/**
 * One icon stands for each grade, from left to right, so the order here is the order of progress.
 */
const GRADES = ['次品', '下品', '中品', '上品', '绝品']
const GRADE_GAP = 130
/**
 * The length follows `MAX_FINDS`, while the icons follow `GRADES`; the last icon stands at the
 * right end when the two counts agree, as with five: 5 * 130 - 325 = 325.
 */
const GRADES_WIDTH = MAX_FINDS * GRADE_GAP

/**
 * Fixed by its left end, so a change of width moves the right end alone.
 */
const Fuse = ({ name, bar }: { name: string; bar: string }) => (
  <sprite name={name} src={`ui/public#${bar}`} mode="sliced" ax={0} x={FUSE.x} w={FUSE.w} h={14} />
)

/**
 * Both fuses lie in the same place, the second over the first. The fuse ends at -397 + 515 = 118,
 * which is where the flame starts; the trough goes 4 beyond at each end.
 */
const clock = (
  <node name="clock" x={206} y={322} active={false} use={GameClock}>
    <sprite src="ui/public#btn_common_jdtx1" mode="sliced" ax={0} x={FUSE.x - 4} w={FUSE.w + 8} h={22} />
    <Fuse name="exp1" bar="dk_common_jsxthuang" />
    <Fuse name="exp2" bar="dk_zhandou_jsxthong" />
    <spine name="flame" src="effect/uiEft_lianlian_huo" animation="animation" loop x={118} />
    <Num name="time" size={sizes.title} x={166} />
  </node>
)

/**
 * The bar starts one full width to the left, wholly outside the mask. Each 130 it moves to the
 * right brings its end to the next icon, and at x 0 it fills the trough.
 */
const grades = (
  <node name="jindu" y={-302}>
    <Text on="ink" text="淬炼度" bold ax={1} x={-GRADES_WIDTH / 2 - 14} outline="#1b1714" />
    <sprite src="ui/public#btn_common_jdtx1" mode="sliced" w={GRADES_WIDTH + 8} h={22} />
    <node name="mask" w={GRADES_WIDTH} h={14} mask>
      <sprite name="bar" src="ui/public#dk_common_jsxthuang" mode="sliced" w={GRADES_WIDTH} h={14} x={-GRADES_WIDTH} />
    </node>
    {GRADES.map((grade, index) => (
      <sprite
        name={`icon${index + 1}`}
        src={frame('icon_xiaoyouxi_tdysan')}
        x={(index + 1) * GRADE_GAP - GRADES_WIDTH / 2}
      >
        <Num name="lb" text={grade} y={-38} />
      </sprite>
    ))}
  </node>
)

/**
 * `CORNER` comes to (-448.5, 298.5), half of 897 by 597, the size of twelve by eight tiles with
 * gaps of 3. `grade` and `none` share a place on the closing screen, as `img1` and `img2` do on
 * the cover. The z of 99 keeps the closing screen above its siblings.
 */
export default (
  <node use={LinkGame} widget={FILL}>
    <Backdrop />
    <sprite name="bg" />
    <sprite src={frame('dk_xiaoyouxi_qipan')} mode="sliced" {...BOARD} />
    <node name="content" w={0} h={0} {...CORNER}>
      <node name="item" w={TILE} h={TILE} use={LinkGameItem}>
        <sprite name="icon" />
        <sprite name="selected" src={frame('dk_xiaoyouxi_xuanzhong')} active={false} />
        <spine name="uiEft_lianlian_bao" src="effect/uiEft_lianlian_bao" active={false} />
      </node>
    </node>
    <node name="lines" w={0} h={0} {...CORNER}>
      <sprite name="line" src={frame('dk_xiaoyouxi_xian')} mode="sliced" ax={0} h={12} active={false} />
    </node>
    {clock}
    <node name="finds" use={FindMarks}>
      {grades}
      <spine name="effectBoom" src="effect/uiEft_lianlian_chu" active={false} />
      <spine name="effectTuo" src="effect/uiEft_lianlian_tuo" animation="animation" loop active={false} />
    </node>
    <node name="mask">
      <sprite src={frame('dk_xiaoyouxi_zhezhao')} mode="sliced" {...BOARD} blocks />
      <sprite name="img1" src={frame('img_xiaoyouxi_danlu')} y={64} />
      <sprite name="img2" src={frame('img_xiaoyouxi_jianlu')} y={64} active={false} />
      <Text on="ink" text="材料两两入炉，炼出的成色越高，奖励越多" y={-104} />
      <Btn name="btnBegin" text="开炉" w={190} y={-168} />
    </node>
    <TitleBar text="淬炼" back="btnClose" />
    <Knob name="btnRule" src="btn_common_xq" x={597} y={331} />
    <node name="finish" z={99} active={false}>
      <Backdrop name="blackBg" />
      <sprite src={frame('dk_xiaoyouxi_zhezhao')} mode="sliced" {...BOARD} />
      <Title on="ink" text="淬炼结束" size={sizes.banner} font="ttf/CTKaiTiSJ" y={52} />
      <label name="grade" size={sizes.banner} font="ttf/CTKaiTiSJ" color={text.titleOnInk} y={-26} />
      <Text on="ink" name="none" text="火候未到，未能成器" size={sizes.large} y={-26} />
      <Small on="ink" text="点击任意处继续" y={-160} />
    </node>
  </node>
)
