/*
 * Draws treasures singly or in tens, with a daily limit, free draws and a guarantee after a run of
 * misses. A draw uses up the limit, then a free draw or the price, and then rolls prizes one by
 * one, with the count of misses carried in the player's notes. The reply and the badge read their
 * numbers from the same `drawInfo`.
 */
import { Feature } from '#enums/Feature.ts'
import { ItemTypeEnums } from '#enums/ItemTypeEnums.ts'
import { TreasureSkillType } from '#enums/TreasureKind.ts'
import { ChatNews } from '#managers/chat/news.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import type { DrawResult, GubaoCallInfo } from '#modules/gubao/messages.ts'
import { dailyDrawLimit, drawPrice, freeDrawsLeft, GUARANTEED_POOL, TEN_DRAWS } from '#modules/gubao/rules.ts'
import {
  Counter,
  countOf,
  defineFeature,
  ensureUnlocked,
  Goal,
  grant,
  isUnlocked,
  legendsById,
  type Player,
  pay,
  pick,
  progress,
  tellWorld,
} from '#server/kit.ts'
import { heldPerks } from '#server/treasures.ts'
import { int } from '#utils/num.ts'

declare module '#server/types.ts' {
  interface Notes {
    /** Draws since the last treasure of the guaranteed quality. */
    treasureDraw: { misses: number }
  }
}

const FREE_DRAW_BADGE = 27
/** Epic: a run of draws without such a treasure ends with one. */
const GUARANTEED_QUALITY = 4

const draws = new Counter('treasureDraw.all', 'day')
const freeDraws = new Counter('treasureDraw.free', 'day')

export default defineFeature({
  notes: { treasureDraw: { misses: 0 } },
  messages: {
    12901: player => drawInfo(player),
    12902: player => draw(player, 1),
    12903: player => draw(player, TEN_DRAWS),
  },
  badges: player => ({
    [FREE_DRAW_BADGE]:
      isUnlocked(player, Feature.TREASURE_DRAW) &&
      freeDrawsLeft(drawInfo(player)) > 0 &&
      draws.left(player, dailyDrawLimit()) > 0,
  }),
})

function drawInfo(player: Player): GubaoCallInfo {
  // The free draws come from perks that the player holds: perks with first parameters 1 and 2 add
  // up to 3.
  const perks = heldPerks(player, TreasureSkillType.EXTRA_DRAWS)
  return {
    extCallFreeNum: perks.reduce((sum, { skill }) => sum + int(skill.skillParameter[0]), 0),
    freeRecallNum: freeDraws.used(player),
    callNum: draws.used(player),
    guaranteePro: player.notes.treasureDraw.misses,
  }
}

function draw(player: Player, times: number): DrawResult {
  ensureUnlocked(player, Feature.TREASURE_DRAW)
  // The whole batch counts against the limit, so ten draws use ten of it.
  draws.use(player, dailyDrawLimit(), times)
  // Only a single draw can be free; a batch is paid in full even while free draws are left.
  if (times === 1 && freeDrawsLeft(drawInfo(player)) > 0) freeDraws.use(player)
  else pay(player, [drawPrice(times, item => countOf(player, item))])
  // Each roll updates the misses before the next one, so the guarantee can fall due in the middle
  // of a batch.
  const recallDropList = Array.from({ length: times }, () => grant(player, roll(player).items).rewardMap)
  progress(player, Goal.TREASURE_DRAW, times)
  tellLegends(player)
  return { ...drawInfo(player), recallDropList, itemNumMap: player.itemNumMap, shareResult: player.shareResult }
}

/**
 * Reads the results gathered in `shareResult`, so it has to run after the prizes are granted.
 */
function tellLegends(player: Player): void {
  const gIdList = legendsById(player.shareResult.addGubaoResultList?.map(({ id }) => id) ?? [])
  if (gIdList.length) tellWorld(player, ChatNews.TREASURES, { gIdList })
}

function roll({ notes: { treasureDraw } }: Player): Row<'GubaoCallDB'> {
  // Counts the present draw as well: if the setting were 10, nine misses would make the tenth draw
  // the guaranteed one.
  const isDue = treasureDraw.misses + 1 >= int(DBMgr.setting('GUBAO_CALL_GUARANTEE'))
  // A due draw sees only the guaranteed pool, and other draws see everything except it.
  const pool = Object.values(DBMgr.data.GubaoCallDB).filter(({ type }) => (type === GUARANTEED_POOL) === isDue)
  const prize = pick(pool, ({ weight }) => weight)
  const item = DBMgr.data.itemsDB[prize.items[0]?.[0] ?? 0]
  const isRare = item?.type === ItemTypeEnums.GUBAO && item.quality >= GUARANTEED_QUALITY
  // A lucky find in the ordinary pool resets the count too. The prize is judged by its first item
  // alone.
  treasureDraw.misses = isRare ? 0 : treasureDraw.misses + 1
  return prize
}
