/*
 * Lays out the guild duel: two groups of fighters facing each other, the star race and the time on
 * top, one main button for the phase and a column of entries on the right. The two sides come from
 * one table of places, and GuildDuel on the root fills and activates what the phase needs.
 */
import { sizes, text } from '#art/style.ts'
import { Btn, FILL, Num, PageTitle } from '#kit'
import { GuildDuel } from '#modules/guild/guiildDuel/GuildDuel.ts'
import { Entry } from '#src/prefab/bosses/pieces.tsx'
import { starRace } from '#src/prefab/guild/pieces.tsx'

/**
 * Places of the fighters as x, y and scale, written for the left side. The right side multiplies x
 * and the horizontal scale by -1, so the first place becomes x 170 with scaleX -1 and scaleY 1,
 * and the figure faces the other way. The name is a sibling of the spine, so it is neither
 * mirrored nor scaled.
 */
const SLOTS = [
  [-170, -150, 1],
  [-286, 6, 0.78],
  [-368, -196, 0.92],
  [-470, -40, 0.78],
] as const

/** The foremost holders of one guild, who face the other's. */
const line = (name: string, side: 1 | -1) => (
  <node name={name}>
    {SLOTS.map(([x, y, scale]) => (
      <node x={x * side} y={y} active={false}>
        <spine name="spine" scaleX={scale * side} scaleY={scale} />
        <Num name="name" size={sizes.body} y={-18} />
      </node>
    ))}
  </node>
)

/**
 * Node name, picture and caption of each entry, in order from the top. The order counts: index
 * sets the height, from 150 down to 150 - 4 * 104 = -266, and entries from index 3 on start
 * inactive.
 */
const entries = [
  ['btn1', 'btn_xmdj_shop', '仙盟商店'],
  ['btn2', 'btn_xmdj_jiangli', '对决奖励'],
  ['btn3', 'btn_xmdj_renwu', '对决任务'],
  ['btn4', 'btn_xmdj_paimai', '拍卖行'],
  ['btn5', 'btn_xmdj_zhenrong', '防守阵容'],
] as const

/**
 * Shared by the three phase buttons, which lie on the same spot and start hidden, so that one is
 * shown per phase.
 */
const phaseButton = { x: 0, y: -262, w: 230, h: 74, active: false }

/**
 * The names btn1 to btn3 occur twice, once for the phase buttons directly under the root and once
 * for entries under bottom. They are told apart by path alone, so a lookup must start from the
 * right parent.
 */
export default (
  <node widget={FILL} use={GuildDuel}>
    <sprite name="bg" src="imgs/bg_guildduel" blocks />
    {line('left', 1)}
    {line('right', -1)}
    <node name="top" y={236}>
      <sprite name="dk_common_xiaoheidi3" src="ui/GuildDuel#dk_xmdj_top" mode="sliced" w={980} h={110} />
      {starRace()}
      <sprite name="wz_xmdj_duijue" src="ui/GuildDuel#wz_xmdj_duijue" y={10} />
      <Num name="state" size={sizes.body} color={text.titleOnInk} y={-70} />
      <Num name="time" size={sizes.body} y={-95} />
      <sprite name="shengli" src="ui/GuildDuel#wz_xmdj_shengli" y={-80} active={false} />
    </node>
    <Btn name="btn1" text="前往战场" size={sizes.title} {...phaseButton} />
    <Btn name="btn2" text="回顾战场" tone="blue" size={sizes.title} {...phaseButton} />
    <Btn name="btn3" text="设置阵容" tone="blue" size={sizes.title} {...phaseButton} />
    <node name="bottom">
      {entries.map(([name, frame, caption], index) => (
        <Entry
          name={name}
          src={`ui/GuildDuel#${frame}`}
          caption={caption}
          x={584}
          y={150 - 104 * index}
          scale={0.9}
          active={index < 3}
        />
      ))}
    </node>
    <PageTitle text="仙盟对决" />
  </node>
)
