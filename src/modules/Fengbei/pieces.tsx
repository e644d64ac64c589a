/*
 * Lays out the monument page, the blessing page, the menu between pages and the unlock popup. The
 * pieces hold only fixed looks and starting positions; the texts, pictures and visibility that
 * depend on the player are set later by code that looks nodes up by name. Renaming a node here
 * therefore breaks that lookup, and the order of children matters wherever they are addressed by
 * index. The four roots start inactive and have to be switched on from outside.
 */
import { sizes, text } from '#art/style.ts'
import type { NodeProps, Piece } from '#engine'
import { Backdrop, Btn, Heading, Knob, Line, Num, Paper, Plate, RedDot, Rich, Row, Small, Text, Title } from '#kit'
import { frame } from './panels.ts'

/**
 * Shared by the task panel and the blessing page. The skill panel takes it too, but with its own
 * height and an anchor of 1 - 305 / 340, about 0.1, which puts its top edge 305 above y, just like
 * that of the full panel.
 */
const PANEL = { w: 470, h: 610, x: -385, y: -22 }
/** It begins where the panel of tasks does. */
const SKILL_PANEL_HEIGHT = 340
/** Where the monument stands. */
const STAGE_X = 220
/**
 * Numbers the nodes of the two attributes, such as fx01 and fx02, which matches the limit of two
 * in showAttributes.
 */
const TWO = [1, 2]

/** Skill and attributes at the head of both panels. */
const gifts = [
  <sprite name="icon" w={92} h={92} x={-160} y={232} />,
  <Title ax={0} x={-100} y={262} />,
  TWO.map(n => [
    <sprite name={`fx0${n}`} x={-88} y={258 - 30 * n} scale={0.85} />,
    <Small name={`attn${n}`} ax={0} x={-70} y={258 - 30 * n} />,
    <Text name={`att${n}`} bold color={text.good} ax={0} x={50} y={258 - 30 * n} />,
  ]),
]

/**
 * The bar is anchored at its left end, so scaling it in showTask makes it grow to the right. It
 * runs from -93 to 87, which puts its middle at -3, where the progress text sits.
 */
function TaskRow(props: NodeProps): Piece {
  // Both buttons lie on the same spot, with the stamp for a claimed reward at the same x, since
  // showTask leaves just one of the three visible.
  const action = { x: 150, w: 100, h: 46, size: sizes.body }
  return (
    <node w={430} h={96} {...props}>
      <Row w={410} h={96} x={10} />
      <Text name="lb_1" ax={0} x={-96} y={18} w={190} h={28} align="left" fit="shrink" />
      <sprite src="ui/public#btn_common_jdtx1" mode="sliced" ax={0} x={-96} y={-18} w={186} h={20} />
      <sprite name="bar" mode="sliced" ax={0} x={-93} y={-18} w={180} h={14} />
      <Num name="lb_2" size={15} x={-3} y={-18} />
      <Btn name="btn_lingqu_fengbei" text="领取" {...action} />
      <Btn name="btn_qianwang_fengbei" text="前往" tone="blue" {...action} />
      <sprite name="cmp" src="ui/public#bq_common_yilingqu" x={action.x} />
    </node>
  )
}

/**
 * Both layers of the monument page are built from this, so showMonument can fill either one
 * through the same child names.
 */
function Stele({ children, ...rest }: NodeProps & { children?: Piece }): Piece {
  return (
    <node {...rest}>
      <sprite name="icon" x={STAGE_X} y={-10} />
      <spine name="zhongjing" src="effect/fengbeiwu" x={STAGE_X} y={-10} />
      {children}
    </node>
  )
}

/**
 * The second layer starts at 1600, the distance of a slide, and thus out of view. The task rows
 * are 102 apart, and the four of them match the mist, which lifts by 25 of 100 per task. The eight
 * buttons run from x = -294 to 294 around the stage; MonumentPage takes a button's place among its
 * siblings as the monument's number, so their order must stay and nothing else may be put between
 * them.
 */
export function Monuments(): Piece {
  return (
    <node name="main" active={false}>
      <Stele name="bg">
        <node name="area" x={STAGE_X} y={-10} w={340} h={500} />
      </Stele>
      <Stele name="bg1" x={1600} />
      <sprite name="name" x={STAGE_X + 250} y={110} />
      <spine name="fengbeijihuo" src="effect/fengbeijihuo" animation="" loop x={STAGE_X} />
      <Plate name="activity" w={150} h={30} x={STAGE_X} y={-120}>
        <Text on="ink" text="点击唤醒" size={sizes.small} bold color={text.titleOnInk} />
      </Plate>
      <Paper name="leftkuang" {...PANEL}>
        {gifts}
        <Heading text="完成试炼，驱散迷雾" w={420} y={152} />
        <node name="items" x={-10} y={78}>
          {[0, 1, 2, 3].map(n => (
            <TaskRow name={`task${n + 1}`} y={-102 * n} />
          ))}
        </node>
      </Paper>
      <Paper name="jinengxiangqing" {...PANEL} h={SKILL_PANEL_HEIGHT} ay={1 - PANEL.h / 2 / SKILL_PANEL_HEIGHT}>
        {gifts}
        <Heading text="丰碑技能" w={420} y={152} />
        <Small name="lb_2" ax={0} x={-200} y={110} />
        <Rich name="richtext" w={400} ay={1} y={86} />
      </Paper>
      <node name="btn" x={STAGE_X} y={-312}>
        {[1, 2, 3, 4, 5, 6, 7, 8].map(n => (
          <sprite name={`fb${n}`} x={84 * (n - 4.5)} w={72} h={72} button>
            <RedDot of={[72, 72]} />
          </sprite>
        ))}
      </node>
    </node>
  )
}

/**
 * The holder of the costs has a single slot, which serves as the pattern for as many as the level
 * asks for. The button and the notice of the highest level are never shown together once
 * showBlessing has run.
 */
export function Blessing(): Piece {
  // The parts are siblings of the paper, not its children, so each has to be moved to the panel's
  // x itself.
  const { x } = PANEL
  return (
    <node name="tujian" active={false}>
      <spine name="fenbeijiachi" src="effect/fengbeijiachi" x={STAGE_X} />
      <label name="lb_1" size={96} bold color={text.titleOnInk} outline="#1b1714" outlineWidth={6} x={STAGE_X} />
      <Paper {...PANEL} />
      <Title text="丰碑加持" x={x} y={232} />
      <Title name="lb_2" size={34} x={x - 90} y={160} />
      <sprite name="arrow" src="ui/public#icon_common_jiantou" x={x} y={160} />
      <Title name="lb_3" size={34} color={text.good} x={x + 90} y={160} />
      {TWO.map(n => (
        <Row name={`shuxingjiacheng${n}`} w={400} h={50} x={x} y={140 - 58 * n}>
          <sprite name="fx01" x={-168} />
          <Text name="lb_2" ax={0} x={-144} />
          <Text name="lb_1" bold color={text.good} ax={1} x={176} />
        </Row>
      ))}
      <Line w={400} x={x} y={-36} />
      <node name="props" x={x} y={-104} h={80} layout={{ kind: 'row', gap: 20, across: 'center', resize: true }}>
        <node w={130} h={80}>
          <Text name="lb" size={sizes.small} y={-52} />
        </node>
      </node>
      <Btn name="btn_jiachi_fengbei" text="加持" x={x} y={-250}>
        <RedDot of={[168, 58]} />
      </Btn>
      <Text name="full" text="加持已达到最高等级" bold color={text.warning} x={x} y={-150} />
    </node>
  )
}

/**
 * The knobs stand at -50 and 90 from the menu's own position, and both begin with the same
 * picture.
 */
export function PageMenu(): Piece {
  return (
    <node name="menu" x={470} y={316} active={false}>
      {TWO.map(n => (
        <Knob name={`btn${n}`} src={frame('btn_up_jiachi_fengbei')} x={140 * n - 190} />
      ))}
    </node>
  )
}

/** Any tap leads on. */
export function UnlockPopup(): Piece {
  // The child names are those that showUnlocked and showSkill look up. The heading has a name of
  // its own to keep it apart from the title that receives the skill's name.
  return (
    <node name="jihuofengbeitishi" active={false}>
      <Backdrop name="shade" />
      <Backdrop name="blackBg" />
      <spine src="effect/uiEft_gongxihuode" animation="uiEft_gongxihuode_loop" loop x={-230} scale={1.4} />
      <sprite name="icon" x={-230} scale={0.9} />
      <sprite name="txt_name_fengbei" x={-10} y={60} />
      <Title on="ink" name="heading" text="丰碑苏醒" size={sizes.banner} y={290} />
      <sprite name="icon_FBskill" w={92} h={92} x={130} y={110} />
      <Title on="ink" ax={0} x={192} y={128} />
      <Small on="ink" name="lb_2" ax={0} x={192} y={90} />
      <Rich on="ink" name="richtext" w={380} ax={0} ay={1} x={84} y={40} />
      <Text on="ink" text="点击任意处继续" y={-300} />
    </node>
  )
}
