/*
 * Lays out the guild boss screen: boss tabs on the far left, damage and drops beside them, the
 * boss in the middle, and the guild's rank and the fight buttons on the right. The blocks are
 * built as constants first and placed in the root at the end. GuildBoss is attached to the root
 * and GuildBossTabItem to the tab inside Cells. Several nodes share one spot as alternatives, so
 * their active flags decide what is seen.
 */
import { sizes, text } from '#art/style.ts'
import { Btn, Cells, Cost, FILL, Heading, Knob, Num, PageTitle, Plate, RedDot, Rewards, Slate, Small, Text } from '#kit'
import { GuildBoss } from '#modules/guild/guildBoss/GuildBoss.ts'
import { GuildBossTabItem } from '#modules/guild/guildBoss/GuildBossTabItem.ts'

const TAB = { w: 216, h: 92 } as const
const LEFT = { w: 256, h: 506 } as const
const RANK = { w: 270, h: 300 } as const
/**
 * Width of a row in the damage panel: 256 less 10 on either side.
 */
const ROW = 236

/**
 * The selected frame is 8 larger than the tab both ways, so it shows 4 beyond each edge, and it
 * starts hidden. Cells is made 12 wider than the tab, which leaves room for that overhang.
 */
const tab = (
  <node {...TAB} use={GuildBossTabItem} button={{ zoom: 0.97 }}>
    <sprite name="frame" mode="sliced" {...TAB} />
    <sprite
      name="selected"
      src="ui/public#dk_common_xuanzhong"
      mode="sliced"
      w={TAB.w + 8}
      h={TAB.h + 8}
      active={false}
    />
    <sprite name="icon" w={80} h={80} x={-66} y={-4} />
    <label name="name" size={sizes.large} bold ax={0} x={-16} y={16} w={116} h={32} align="left" fit="shrink" />
    <label name="time" size={sizes.body} ax={0} x={-16} y={-18} />
    <RedDot of={[TAB.w - 16, TAB.h - 14]} />
  </node>
)

/**
 * One line of the damage ranking, inactive until it is filled. The name and the text for a free
 * place both start at x -84, so just one of them should be visible. The name may take 116, ending
 * at 32, while the damage is anchored right at 114 and grows towards it.
 */
const fighter = (
  <node w={ROW} h={34} active={false}>
    <Small on="ink" name="place" bold x={-104} />
    <Text on="ink" name="name" size={sizes.small} ax={0} x={-84} w={116} h={26} align="left" fit="shrink" />
    <Num name="damage" ax={1} x={114} />
    <Small on="ink" name="empty" text="虚位以待" ax={0} x={-84} />
  </node>
)

/**
 * The fighter row is the one child of top, whose column layout places it; the samples address rows
 * there by index, as in left/top/0/damage. The own row repeats the names place and damage, so they
 * must be looked up below own or below a row, not from the panel as a whole.
 */
const damages = (
  <Slate name="left" {...LEFT} x={-282} y={24}>
    <Heading on="ink" text="今日伤害" w={ROW} y={222} />
    <node name="top" y={116} h={170} layout={{ kind: 'column', across: 'center' }}>
      {fighter}
    </node>
    <node name="own" y={10}>
      <Plate w={ROW} h={34} />
      <Small on="ink" text="我的排名" ax={0} x={-112} />
      <Num name="place" ax={0} x={-34} />
      <Num name="damage" color={text.titleOnInk} ax={1} x={114} />
    </node>
    <Btn name="btnRank" text="伤害排行" tone="blue" size={sizes.body} w={150} h={46} y={-38} />
    <Heading on="ink" text="掉落预览" w={ROW} y={-92} />
    <Rewards name="drops" y={-156} scale={0.86} />
    <Small on="ink" text={'伤害越高，宝匣越多'} y={-222} />
  </Slate>
)

/**
 * The whole panel is a button. The rank and the unranked text lie almost on top of each other, at
 * y 84 and 94, and the rewards and their empty text share y -84. Both fallback texts start
 * inactive, so whoever shows one has to hide its counterpart.
 */
const rank = (
  <node name="guildRank" {...RANK} x={486} y={94} button={{ zoom: 0.98 }}>
    <Slate {...RANK} />
    <sprite name="frame" y={88} scale={0.76} />
    <Small on="ink" text="今日仙盟排名" y={132} />
    <label name="rank" size={34} bold color={text.titleOnInk} outline="#1b1714" y={84} />
    <Text name="noRank" on="ink" text="未上榜" y={94} active={false} />
    <Small on="ink" text="仙盟积分" ax={0} x={-118} y={46} />
    <Num name="points" size={sizes.body} ax={1} x={118} y={46} />
    <Small on="ink" text="我的积分" ax={0} x={-118} y={16} />
    <Num name="share" size={sizes.body} ax={1} x={118} y={16} />
    <Heading on="ink" text="排名奖励" w={240} y={-22} />
    <Text name="noReward" on="ink" text="暂无奖励" y={-84} active={false} />
    <Rewards y={-84} scale={0.86} />
    <RedDot of={[RANK.w, RANK.h]} />
  </node>
)

const BUTTON = { w: 190, h: 64 } as const

/**
 * Buttons for a challenge and for opening the boss have the same place and size, and the remaining
 * tries and the cost are only 4 apart, so they suit different states. The whole btns group is
 * inactive until a state is known. The name plate, rank panel and buttons share x 486 to form one
 * column. The left panel reaches from -410 to -154, and its left edge meets that of the tab list,
 * which ends at -524 + 114 = -410.
 */
export default (
  <node widget={FILL} use={GuildBoss}>
    <sprite src="ui/public#dk_common_menhei80" mode="sliced" w={2000} h={1000} blocks />
    <node name="bg" />
    <spine name="boss" x={130} y={-170} />
    <node name="tabs" x={-524} y={30}>
      <Cells w={TAB.w + 12} h={500} gap={10} list={{ paddingTop: 6 }}>
        {tab}
      </Cells>
    </node>
    {damages}
    <node name="name" x={486} y={276}>
      <Plate w={280} h={44} />
      <label name="lb" size={sizes.title} bold color={text.titleOnInk} x={-14} />
      <Knob name="btnInfo" src="btn_common_xq" x={104} />
    </node>
    {rank}
    <node name="btns" x={486} y={-176} active={false}>
      <Num name="times" size={sizes.body} y={78} />
      <Btn name="btnChallenge" text="挑战" y={32} {...BUTTON}>
        <RedDot of={[BUTTON.w, BUTTON.h]} />
      </Btn>
      <Cost on="ink" y={82} />
      <Btn name="btnOpen" text="开启首领" y={32} {...BUTTON} />
      <Btn name="btnFast" text="一键碾压" tone="blue" y={-42} {...BUTTON} />
      <Num name="fast" size={sizes.body} y={-90} />
    </node>
    <PageTitle text="仙盟首领" rule />
  </node>
)
