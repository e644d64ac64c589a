import { TreasureKind } from '#enums/TreasureKind.ts'
import { MINUTE_MS } from '#koru/utils/time.ts'
import { readValues } from '#managers/chat/format.ts'
import { ChatNews } from '#managers/chat/news.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import {
  allHeroIds,
  botIds,
  defineFeature,
  infoOf,
  isBot,
  legendsById,
  type Player,
  type PlayerRecord,
  seeded,
  tellWorld,
} from '#server/kit.ts'

declare module '#server/types.ts' {
  interface World {
    /** Until when made-up players have had their luck, in milliseconds; 0 before the first request. */
    botLuck: { until: number }
  }
}

const INTERVAL_MS = 15 * MINUTE_MS
/** Of the kept lines of the world chat, so many tell of them at most: what real players write is not to be pushed out. */
const MAX_KEPT_NEWS = 10
/** Their other news tell of a real player too. */
const LUCK: readonly number[] = [ChatNews.HEROES, ChatNews.TREASURES, ChatNews.GUIXU_STOREY, ChatNews.CREATURE]

type Choose = <T>(from: readonly T[]) => T | undefined

/** What can happen to them: the same that is told of real players. */
const strokesOfLuck: readonly ((player: Player, bot: Readonly<PlayerRecord>, choose: Choose) => void)[] = [
  function summonHero(player, bot, choose) {
    const hero = choose(legendsById(allHeroIds()))
    if (hero) tellWorld(player, ChatNews.HEROES, { name1: nameOf(bot), rIdList: [hero] })
  },
  function findTreasure(player, bot, choose) {
    const ancient = Object.values(DBMgr.data.GubaoDB).filter(({ type }) => type === TreasureKind.ANCIENT)
    const treasure = choose(legendsById(ancient.map(({ id }) => id)))
    if (treasure) tellWorld(player, ChatNews.TREASURES, { name1: nameOf(bot), gIdList: [treasure] })
  },
  function climbGuixu(player, bot, choose) {
    const climbed = Object.values(DBMgr.data.GuixuBossRewardDB).map(({ GuixuChapterId }) => GuixuChapterId)
    const id = choose(climbed.filter(storey => storey <= infoOf(bot).maxStorey))
    if (id) tellWorld(player, ChatNews.GUIXU_STOREY, { name1: nameOf(bot), id })
  },
  function hatchCreature(player, bot, choose) {
    const kind = choose(Object.values(DBMgr.data.CreaturroleDB))
    if (kind) tellWorld(player, ChatNews.CREATURE, { name1: nameOf(bot), creaturNo: kind.id })
  },
]

const nameOf = (bot: Readonly<PlayerRecord>) => infoOf(bot).baseInfo.name

/** Before their next news comes. */
function makeRoomForNews(player: Player): void {
  const names = player.turn.roles(player.sId).flatMap(role => (isBot(role.uId) ? nameOf(role) : []))
  const lines = player.editWorld('worldChat')
  const theirs = lines.filter(
    ({ type = 0, chatExtData }) => LUCK.includes(type) && names.includes(String(readValues(chatExtData).name1)),
  )
  for (const line of theirs.slice(0, 1 - MAX_KEPT_NEWS)) lines.splice(lines.indexOf(line), 1)
}

/** Now and then everybody hears of a made-up player's luck, however long nobody was there to hear it. */
export default defineFeature({
  world: { botLuck: { until: 0 } },
  beforeRequest(player) {
    const { until } = player.world.botLuck
    if (until && player.now < until + INTERVAL_MS) return
    player.editWorld('botLuck').until = player.now
    const random = seeded(Math.floor(player.now / MINUTE_MS))
    const choose: Choose = from => from[Math.floor(random() * from.length)]
    const bot = player.turn.role(choose(botIds(player.sId)) ?? 0)
    if (!until || !bot) return
    makeRoomForNews(player)
    choose(strokesOfLuck)?.(player, bot, choose)
  },
})
