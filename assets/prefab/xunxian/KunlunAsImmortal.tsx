/*
 * Lays out the mountain climb screen: a scene of sky, clouds, peaks and road tiles, the figures
 * standing on the road, and the controls on top. The large parts are built as constants first and
 * placed by the default export, whose order decides what covers what. `KunlunAsImmortal` is bound
 * to the root and reaches the parts by node name. Many nodes start inactive or transparent, as
 * patterns or states to be switched on later.
 */
import { gold, sizes, text } from '#art/style.ts'
import type { Piece } from '#engine'
import { Btn, Cells, Knob, Num, Plate, Rich, Slate, Small, Text, TitleBar } from '#kit'
import { HeroFilterRows } from '#modules/embattle/editor/listPieces.tsx'
import { newEmbattleItem } from '#modules/embattle/newEmbattleItem.ts'
import { HeroCell } from '#modules/embattle/pieces.tsx'
import { KunlunAsImmortal } from '#modules/xunxian/KunlunAsImmortal.ts'
import { Entry } from '#src/prefab/bosses/pieces.tsx'

const art = (frame: string) => `ui/xunxian#${frame}`
/**
 * Offset from one road piece to the next, and the default step of `climbing`.
 */
const STEP = { x: 757.04, y: 219.74 }
/**
 * With `tile2` placed this far right of `tile1`, the road carries on without a gap: its first
 * piece lands at 3884 + 289.5 = 4173.5, where a sixth piece of `tile1` would be at 388 + 5 ×
 * 757.04 = 4173.2. It would also have to stand 1152 higher, since 630 + 5 × 219.74 = 1728.7
 * against 576.7. A change to `STEP` or to either start breaks this match.
 */
const TILE_WIDTH = 3884
/**
 * Length and height of the progress bar. Its ends are at -554 and 554, and the parts of `strip`
 * are placed from them.
 */
const STRIP = { w: 1108, y: -316 }

/** Pieces that climb with the path. */
const climbing = (count: number, frame: string, from: { x: number; y: number }, step = STEP): Piece[] =>
  Array.from({ length: count }, (_, index) => (
    <sprite src={art(frame)} x={from.x + index * step.x} y={from.y + index * step.y} />
  ))

/**
 * Shorter than `STEP` but with nearly the same slope, about 0.29, so clouds and peaks rise at the
 * angle of the road.
 */
const FAR_STEP = { x: 620, y: 180 }

/**
 * Starts with opacity 0 but stays active, so a guard is there from the start yet unseen until it
 * is faded in. The name and plate are children of the spine and fade and move with it.
 */
const guard = (n: number) => (
  <spine name={`guard${n}`} opacity={0}>
    <sprite name="shadow" src={art('dk_kldx_touying')} z={-1} />
    <Num name="lab" size={sizes.body} />
    <sprite name="di" src={art('dk_kldx_mingpai')} y={240} />
    <Num name="lab2" size={sizes.large} color={gold.light} y={239} />
  </spine>
)

/**
 * Holds the figures in one node so that they share the road's coordinates. `chongchi` is a child
 * of `role`, so the effect follows the figure when it moves, and it starts inactive. None of the
 * spines for the figures names a `src` here.
 */
const path = (
  <node name="path">
    <spine name="player" scale={0.9}>
      <sprite src={art('dk_kldx_yun')} y={-6} z={-1} />
      <Num name="name" size={sizes.body} color={text.goodOnInk} y={170} />
      <Slate name="talk" w={210} h={46} y={214} blocks={false}>
        <Small on="ink" name="lab" w={196} h={30} fit="shrink" />
      </Slate>
    </spine>
    {[1, 2, 3].map(guard)}
    <spine name="role">
      <sprite name="shadow" src={art('dk_kldx_touying')} z={-1} />
      <spine
        name="chongchi"
        src="effect/uiEft_kldx_chongchi"
        animation="animation"
        loop
        x={-30}
        y={70}
        z={-1}
        active={false}
      />
    </spine>
  </node>
)

/**
 * Gives one hero slot with two faces, `empty` and `view`. Both start inactive, so nothing is drawn
 * until one is switched on. The health bar is 170 wide inside a trough of 176, which leaves 3 at
 * each end, and `ax={0}` keeps its left end fixed when its width changes. The scale of 0.76 on
 * `hp` shrinks both together.
 */
const slot = () => (
  <node w={226} h={92}>
    <node name="empty" active={false}>
      <sprite src={art('dk_kldx_zhenwei')} />
      <Small on="ink" text="点击选择英雄" x={30} />
    </node>
    <node name="view" active={false}>
      <sprite name="ground" src={art('dk_kldx_yingxiong')} />
      <sprite name="icon" w={74} h={74} x={-70} />
      <sprite name="race" w={26} h={26} x={-98} y={26} />
      <Text on="ink" name="name" bold ax={0} x={-26} y={22} w={130} h={28} align="left" fit="shrink" />
      <Small on="ink" name="tag" ax={0} x={-26} y={0} />
      <node name="hp" x={-26} y={-24} scaleX={0.76}>
        <sprite src="ui/public#btn_common_jdtx1" mode="sliced" ax={0} x={-3} w={176} h={14} />
        <sprite name="bar" src="ui/public#btn_common_jdtx2" mode="sliced" ax={0} w={170} h={8} />
      </node>
      <sprite name="die" src={art('bq_kldx_lijie')} x={-70} active={false} />
    </node>
  </node>
)

/**
 * Stacks three slots from top to bottom by copying the element and adding a y to its props, as
 * `slot` takes no position. Steps of 98 for slots 92 high leave 6 between them. The order counts,
 * since the first child is the top slot. The `add`, `lock` and `red` marks on the button start
 * inactive.
 */
const left = (
  <node name="left" x={-512} y={74}>
    <node name="slots">{[98, 0, -98].map(y => ({ ...slot(), props: { ...slot().props, y } }))}</node>
    <Knob name="btnGubao" src="dk_common_touxiang" x={-60} y={-204} w={84} h={84}>
      <sprite name="icon" w={66} h={66} />
      <sprite name="add" src={art('icon_kldx_jia')} active={false} />
      <sprite name="lock" src="ui/public#dk_common_suo1" w={36} h={36} active={false} />
      <sprite name="red" src="ui/public2#dk_common_hongdian4" x={34} y={34} active={false} />
    </Knob>
    <Num text="随行神器" x={-6} y={-204} size={sizes.body} ax={0} />
  </node>
)

/**
 * The backing sprite takes `blocks`, so touches between the cells do not reach the stage behind.
 * `HeroFilterRows` is called as a plain function with its x and y, not used as a tag. The one
 * `HeroCell` is the pattern for the scrolling grid.
 */
const heroes = (
  <node name="role_list" x={-130} y={-14}>
    <sprite src="ui/embattle1#dk_buzhen_liebiao" mode="sliced" w={476} h={620} blocks />
    <Text on="ink" text="选择三名登仙英雄" bold color={text.titleOnInk} ax={0} x={-222} y={286} />
    <Btn name="btnSave" text="确认上阵" w={136} h={46} size={sizes.body} x={160} y={284} />
    <Cells name="ScrollView" grid gap={0} w={466} h={494} y={12} list={{ isHorizontalCenter: false }}>
      <HeroCell use={newEmbattleItem} />
    </Cells>
    {HeroFilterRows(0, -282)}
  </node>
)

/**
 * The formula centres the pair: n = 1 gives -65 and n = 2 gives 65. The whole node is the button,
 * so the caption under the icon can be tapped too.
 */
const skills = (
  <Slate name="skills" w={300} h={300} x={470} y={40}>
    <Text on="ink" text="同伴借法" bold color={text.titleOnInk} y={118} />
    <Small on="ink" text="出战英雄可施展候战同伴的法术" y={88} w={270} h={28} fit="shrink" />
    {[1, 2].map(n => (
      <node name={`skill${n}`} x={n * 130 - 195} y={-14} w={110} h={140} button>
        <sprite src="ui/public#dk_common_touxiang" w={96} h={96} />
        <sprite name="icon" w={78} h={78} />
        <Small on="ink" name="lb" y={-66} w={116} h={28} fit="shrink" />
      </node>
    ))}
    <Small on="ink" text="点击查看法术说明" y={-118} />
  </Slate>
)

/**
 * The three entries are spaced 100 apart around the middle one. The caption of `btn3` is set at
 * run time, as it carries a count: the sample reads `重置：3`. The small `tip` under the first entry
 * starts inactive.
 */
const buttons = (
  <node name="btns" x={420} y={286}>
    <Entry name="btn1" src={art('btn_kldx_paihang')} caption="排行榜" x={-100}>
      <Plate name="tip" w={110} h={26} y={-68} active={false}>
        <Rich name="lab" on="ink" size={sizes.small} />
      </Plate>
    </Entry>
    <Entry name="btn2" src={art('btn_kldx_shangdian')} caption="昆仑商店" />
    <Entry name="btn3" src={art('btn_kldx_chongzhi')} caption="" x={100} />
  </node>
)

/**
 * `red` lies outside `view`, so the dot can be switched without the prize picture. The plate has
 * no name of its own, and the sample finds it as `plate`; naming it would break that path.
 */
const prize = (
  <node name="first" x={498} y={150} w={240} h={150} button={{ zoom: 0.97 }}>
    <node name="view" active={false}>
      <sprite name="art" w={170} h={170} x={30} y={16} />
      <sprite name="icon" w={64} h={64} x={-74} y={14} />
      <Plate w={240} h={32} y={-58}>
        <Num name="lab" w={230} h={28} fit="shrink" />
      </Plate>
    </node>
    <sprite name="red" src="ui/public2#dk_common_hongdian4" x={-44} y={44} active={false} />
  </node>
)

/**
 * Runs from left to right, starting at -554. The bar begins with width 0 and is anchored at its
 * left end, so width alone shows progress, up to 1108 where `firstReward` sits. `boxes` has its
 * origin at the same end, which makes a child's x a distance along the bar: 554 is halfway. The
 * trough sticks out 3 at both ends. The round mask of 46 trims the 48 wide head icon, and the
 * press zoom of 1 keeps the strip still when tapped.
 */
const strip = (
  <node name="strip" y={STRIP.y} w={1200} h={76} button={{ zoom: 1 }}>
    <sprite src="ui/public#btn_common_jdtx1" mode="sliced" ax={0} x={-STRIP.w / 2 - 3} w={STRIP.w + 6} h={16} />
    <sprite name="bar" src="ui/public#dk_common_jsxthuang" mode="sliced" ax={0} x={-STRIP.w / 2} w={0} h={10} />
    <node name="boxes" x={-STRIP.w / 2}>
      <sprite src={art('dk_kldx_weiwancheng')}>
        <sprite name="icon" w={70} h={70} active={false} />
      </sprite>
    </node>
    <sprite name="firstReward" src={art('dk_kldx_touxiang')} x={STRIP.w / 2}>
      <sprite name="icon" w={70} h={70} />
      <Num name="num" size={sizes.body} ax={1} x={38} y={-32} />
    </sprite>
    <node name="arrow" x={-STRIP.w / 2} active={false}>
      <sprite src={art('dk_kldx_jiantou')} y={26} />
      <node name="head" y={48} w={46} h={46} mask={{ shape: 'ellipse' }}>
        <sprite name="icon" w={48} h={48} />
      </node>
    </node>
  </node>
)

/**
 * The effect on `btnAuto` loops but starts inactive, so the knob looks plain until it is switched
 * on.
 */
const go = (
  <node name="go" x={500} y={-176}>
    <Knob name="btnAuto" src={art('btn_kldx_zdtz2')} x={-102}>
      <spine src="effect/uiEft_kldx_zidong" animation="animation" loop x={50} y={24} scale={0.5} active={false} />
    </Knob>
    <Btn name="btnStart" text="登仙" w={160} h={66} size={sizes.title} x={46} />
  </node>
)

/**
 * Later children are drawn over earlier ones, so the scene comes first and the controls, lists and
 * title bar follow. The road tiles are anchored at their lower left corner, so their pieces are
 * placed from that corner and not from the middle. The widget holds the root to both screen edges.
 * Nine far pieces reach 8 × 620 = 4960 beyond the first.
 */
export default (
  <node w={1280} h={720} widget={{ left: 0, right: 0 }} use={KunlunAsImmortal}>
    <sprite name="sky" src="imgs/bg_kldx" blocks />
    <node name="cloud1" opacity={170}>
      {climbing(9, 'dk_kldx_yuanyun', { x: -500, y: 70 }, FAR_STEP)}
    </node>
    <node name="middle">{climbing(9, 'dk_kldx_shanfeng', { x: -380, y: -40 }, FAR_STEP)}</node>
    <node name="cloud2" opacity={200}>
      {climbing(9, 'dk_kldx_yuanyun', { x: -620, y: -110 }, FAR_STEP)}
    </node>
    <node name="tiles">
      <node name="tile1" w={TILE_WIDTH} h={1200} ax={0} ay={0}>
        {climbing(5, 'dk_kldx_shanlu', { x: 388, y: 630 })}
      </node>
      <node name="tile2" w={TILE_WIDTH} h={1200} ax={0} ay={0}>
        {climbing(5, 'dk_kldx_shanlu', { x: 289.5, y: 576.7 })}
      </node>
    </node>
    {path}
    <Plate name="layer" w={230} h={34} x={0} y={330}>
      <Text on="ink" name="lab" bold color={text.titleOnInk} />
    </Plate>
    {prize}
    {buttons}
    {go}
    {strip}
    <Plate name="tip" w={440} h={30} y={-226}>
      <Small on="ink" name="lab" />
    </Plate>
    {heroes}
    {skills}
    {left}
    <TitleBar text="昆仑登仙" rule />
  </node>
)
