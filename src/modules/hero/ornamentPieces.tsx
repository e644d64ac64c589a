/*
 * Lays out two ornament windows as trees of nodes: a list to pick an ornament from, and the recast
 * window with three popups of its own. The node names tie the layout to the code that fills it:
 * `showOrnamentSummary` looks for `name`, `score` and `skill1`, `showSkillPlace` for paths such as
 * `icon/mask/icon`, so a renamed or moved node breaks the lookup. The smaller builders are shared
 * by both windows or by the popups, and pictures that depend on data have no `src` here.
 */
import { sizes, text } from '#art/style.ts'
import type { NodeProps, Piece } from '#engine'
import { Backdrop, Btn, Close, Cost, Currency, Empty, Heading, List, Num, Panel, Rich, Row, Small, Text } from '#kit'
import type { Child } from '#src/prefab/jsx.ts'
import { RECAST_BAR_WIDTH } from './HeroOrnamentXiLian.ts'
import { CATALOGUE_GRADES } from './OrnamentCatalogue.ts'

// The prefabs of the ornament panels, for whichever window hosts them.

export function OrnamentPicture({ x = 0, y = 0 }: { x?: number; y?: number }): Piece[] {
  // Gives two siblings without a node around them, so `quality` and `icon` land directly in the
  // surrounding node, where `showOrnament` looks for them. The icon of 74 leaves a rim of 6 on
  // each side of the frame of 86.
  return [<sprite name="quality" w={86} h={86} x={x} y={y} />, <sprite name="icon" w={74} h={74} x={x} y={y} />]
}

/**
 * `size` sets the panel and also places the closing button, so the two stay together. `backdrop`
 * is the name of the backdrop's node. Other node props are spread after `active={false}`, so a
 * caller who passes `active` overrides the hidden start.
 */
interface PopupProps extends NodeProps {
  title: string
  size: readonly [w: number, h: number]
  backdrop?: string
  children?: Child
}

/** A window inside a window, hidden at first. */
function Popup({ title, size, backdrop = 'bg', children, ...rest }: PopupProps): Piece {
  return (
    <node active={false} {...rest}>
      <Backdrop name={backdrop} />
      <Panel title={title} w={size[0]} h={size[1]} />
      <Close of={size} />
      {children}
    </node>
  )
}

/** For `HeroOrnament`. */
export function OrnamentList(props: NodeProps): Piece {
  // The three buttons of a row lie on the same spot, so a row is readable only with one of them
  // active.
  const button = { x: 264, w: 140, h: 52 }
  return (
    <Popup title="佩饰更换" size={[760, 620]} {...props}>
      <List name="scrollview" w={710} h={530} y={-24}>
        <Row w={700} h={112}>
          {OrnamentPicture({ x: -286 })}
          <Text name="name" size={sizes.large} bold color={text.titleOnPaper} ax={0} x={-226} y={24} />
          <Small name="score" ax={0} x={-110} y={22} />
          <Text name="skill1" ax={0} x={-236} y={-22} />
          <Text name="skill2" ax={0} x={-136} y={-22} />
          <sprite name="icon_di" w={72} h={72} x={120} y={8} />
          <node name="hero" w={60} h={60} x={120} y={8} mask={{ shape: 'ellipse' }}>
            <sprite name="Hero_taifeng" w={64} h={64} />
          </node>
          <sprite name="dk_zhuangbei_yzb" src="ui/hero#dk_zhuangbei_yzb" x={120} y={-34} />
          <Btn name="btn1" text="穿戴" {...button} />
          <Btn name="btn2" tone="blue" text="替换" {...button} />
          <Btn name="btn3" text="卸下" tone="zi" {...button} />
          <sprite name="jiaobiao" src="ui/hero#bq_zhuangbei_dangqian" x={-323} y={29} />
        </Row>
      </List>
      <Empty text="暂时还没有佩饰哦~" />
    </Popup>
  )
}

/**
 * Contains both states of a place at once: `icon` and `quality` for a skill, `kong` for an empty
 * place, with `writePlace` switching between them. The outer `icon` is the node that is switched,
 * while the sprite that gets the skill's picture is the inner one at `icon/mask/icon`. Children
 * come after the place's own nodes, which is how the choice popup adds its buttons.
 */
function SkillPlace({ children, ...rest }: NodeProps & { children?: Child }): Piece {
  const x = -150
  return (
    <Row w={400} h={104} {...rest}>
      <sprite name="quality" mode="sliced" w={280} h={34} x={44} y={26} />
      <node name="icon" x={x}>
        <sprite src="ui/hero#dk_yxxq_jineng" w={82} h={82} />
        <node name="mask" w={72} h={72} mask={{ shape: 'ellipse' }}>
          <sprite name="icon" w={72} h={72} />
        </node>
      </node>
      <sprite name="kong" src="ui/hero#dk_yxxq_shenbinghui" w={82} h={82} x={x}>
        <sprite name="suo" src="ui/public#dk_common_suo1" w={38} h={38} />
        <sprite name="wenhao" src="ui/hero#img_zhuangbei_wenhao" />
      </sprite>
      <label name="name" size={sizes.body} bold ax={0} x={-84} y={26} />
      <Rich name="des" w={272} maxHeight={48} size={sizes.small} lineHeight={22} ax={0} ay={1} x={-84} y={0} />
      {children}
    </Row>
  )
}

/**
 * Positions count from this node, which itself stands at y 60: `skill1` at -8 lies at 52 in the
 * window and `skill2` at -120 lies at -60. The step of 112 leaves a gap of 8 between rows of
 * height 104. Both halves repeat the same inner names, so a lookup has to go through `ornament1`
 * or `ornament2`.
 */
const side = (name: string, heading: string, x: number) => (
  <node name={name} x={x} y={60}>
    <Heading text={heading} w={400} y={164} />
    {OrnamentPicture({ y: 98 })}
    <SkillPlace name="skill1" y={-8} />
    <SkillPlace name="skill2" y={-120} />
  </node>
)

/**
 * Indexed with the grades of `CATALOGUE_GRADES`, so a grade added there needs a name here too.
 */
const GRADE_NAMES = { 3: '蓝色', 4: '紫色', 5: '橙色' }

/**
 * The grade sets both the name and the place of its button: grade 3 gives `btn3` at x -160, grade
 * 4 gives `btn4` at 0, and grade 5 gives `btn5` at 160.
 */
const catalogue = (
  <Popup name="Ornamentskills" title="技能一览" size={[700, 400]}>
    {CATALOGUE_GRADES.map(grade => (
      <sprite name={`btn${grade}`} mode="sliced" w={150} h={48} x={(grade - 4) * 160} y={106} button={{ zoom: 0.97 }}>
        <label name="lab" text={GRADE_NAMES[grade]} size={sizes.body} bold />
      </sprite>
    ))}
    <List w={640} h={240} y={-56} flow={{ kind: 'grid', gap: 10, resize: true, paddingTop: 40 }}>
      <node name="item" w={120} h={130} button>
        {OrnamentPicture({ y: 16 })}
        <Text name="name" bold y={-46} />
      </node>
    </List>
  </Popup>
)

/**
 * `index + 1` names the places `skill1` and `skill2`, the same numbers as in `SKILL_PLACES`.
 * Centred at -214 and 214, the two rows of width 400 keep 28 between them.
 */
const choice = (
  <Popup name="replace" title="自选一个技能" size={[900, 460]}>
    {OrnamentPicture({ y: 114 })}
    {[-214, 214].map((x, index) => (
      <SkillPlace name={`skill${index + 1}`} x={x} y={0}>
        <Btn text="选择" y={-100} />
      </SkillPlace>
    ))}
    <Small text="所选技能会替换同名的技能，没有同名的则替换同一位置的技能" y={-180} />
  </Popup>
)

/**
 * `lb_1` has no text of its own: the skill that the question is about has to be written into it
 * when the popup opens. The cancelling button is found under the name `pulic_btn_green`.
 */
const confirmation = (
  <Popup name="RelaceTip" title="提示" size={[580, 320]}>
    <Text text="确定只保留洗练结果中的这个技能吗？" size={sizes.large} y={44} />
    <Text name="lb_1" size={sizes.title} bold y={-10} />
    <Btn name="pulic_btn_green" tone="zi" text="取消" x={-115} y={-104} />
    <Btn text="确定" x={115} y={-104} />
  </Popup>
)

/** For `HeroOrnamentXiLian`. */
export function OrnamentRecast(props: NodeProps): Piece {
  // `barY` aligns the recast counter with the button for choosing a skill, `buttonsY` the buttons
  // at the bottom. The groove is 6 wider than `RECAST_BAR_WIDTH` and starts at -333, 3 to the left
  // of the bar, so a full bar keeps a margin of 3 at either end, as it does above and below with
  // heights of 24 and 18.
  const [barY, buttonsY] = [-152, -262]
  // `btn_xilian` and `btn_zaicixilian` share one spot, so only one of them can be shown at a time.
  // The bar has no width here, since it depends on the count of recasts.
  return (
    <Popup title="佩饰洗练" size={[940, 620]} backdrop="blackBg" {...props}>
      {side('ornament1', '当前技能', -234)}
      <sprite src="ui/public#icon_common_jiantou" w={36} h={36} />
      {side('ornament2', '洗练结果', 234)}
      <Text text="洗练次数" x={-390} y={barY} />
      <sprite src="ui/public#btn_common_jdtx1" mode="sliced" w={RECAST_BAR_WIDTH + 6} h={24} ax={0} x={-333} y={barY} />
      <sprite name="bar" src="ui/public#btn_common_jdtx2" mode="sliced" h={18} ax={0} x={-330} y={barY} />
      <Num name="pro" x={-61} y={barY} />
      <Btn name="btn2" tone="blue" text="自选技能" size={sizes.body} w={180} h={48} x={344} y={barY} />
      <node name="item" h={34} y={-208} layout={{ kind: 'row', gap: 24, across: 'center', resize: true }}>
        <Cost name="item1" names={['icon', 'itemnum']} />
        <Cost name="item2" names={['icon', 'itemnum']} />
      </node>
      <Btn name="btn_xilian" text="洗练" w={200} y={buttonsY} />
      <Btn name="btn_zaicixilian" text="再次洗练" w={200} y={buttonsY} />
      <Btn name="btn_tihuan" text="替换技能" tone="blue" w={180} x={344} y={buttonsY} />
      <Btn name="btn1" text="技能一览" tone="blue" size={sizes.body} w={150} h={48} x={-360} y={buttonsY} />
      <node name="huobi" h={36} ax={1} x={470} y={334} layout={{ kind: 'row', gap: 12, resize: true }}>
        <Currency />
      </node>
      {catalogue}
      {choice}
      {confirmation}
    </Popup>
  )
}
