/*
 * Lays out the competition screen: the player's own figures at the left, three rivals beside them,
 * the weekly chests below and a row of entries at the bottom. The larger blocks are built first as
 * constants or small builders and put together at the end. Text, numbers and hidden parts are
 * named nodes for Competition to fill in and switch.
 */
import { sizes, text } from '#art/style.ts'
import { Avatar, Btn, Cost, FILL, NameTag, Num, PageTitle, Plate, Purse, Rich, Row, Slate, Small, Text } from '#kit'
import { Competition } from '#modules/competition/Competition.ts'
import { CHEST_ANCHORS } from '#modules/competition/rules.ts'
import { Entry } from '#src/prefab/bosses/pieces.tsx'
import { IN_ROW, Power } from '#src/prefab/contests/pieces.tsx'

const art = (frame: string) => `ui/Competition#${frame}`
/**
 * Rivals stand 290 apart, so this width leaves gaps of 28; the player's own slate takes its height
 * from here, less 8.
 */
const CARD = { w: 262, h: 356 } as const
/**
 * Both of a rival's buttons take this place and size, so they lie exactly over each other and are
 * meant as alternatives.
 */
const BUTTON = { y: -134, w: 176, h: 56 }
/**
 * Here x is the left end, not the centre: the bar runs from -350 to 430. The track behind it
 * starts 3 earlier and is 6 wider, which leaves an even rim.
 */
const BAR = { x: -350, w: 780, y: -14 }

/**
 * Returns two separate pieces, the caption held by its left edge and the number by its right, so a
 * longer number grows inwards and the column's edge stays straight.
 */
const fact = (caption: string, name: string, y: number) => [
  <Small on="ink" text={caption} size={sizes.body} ax={0} x={-124} y={y} />,
  <Num name={name} size={sizes.body} ax={1} x={124} y={y} />,
]

const own = (
  <Slate name="own" w={290} h={CARD.h - 8} x={-478} y={56}>
    <Avatar y={116} />
    <NameTag y={52} maxWidth={260} />
    {fact('排名', 'rank', 16)}
    {fact('积分', 'score', -14)}
    {fact('战力', 'power', -44)}
    <Small on="ink" text="本周加成：" ax={0} x={-124} y={-78} />
    <Num name="buff" size={sizes.body} color={text.titleOnInk} ax={1} x={124} y={-78} />
    <Rich on="ink" name="describe" size={sizes.tiny} lineHeight={22} maxWidth={250} y={-128} />
  </Slate>
)

/**
 * Places count from 1, so 1, 2 and 3 land at -290, 0 and 290 around the middle card. The body
 * starts hidden and only the card's background shows until there is a rival to fill it.
 */
const rival = (place: number) => (
  <node name={`player${place}`} {...CARD} x={290 * (place - 2)}>
    <sprite src={art('dk_sjdj_duishou')} />
    <node name="body" active={false}>
      <Avatar y={96} scale={1.1} />
      <NameTag y={20} maxWidth={226} />
      <node name="points" y={-16} h={28} layout={IN_ROW}>
        <Small on="ink" text="积分" size={sizes.body} />
        <Num name="score" size={sizes.body} />
      </node>
      <Power y={-50} />
      <Btn name="pulic_btn_yellow" text="挑战" {...BUTTON}>
        <Cost icon="Item_75" count="1" on="button" x={-44} y={2} />
      </Btn>
      <Btn name="btnSteamroll" text="碾压" tone="blue" {...BUTTON} />
    </node>
  </node>
)

/**
 * Each chest stands at its anchor's share of the bar: an anchor of 0.5 would give -350 + 780 × 0.5
 * = 40. The anchors come from the competition's rules, so the chests follow when those change.
 */
const chests = (
  <node name="chests" x={60} y={-192}>
    <Row w={1100} h={96} x={-60} opacity={225} />
    <Text text="每周胜场" bold ax={0} x={-590} y={16} />
    <Text name="wins" size={sizes.title} bold color={text.titleOnPaper} ax={0} x={-500} y={16} />
    <Small text="周一05:00:00刷新" ax={0} x={-590} y={-18} />
    <sprite src="ui/public#btn_common_jdtx1" mode="sliced" ax={0} x={BAR.x - 3} y={BAR.y} w={BAR.w + 6} h={18} />
    <sprite
      name="bar"
      src="ui/public#dk_common_jsxthuang_chang"
      mode="horizontal"
      fill={0}
      ax={0}
      x={BAR.x}
      y={BAR.y}
      w={BAR.w}
      h={12}
    />
    {CHEST_ANCHORS.map((anchor, index) => (
      <node name={`chest${index + 1}`} w={80} h={84} x={BAR.x + BAR.w * anchor} button={{ zoom: 0.95 }}>
        <spine name="box" src="effect/uiEft_sjdj_baoxiang" y={16} />
        <Num name="victory" y={-36} />
      </node>
    ))}
  </node>
)

/**
 * The first string serves twice, as the node's name and as its picture in the Arena art, so
 * renaming an entry also changes which picture it asks for.
 */
const entries = [
  ['btn_jjc_zhanbao', '战报'],
  ['btn_jjc_fangshou', '防守阵容'],
  ['btn_jjc_paihangbang', '排行榜'],
  ['btn_jjc_shop', '群英商店'],
  ['btn_jjc_jiangli', '奖励'],
] as const

/**
 * The season's countdown and the line saying it has ended begin at the same point, so only one
 * should be active at a time; the latter starts hidden. The five entries are centred by
 * subtracting 2 from the index, from -300 to 300.
 */
export default (
  <node widget={FILL} use={Competition}>
    <sprite name="bg" src="imgs/bg_competition" blocks />
    <Plate w={900} h={40} x={130} y={264} />
    <Text on="ink" text="今日免费次数：" ax={0} x={-300} y={264} />
    <Num name="free" size={sizes.body} ax={0} x={-158} y={264} />
    <node name="season" ax={0} x={-60} y={264} layout={IN_ROW}>
      <Text on="ink" text="赛季结束时间:" />
      <Num name="time" size={sizes.body} />
    </node>
    <Text name="ended" on="ink" text="赛季已结束" ax={0} x={-60} y={264} active={false} />
    <Btn name="btnRefresh" text="刷新对手" tone="blue" x={486} y={264} w={140} h={48} size={sizes.body} />
    {own}
    <node name="players" x={146} y={56}>
      {[1, 2, 3].map(rival)}
    </node>
    {chests}
    <node name="btns">
      {entries.map(([name, caption], index) => (
        <Entry name={name} src={`ui/Arena#${name}`} caption={caption} x={150 * (index - 2)} y={-294} scale={0.9} />
      ))}
    </node>
    <PageTitle text="群仙斗法" />
    <Purse />
  </node>
)
