/*
 * Builds the world boss page from a full-screen scene and four groups around its edges, with
 * ActivityWorldBoss in charge of the whole. The edge groups and the title start moved outwards,
 * and that offset adds to their children's own positions. Many nodes begin hidden, at zero scale
 * or without a picture, and show nothing until the page fills them. Names such as name, tip, lb
 * and damage recur in several groups, so they must be looked up within their group.
 */
import { sizes, text } from '#art/style.ts'
import { FILL, Knob, Num, PageTitle, Plate, Progress, RedDot, Rich, Slate, Small, Text, TierSlot } from '#kit'
import { ActivityWorldBoss } from '#modules/activityworldboss/ActivityWorldBoss.ts'
import { Entry } from '#src/prefab/bosses/pieces.tsx'
import { worldBossArt as art, BossTeam } from '#src/prefab/bosses/worldBoss.tsx'

/** The damage bar is this long in the event's own measure, and drawn smaller. */
const BAR = { length: 1916, scale: 0.4 }
/**
 * The bar is drawn 1916 * 0.4 = 766.4 long, so it runs from -520 to about 246 and ends short of
 * the reward button at 296.
 */
const BAR_X = -520

const avatar = (
  <node name="player" active={false}>
    <spine name="figure" scale={0.5} />
    <Num name="name" y={96} />
  </node>
)

/**
 * Starts at scale 0, so it is active yet invisible until it is scaled up.
 */
const serverBox = (
  <node name="box" x={-330} y={232} scale={0} button>
    <spine name="chest" src="effect/uiEft_yslx_baoxiang" animation="animation" loop />
    <Num text="全服最高" y={-54} />
    <Progress w={130} h={16} y={-74} tone="gold" />
    <Num name="damage" y={-74} />
    <sprite name="hint" src="ui/public#dk_common_tips" mode="sliced" x={150} y={30} w={180} h={40}>
      <Small on="ink" text="全服伤害，人人有奖" />
    </sprite>
  </node>
)

/**
 * Listed from back to front: backdrop and clouds, then the boss and the players, then the mist,
 * with plate, speech and chest over them. The boss is mirrored by a negative scaleX, so code that
 * resizes it has to keep the sign.
 */
const scene = (
  <node name="scene">
    <spine name="backdrop" />
    <sprite name="backdrop2" src={art('bg_yslx_yun')} y={250} />
    <spine name="boss" x={184} y={-150} scaleX={-0.92} scaleY={0.92} active={false} />
    <node name="players" x={30} y={-20}>
      {avatar}
    </node>
    <sprite name="front" src={art('bg_yslx_wu')} y={-190} />
    <node name="plate" x={190} y={214}>
      <Plate w={300} h={44} />
      <Text name="name" on="ink" size={sizes.title} bold color={text.titleOnInk} />
      <Knob name="btnInfo" src="btn_common_xq" x={126} scale={0.8} />
    </node>
    <node name="talk" active={false}>
      <sprite src="ui/public#dk_common_tips" mode="sliced" w={320} h={44} />
      <Small name="lb" on="ink" w={300} h={30} fit="shrink" />
    </node>
    {serverBox}
  </node>
)

/**
 * The children are placed for a group standing at 0; with its 200 added, the plate starts at 518.
 * The two phase sprites have no picture of their own yet.
 */
const top = (
  <node name="UI_top" y={200}>
    <Plate w={620} h={72} y={318} />
    <sprite name="phase1" x={-200} y={322} />
    <sprite name="phase2" x={200} y={322} />
    <Progress w={330} y={328} tone="gold" />
    <Num name="time" y={328} />
    <Small name="tip" on="ink" y={300} />
  </node>
)

/**
 * The rank button starts at -300 - 572 = -872 and reaches -572 when the group is brought to 0. In
 * its tip, server and group lie on the same spot, so one of them has to be hidden before the tip
 * is scaled up from 0.
 */
const left = (
  <node name="UI_left" x={-300}>
    <Entry name="btnRank" src={art('btn_yslx_paihang')} caption="排行榜" x={-572} y={216}>
      <node name="tip" x={96} scale={0}>
        <sprite src="ui/public#dk_purse" mode="sliced" w={126} h={30} x={2} />
        <Small name="server" on="ink" text="全服" x={-36} />
        <Small name="group" on="ink" text="小组" x={-36} />
        <Rich name="lb" on="ink" size={sizes.small} x={18} />
      </node>
    </Entry>
    <Entry name="btnTask" src={art('btn_yslx_renwu')} caption="首领任务" x={-572} y={108} />
  </node>
)

/**
 * The list of traits is anchored at its top edge, so it grows downwards from under the heading
 * however many lines it has.
 */
const right = (
  <node name="UI_right" x={400}>
    <Slate name="traits" w={290} h={112} x={478} y={230}>
      <Small on="ink" text="首领特性" bold color={text.titleOnInk} y={38} />
      <node name="list" y={20} ay={1} layout={{ kind: 'column', gap: 4, resize: true }}>
        <Small on="ink" text={'两队轮番上阵，第二队接着打\n两队的伤害合并计算'} lineHeight={26} />
        <Small on="ink" text="攻势越来越猛，活得久伤害高" />
        <Small on="ink" text="等级较低的英雄获得加成" />
      </node>
    </Slate>
    <BossTeam name="team1" caption="第一队" x={478} y={112} button={{ zoom: 0.98 }} />
    <BossTeam name="team2" caption="第二队" x={478} y={10} button={{ zoom: 0.98 }} />
  </node>
)

/**
 * The track is squeezed along x, so its bar takes a width in the event's own measure, up to 1916.
 * The reward cells lie beside it in content, which has the shrunken width but no scale: inside the
 * track they would be squashed. Their positions must therefore be multiplied by BAR.scale, so a
 * mark at 958 falls at 383.2.
 */
const bottom = (
  <node name="UI_bottom" y={-300}>
    <sprite src={art('bg_yslx_di')} y={-270} />
    <sprite name="emblem" x={BAR_X - 54} y={-296} />
    <Num name="damage" x={BAR_X - 54} y={-340} size={sizes.body} />
    <node name="track" x={BAR_X} y={-300} scaleX={BAR.scale}>
      <sprite src="ui/public#btn_common_jdtx1" mode="sliced" ax={0} w={BAR.length} h={18} />
      <sprite name="bar" src="ui/public#dk_common_jsxthuang" mode="sliced" ax={0} w={0} h={12} />
    </node>
    <node name="content" x={BAR_X} y={-300} ax={0} w={BAR.length * BAR.scale}>
      <TierSlot cellScale={0.68} />
    </node>
    <Knob name="btnReward" src="icon_common_diyi" x={296} y={-262} active={false}>
      <Num text="排名奖励" y={-34} />
    </Knob>
    <Knob name="btnBuff" src={art('btn_yslx_zengyi')} x={370} y={-290}>
      <sprite name="icon" w={64} h={64} />
      <Num name="lb" text="选择增益" y={-44} />
      <RedDot of={[86, 86]} />
    </Knob>
    <Knob name="btnFight" src={art('btn_yslx_tiaozhan')} x={520} y={-290} />
  </node>
)

/**
 * The ground comes first to lie beneath the rest, and the transition effect last to cover it. That
 * effect stays inactive until it is played.
 */
export default (
  <node widget={FILL} use={ActivityWorldBoss}>
    <node name="ground" w={2000} h={1000} blocks />
    {scene}
    {top}
    {left}
    <node name="title" x={-600}>
      <PageTitle name="bar" text="世界首领" rule />
    </node>
    {right}
    {bottom}
    <spine name="dazhuanchang" src="effect/uiEft_tdzl_yun" active={false} />
  </node>
)
