/*
 * Builds the full tower screen: a scrolling mountain in the middle, menu buttons on the left, the
 * storey panel on the right, idle and boss rewards between them, and a gate overlay on top.
 * `Guixu` drives the root, and the mountain, event badge and purse have scripts of their own.
 * Scripts and samples reach nodes by name, so renaming one here breaks a lookup rather than a type
 * check.
 */
import { fontFiles, gold, ink, sizes, text } from '#art/style.ts'
import { Btn, FILL, flatCurrency, List, Num, PageTitle, RedDot, Small, Text } from '#kit'
import { Guixu } from '#modules/guixu/Guixu.ts'
import { GuixuMountain } from '#modules/guixu/Mountain.ts'
import { TowerEventBadge } from '#modules/guixu/TowerEventBadge.ts'
import { TowerPurse } from '#modules/guixu/TowerPurse.ts'
import { BossReward } from '#src/prefab/towers/BossReward.tsx'
import { FloorPanel } from '#src/prefab/towers/FloorPanel.tsx'

const MOUNTAIN = { x: -200, w: 560, h: 720 }
/**
 * `h` must stay `step` times the number of entries in `PATH`: 150 * 5 = 750.
 */
const BLOCK = { h: 750, step: 150 }
const SUMMIT_HEIGHT = 420
/** Where the path leads from storey to storey; `img_pata_shanti` is painted to match. */
const PATH = [-130, 10, 140, 80, -60]
/**
 * `resize` fits the row to its contents, so icon and number stay together as the number grows.
 */
const inRow = { kind: 'row', gap: 4, across: 'center', resize: true } as const

/**
 * Everything that can stand on one storey, reused by the summit and by each slot so that both
 * offer the same child names. The `cleared` and `marker` sprites start hidden.
 */
const onLedge = [
  <sprite src="ui/guixu#img_pata_shitai" y={-16} />,
  <spine name="role" y={-8} />,
  <sprite name="cleared" src="ui/guixu#bq_pata_tongguan" y={24} active={false} />,
  <sprite name="marker" src="ui/guixu#bq_pata_zhan" x={72} y={-38} active={false} />,
  <sprite name="plate" y={-38}>
    <Num name="lb" />
  </sprite>,
]

/**
 * Two templates make up the list: one summit and a block of five storeys. Within a block, step 0
 * sits at 150 * 0.5 - 375 = -300 and step 4 at 300. With no gap between blocks, the next ledge is
 * again 150 away, so the climb stays even across the seam. The summit's origin is its ledge, at
 * 28% of the height; its picture is raised by 0.22 * 420 = 92.4 to stay centred on the node.
 */
const mountain = (
  <List name="mountain" {...MOUNTAIN} flow={{ kind: 'column', gap: 0, resize: true }} use={GuixuMountain}>
    <node name="summit" w={MOUNTAIN.w} h={SUMMIT_HEIGHT} ay={0.28}>
      <sprite src="ui/guixu#img_pata_shanding" y={(0.5 - 0.28) * SUMMIT_HEIGHT} />
      {onLedge}
    </node>
    <node name="block" w={MOUNTAIN.w} h={BLOCK.h}>
      <sprite src="ui/guixu#img_pata_shanti" />
      <node name="slots">
        {PATH.map((x, step) => (
          <node name={`slot${step}`} x={x} y={BLOCK.step * (step + 0.5) - BLOCK.h / 2}>
            {onLedge}
          </node>
        ))}
      </node>
    </node>
  </List>
)

/**
 * Each name is both the node name and the picture name in the `ui/guixu` atlas, so the two have to
 * change together.
 */
const BUTTONS = [
  ['btn_jjc_paihangbang', '排行榜'],
  ['btn_jjc_shop', '归墟商店'],
  ['btn_pata_yxlb', '英雄'],
  ['btn_tongguanjilu_pata', '通关记录'],
  ['btnFund', '归墟基金'],
  ['activity', '归墟争锋'],
] as const

/**
 * The activity button names its caption `title`, because its `lb` holds the remaining time. The
 * other buttons keep their caption in `lb`. The column starts at its top edge (`ay={1}`) and grows
 * downwards.
 */
const left = (
  <node name="left" x={-574} y={262} ay={1} w={90} layout={{ kind: 'column', gap: 12, resize: true }}>
    {BUTTONS.map(([name, caption]) => (
      <node name={name} w={84} h={88} button {...(name === 'activity' && { use: TowerEventBadge })}>
        <sprite src={`ui/guixu#${name}`} y={8} />
        <Num name={name === 'activity' ? 'title' : 'lb'} text={caption} y={-32} />
        {name === 'activity' && <Num name="lb" x={4} y={-54} w={124} h={22} fit="shrink" />}
        {name === 'btn_jjc_paihangbang' && (
          <sprite name="rank" src="ui/guixu#bq_pata_paiming" x={24} y={36} active={false}>
            <Num name="lb" w={40} h={22} fit="shrink" />
          </sprite>
        )}
        {name === 'btnFund' && <RedDot of={[84, 88]} />}
      </node>
    ))}
  </node>
)

const idleReward = (
  <node name="btn_guaji_jiangli" x={178} y={-112} w={110} h={130} button>
    <spine name="glow" src="effect/uiEft_guixu_lingqu" animation="animation" loop y={14} active={false} />
    <sprite src="ui/guixu#btn_guaji_jiangli" y={14} />
    <Num name="lb" y={-14} size={sizes.body} />
    <Num text="挂机冥石" y={-38} />
    <node name="rate" y={-58} layout={inRow}>
      <sprite name="icon" scale={0.7} />
      <Num name="num" size={sizes.tiny} />
    </node>
  </node>
)

/**
 * Extra content for the shared floor panel. It starts hidden, and the button has no caption until
 * one is set.
 */
const panel = (
  <FloorPanel x={436} y={-24} special active={false}>
    <node name="gain" y={-80} layout={inRow}>
      <Small text="通关后挂机收益" />
      <Text name="num" bold color={text.good} />
      <sprite name="icon" scale={0.8} />
    </node>
    <Text name="lb_3" text="归墟五山，尽在脚下" size={sizes.large} color={text.titleOnPaper} y={86} />
    <Small name="hint" text="战胜守关者不消耗归墟令" y={-136} />
    <Btn name="btn_tiaozhani_pata" text="" w={220} h={68} y={-196} />
  </FloorPanel>
)

/**
 * Covers the screen and blocks touches while active, so it comes last in the tree.
 */
const gate = (
  <node name="gate" widget={FILL} blocks active={false}>
    <spine name="patakaiqi" src="effect/patakaiqi" />
    <label name="nextname" font={fontFiles.brush} size={84} color={gold.light} outline={ink.black} outlineWidth={4} />
  </node>
)

export default (
  <node widget={FILL} use={Guixu}>
    <sprite name="bg" src="imgs/bg_guixu" ay={0} y={-360} blocks />
    {mountain}
    {panel}
    {left}
    {idleReward}
    <BossReward x={178} y={-270} />
    <PageTitle text="归墟" back="btn_pulic_houtui" rule />
    <node name="purse" y={332} use={TowerPurse}>
      {flatCurrency(0, 170)}
      {flatCurrency(1, 356)}
      {flatCurrency(2, 542)}
    </node>
    {gate}
  </node>
)
