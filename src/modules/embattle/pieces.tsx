/*
 * Lays out the node trees that the team windows share: a hero card for lists, the frame of a
 * picking popup, rows for treasures and creatures, and a note for an empty list. The pieces keep
 * no state and attach no tap handlers. They give their nodes names, by which other code finds and
 * fills them, as `showTreasure` does with a `TreasureRow`; a renamed node needs the same change
 * there. Sizes that must agree are shared through the constants, from the popup down to the button
 * in a row.
 */
import { ink, sizes, text } from '#art/style.ts'
import type { NodeProps, Piece } from '#engine'
import { Backdrop, Btn, Close, Num, Panel, Rich, Row, Slate, Small, Stars, Text } from '#kit'
import type { Child } from '#src/prefab/jsx.ts'
import { SkillBuffTip } from '../tips/SkillBuffTip.ts'

// What the windows of team formation share.

export const art = (frame: string) => `ui/embattle1#${frame}`

/**
 * Props of pieces that take extra nodes, which are placed after their own.
 */
type Parent = NodeProps & { children?: Child }

/**
 * Shared by both card layers and the selection frame, so that they coincide. The cell of 116 by
 * 158 leaves 3 units at each side and 6 above and below.
 */
const CARD = { w: 110, h: 146 }

/** A hero in a list from which a team is picked; see `HeroCard`. */
export function HeroCell(props: NodeProps): Piece {
  // The caller's props come last and so may replace the size or the zoom. Only `recommend` starts
  // hidden; the other marks are visible until the code that fills the cell switches them off. The
  // inner bar is anchored at its left edge, so a smaller width shortens it from the right.
  return (
    <node w={116} h={158} button={{ zoom: 0.96 }} {...props}>
      <sprite name="dk_yxlb_yxkp1" {...CARD} />
      <sprite name="img" w={110} h={110} y={14} />
      <sprite src={art('dk_buzhen_kadi')} w={102} h={56} y={-41} />
      <sprite name="dk_yxlb_yxkp2" {...CARD} />
      <sprite name="job" x={-37} y={55} scale={0.85} />
      <sprite name="zi" x={-37} y={29} />
      <Num name="lab_tx" size={15} color={text.titleOnInk} ax={0} x={-47} y={-36} />
      <Num name="lb_lv" size={16} ax={1} x={48} y={-36} />
      <Stars y={-57} scale={0.74} />
      <sprite name="selected" src={art('dk_buzhen_xuanzhong')} {...CARD} />
      <sprite name="btn_common_jdtx1" src="ui/public#btn_common_jdtx1" mode="sliced" w={112} h={12} y={-72}>
        <sprite name="btn_common_jdtx2" src="ui/public#btn_common_jdtx2" mode="sliced" ax={0} x={-54} w={108} h={8} />
      </sprite>
      <sprite name="ban" src={art('icon_buzhen_jin')} y={10} />
      <sprite name="bq_plxj_yizhenwang" src={art('bq_plxj_yizhenwang')} y={10} />
      <sprite name="bq_plxj_zhu" src={art('bq_plxj_zhu')} x={38} y={24} />
      <sprite name="recommend" src={art('bq_buzhen_tuijian')} x={-24} y={-12} active={false} />
      <TeamTag name="team" label="lb" y={8} />
      <FightCounter y={-78} />
    </node>
  )
}

export function FightCounter(props: NodeProps): Piece {
  // The label has no text of its own; whoever finds it as `lb_1` sets it.
  return (
    <sprite name="use_pro" src="ui/public#dk_purse" mode="sliced" w={64} h={22} {...props}>
      <label name="lb_1" size={16} bold />
    </sprite>
  )
}

/** Names the team that holds something. */
function TeamTag({ label = 'label', ...rest }: NodeProps & { label?: string }): Piece {
  // `label` is taken out of the props because it names the child, not the sprite. `showTeamTag`
  // looks for the default name, which fits the tags of the rows but not the one in a hero cell,
  // named `lb`.
  return (
    <sprite src={art('bq_buzhen_duiwu')} {...rest}>
      <label name={label} size={16} bold color={text.onInk} />
    </sprite>
  )
}

/**
 * Read by both the panel and its close button, which therefore move together when the size
 * changes.
 */
export const PICKER = { w: 700, h: 600 }
/**
 * Centred at -24, the list reaches from -284 to 236 in a panel that spans -300 to 300, which
 * leaves 64 units for the title.
 */
export const PICKER_LIST = { name: 'ScrollView', w: 664, h: 520, y: -24 }
/**
 * Two units narrower than the list at each side.
 */
const ROW = { w: 660, h: 160 }
/**
 * The place of a row's action. Several nodes take it, such as `btnUp` and `btnDown`, and they
 * overlap unless all but one are hidden.
 */
export const ACTION = { x: 254, y: -14, w: 124, h: 52, size: sizes.body }

/** A popup with a list to pick from. */
export function PickerWindow({ title, children, ...rest }: Parent & { title: string }): Piece {
  return (
    <node {...rest}>
      <Backdrop />
      <Panel title={title} {...PICKER} />
      <Close of={[PICKER.w, PICKER.h]} />
      {/* an affix card opens level with this */}
      <node name="info" y={220} />
      {children}
    </node>
  )
}

/** A treasure with its skill; see `showTreasure`. */
export function TreasureRow({ children, ...rest }: Parent): Piece {
  // `content` hangs from the top of the masked view (45 is half of 90) and grows downwards with
  // the text. The height of 90 is repeated as `DESCRIPTION_HEIGHT` in treasureRow.ts, which
  // decides there whether the text scrolls; change both together.
  return (
    <Slate name="item" {...ROW} blocks={false} {...rest}>
      <sprite src="ui/public#dk_common_touxiang" w={112} h={112} x={-254} y={12} />
      <sprite name="icon_fb" w={92} h={92} x={-254} y={12} />
      <Stars x={-254} y={-54} scale={0.85} />
      <label name="lb_skill" size={sizes.large} bold color={text.titleOnInk} ax={0} x={-182} y={50} />
      <Small on="ink" name="lb_time" ax={1} x={176} y={48} />
      <node name="scrollView" w={360} h={90} x={-2} y={-20} scroll>
        <node name="view" w={360} h={90} mask>
          <node name="content" w={360} ay={1} y={45} layout={{ kind: 'column', resize: true }}>
            <Rich on="ink" name="lb_skill_des" w={360} size={18} lineHeight={26} use={SkillBuffTip} />
          </node>
        </node>
      </node>
      <Btn name="btn_zhuangpei" text="装配" {...ACTION} />
      <sprite name="wz_yxmj_zpz" src={art('wz_buzhen_zpz')} x={ACTION.x} y={ACTION.y} />
      <TeamTag name="tag" x={ACTION.x} y={44} />
      {children}
    </Slate>
  )
}

/** A creature with its power and aptitude; see `showCreature`. */
export function CreatureRow({ children, ...rest }: Parent): Piece {
  return (
    <Row {...ROW} {...rest}>
      <sprite name="qualityImg" w={104} h={138} x={-266} />
      <sprite name="creaturImg" w={92} h={124} x={-266} />
      <sprite name="sexImg" x={-234} y={49} />
      <label name="nameLbl" size={sizes.large} bold color={text.titleOnPaper} ax={0} x={-198} y={50} />
      <Small text="战力：" ax={0} x={-84} y={48} />
      <Text name="fightLbl" bold color={ink.deep} ax={0} x={-34} y={48} />
      <Small text="资质：" ax={0} x={60} y={48} />
      <Text name="zzLbl" bold color={ink.deep} ax={0} x={110} y={48} />
      <Btn name="btnUp" text="上阵" {...ACTION} />
      <Btn name="btnDown" text="下阵" tone="zi" {...ACTION} />
      <TeamTag name="teamTag" x={ACTION.x} y={44} />
      {children}
    </Row>
  )
}

export function NoCreatures(): Piece {
  // Hidden at first, so a list that is still loading isn't taken for an empty one.
  return (
    <node name="empty" active={false}>
      <sprite src={art('img_buzhen_zhuayin')} y={30} />
      <Text text="暂时还没有灵兽哦~" color={text.softOnPaper} y={-60} />
    </node>
  )
}
