/*
 * Lays out the heroes' places and the controls around them: equipment, power, leader, battle and
 * advice buttons, and the bubble about the leader. The pieces hold no behaviour; the editor's
 * functions find the nodes by name, attach the taps and set what is visible. The buttons hang
 * under one node, right, so that realFight can slide them out together.
 */
import { sizes, text } from '#art/style.ts'
import type { NodeProps, Piece } from '#engine'
import { Btn, Knob, Num, Plate, RedDot, Rich, Stars } from '#kit'
import type { Child } from '#src/prefab/jsx.ts'
import { art, FightCounter } from '../pieces.tsx'

/** The pattern of a hero's place; his feet are at its middle. See `HeroSlot`. */
export function Slot(): Piece {
  // Two nodes are called role, one inside the other. The inner one holds what belongs to a hero
  // and starts hidden, while the picture of the empty place lies outside it and does not vanish
  // with it.
  return (
    <node name="role" active={false}>
      <sprite name="role_img" src={art('img_buzhen_kongwei')} y={90} />
      <node name="role" active={false}>
        <spine name="light" src="effect/uiEft_buzhenguang" />
        <spine name="sp_role" />
        <node name="info" y={-46}>
          <Plate w={150} h={32} />
          <sprite name="racial" x={-34} scale={0.72} />
          <label name="lab_1" size={sizes.body} bold color={text.onInk} ax={0} x={-12} />
          <sprite name="icon_captain" src={art('icon_buzhen_duizhang')} y={28} scale={0.85} />
          <sprite name="zhuzhan" src={art('bq_buzhen_zhuzhan')} x={84} />
          <FightCounter x={80} />
        </node>
      </node>
      <spine name="uiEft_gongmingyingxiong" src="effect/uiEft_gongmingyingxiong" active={false} />
    </node>
  )
}

export function SkillBadge(props: NodeProps): Piece {
  // The caller's props come last and so override the size, place and hidden state given here. The
  // label says that no secret skill is fitted, and showSlot switches the badge on for a placed
  // hero by heroOccSkillRed.
  return (
    <Plate w={160} h={28} y={56} active={false} {...props}>
      <RedDot active x={-50} y={0} scale={0.7} />
      <label text="未装配秘技" size={sizes.small} color={text.onInk} x={10} />
    </Plate>
  )
}

function RoundButton({ caption, children, ...rest }: NodeProps & { caption: string; children?: Child }): Piece {
  // The rest comes after y, so a button can leave the bottom row, as the two advice buttons do
  // with y 150. The children are drawn first, which keeps the caption and the red dot on top of
  // the icon.
  return (
    <sprite src={art('dk_buzhen_yuan')} y={-292} button {...rest}>
      {children}
      <Num text={caption} size={18} y={-46} />
      <RedDot of={[84, 84]} />
    </sprite>
  )
}

/**
 * Both btn_fb and btnCreatur take this pair, so the names occur twice under right, and a lookup
 * has to start from the button. Plus and lock lie on the same spot, and whoever fills the button
 * has to choose between them.
 */
const emptyMarks = [
  <sprite name="dk_buzhen_jia" src="ui/public#icon_common_jia" />,
  <sprite name="img_common_unclock" src="ui/public#img_common_suo" scale={1.2} />,
]

/** The buttons around the team. */
export function Controls(): Piece {
  // btnRecommend and btnRecommendHero share one place, so just one of them should be visible;
  // updateBossGuideView shows the second when there is advice on a boss. showGuideHand copies the
  // position of btn_battle to a sibling under right, which holds as long as the button remains a
  // direct child.
  return (
    <node name="right">
      <RoundButton name="btn_fb" caption="神器" x={-96}>
        <sprite name="icon_tx_fb" w={68} h={68} />
        {emptyMarks}
        <Stars y={-27} scale={0.6} />
      </RoundButton>
      <RoundButton name="btnCreatur" caption="灵兽" x={4}>
        <sprite name="icon" w={60} h={60} />
        {emptyMarks}
      </RoundButton>
      <Knob name="btnDis" src={art('btn_buzhen_jin')} x={40} y={-318} />
      <Plate name="myfight" w={290} h={52} x={200} y={-300}>
        <Num text="战力" size={sizes.large} color={text.titleOnInk} x={-88} />
        <node name="fight" x={-56} />
      </Plate>
      <RoundButton name="btn_setcaptain" caption="设置队长" x={386}>
        <sprite src={art('icon_buzhen_qi')} y={2} />
      </RoundButton>
      <Btn name="btn_battle" text="挑战" size={32} w={180} h={76} x={536} y={-298} />
      <RoundButton name="btnRecommend" caption="推荐阵容" x={584} y={150} scale={0.82}>
        <sprite src={art('icon_buzhen_tuijian')} y={2} />
      </RoundButton>
      <RoundButton name="btnRecommendHero" caption="首领攻略" x={584} y={150} scale={0.82}>
        <sprite src={art('icon_buzhen_tuijian')} y={2} />
      </RoundButton>
    </node>
  )
}

/** The bubble that advises on the leader. Its figure draws the ground, and the words ride on its bone. */
export function CaptainTip(): Piece {
  // The nested names spell the path of bones in the skeleton, from root to bone, and must match it
  // for the words to follow the movement. The content is hidden separately from the figure, so
  // showing the bubble in full means switching on both.
  return (
    <spine name="CaptainTip" src="effect/uiEft_duizhangtishi" x={70} y={80} active={false}>
      <node name="ATTACHED_NODE_TREE">
        <node name="ATTACHED_NODE:root">
          <node name="ATTACHED_NODE:bone">
            <node name="content" w={420} h={110} active={false}>
              <Rich name="rt_1" w={380} size={19} lineHeight={26} ay={1} y={44} />
              <label name="lab_1" size={19} bold color={text.link} w={140} h={34} fit="shrink" x={126} y={-22} button />
            </node>
          </node>
        </node>
      </node>
    </spine>
  )
}
