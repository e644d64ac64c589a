/*
 * Lays out the full-screen arena: the player's own strip on top, five rival cards in the middle
 * and a row of entry buttons below. Nodes are named so that the bound class can reach them, and
 * parts that depend on data start inactive.
 */
import { sizes, text } from '#art/style.ts'
import { Avatar, Btn, FILL, Knob, NameTag, Num, PageTitle, Purse, Small, Text } from '#kit'
import { Arena } from '#modules/arena/Arena.ts'
import { Entry } from '#src/prefab/bosses/pieces.tsx'
import { Power } from '#src/prefab/contests/pieces.tsx'

const art = (frame: string) => `ui/Arena#${frame}`
const CARD = { w: 212, h: 336 } as const
/**
 * Both card buttons spread this, so they lie exactly on top of each other and only one should be
 * active at a time.
 */
const BUTTON = { y: -122, w: 156, h: 54 }

/**
 * Places count from 1 and the third card is the centre: place 1 lies at 232 * (1 - 3) = -464 and
 * place 5 at 464. Cards 212 wide leave gaps of 20. The body starts inactive, so a card without a
 * rival shows just its frame.
 */
const rival = (place: number) => (
  <node name={`item${place}`} {...CARD} x={232 * (place - 3)} y={-32}>
    <sprite src={art('dk_jjc_duishou')} />
    <node name="body" active={false}>
      <Num name="rank" size={sizes.large} color={text.titleOnInk} y={122} />
      <Avatar y={52} />
      <NameTag y={-24} maxWidth={180} />
      <Power y={-60} />
      <Btn name="btnChallenge" text="挑战" {...BUTTON} />
      <Btn name="btnSteamroll" text="碾压" tone="blue" {...BUTTON} />
    </node>
  </node>
)

const own = (
  <node name="own" y={210}>
    <sprite src={art('dk_jjc_ziji')} />
    <Avatar x={-506} scale={0.86} />
    <NameTag ax={0} x={-446} y={18} maxWidth={300} />
    <Num name="rank" size={sizes.large} color={text.titleOnInk} ax={0} x={-446} y={-20} />
    <Small on="ink" text="进攻" ax={0} x={-110} y={18} />
    <Power name="attack" ax={0} x={-66} y={18} />
    <Small on="ink" text="防守" ax={0} x={-110} y={-20} />
    <Power name="defence" ax={0} x={-66} y={-20} />
    <Text on="ink" name="free" ax={1} x={390} y={0} />
    <Btn name="btnRefresh" text="刷新对手" tone="blue" x={476} w={140} h={50} size={sizes.body} />
    <Num name="cooldown" x={476} y={-36} />
  </node>
)

/**
 * Each first item serves as both node name and art frame, so renaming one changes the picture
 * looked up as well. Five entries centre on index 2, running from x -300 to 300.
 */
const entries = [
  ['btn_jjc_zhanbao', '战报'],
  ['btn_jjc_jiangli', '每日奖励'],
  ['btn_jjc_fangshou', '防守阵容'],
  ['btn_jjc_paihangbang', '排行榜'],
  ['btn_jjc_shop', '竞技商店'],
] as const

export default (
  <node widget={FILL} use={Arena}>
    <sprite name="bg" src="imgs/bg_arena" blocks />
    {own}
    <node name="rivals">{[1, 2, 3, 4, 5].map(rival)}</node>
    {entries.map(([name, caption], index) => (
      <Entry name={name} src={art(name)} caption={caption} x={150 * (index - 2)} y={-278} />
    ))}
    <Knob name="activity" src={art('btn_jjc_huodong')} x={574} y={-278} active={false}>
      <Num text="斗法盛会" y={-46} />
      <Num name="time" y={-68} w={124} h={22} fit="shrink" />
    </Knob>
    <PageTitle text="斗法台" />
    <Purse />
  </node>
)
