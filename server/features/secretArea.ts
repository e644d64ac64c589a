/*
 * Runs stage fights with up to three stars, free attempts and loot that is rolled before the fight
 * starts. Opening a fight stores the loot, and perhaps a hoard, with the fight and shows it to the
 * client; closing it grants from what was stored, guided by the reported result. Only a win takes
 * an attempt and adds stars. The star records in turn decide which stages are open, which can be
 * cleared without a fight and which rewards for beaten stages can be claimed.
 */
import { Feature } from '#enums/Feature.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Pair } from '#model/db.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { HOARD, HOARD_BARS, RARE_DROP, STAR } from '#modules/HunDun/drops.ts'
import type { AreaStageRecord, SecretAreaInfo } from '#modules/HunDun/messages.ts'
import {
  ALL_STARS,
  type AreaStage,
  beatenStages,
  canQuickClear,
  isAreaStageOpen,
  MAX_AFFIXES,
  starsOf,
} from '#modules/HunDun/rules.ts'
import {
  beginFight,
  Counter,
  canPay,
  chance,
  claimOnce,
  defineFeature,
  endFight,
  ensure,
  ensureUnlocked,
  fields,
  flag,
  Goal,
  grant,
  ids,
  levelOf,
  optional,
  type Player,
  pay,
  progress,
  rollDrop,
  row,
  serverDay,
  sumItems,
  whole,
} from '#server/kit.ts'

declare module '#server/types.ts' {
  interface Notes {
    secretArea: {
      hasFought: boolean
      stages: ById<AreaStageRecord>
      rewards: number[]
      /** Area -> chosen affixes. */
      affixes: ById<number[]>
    }
  }
  interface Fights {
    secretArea: { stageId: number; loot: ById<number>; hoard?: Hoard }
  }
}

/** What a hoarder carries who turns up after a keeper: something in each of his health bars, and more in the last. */
interface Hoard {
  wave: number
  /**
   * One entry for each health bar, in the order in which they are paid out.
   */
  bars: ById<number>[]
  rest: ById<number>
}

const FREE_ATTEMPTS = 3
const HOARDER_CHANCE = 1500
const GROWN_STAGES = 2
const freeAttempts = new Counter('secretArea.free', 'day')

const records = ({ notes }: Player) => notes.secretArea.stages

/**
 * Every request that names a stage comes through here, so the area's unlock and the opening rule
 * are checked against the stored records each time.
 */
function openStage(player: Player, id: unknown): AreaStage {
  const stage = row('SecretareaCheckpointsDB', id)
  ensureUnlocked(player, row('SecretareaDB', stage.group).unlockId)
  ensure(isAreaStageOpen(stage, records(player)), DBMgr.getLang(1572 /* 前一重达到两星后开启 */))
  return stage
}

/**
 * Only the first entry is the price. Slicing keeps it a list, so a stage without any entry has an
 * empty price and not a list with undefined in it.
 */
const price = ({ expenditem }: AreaStage): Pair[] => expenditem.slice(0, 1)

/** Attempts are taken with the victory, so that a fight that is lost or broken off costs nothing. */
function payAttempt(player: Player, stage: AreaStage): void {
  // Free attempts go first; the price is due only when none is left for the day.
  if (freeAttempts.left(player, FREE_ATTEMPTS)) freeAttempts.use(player, FREE_ATTEMPTS)
  else pay(player, price(stage))
}

const rollLoot = ({ dropshow }: AreaStage): ById<number> => sumItems([...dropshow, ...rollDrop(RARE_DROP)])

function rollHoard(stage: AreaStage): Hoard | undefined {
  const wave = Object.values(DBMgr.data.SecretareaMonsterDB).find(({ scID }) => scID === stage.ID)?.conceal
  // Stages whose monster row names no concealed wave never have a hoarder, and for them no chance
  // is rolled.
  if (!wave || !chance(HOARDER_CHANCE)) return undefined
  const bars = Array.from({ length: HOARD_BARS }, () => sumItems(rollDrop(HOARD)))
  return { wave, bars, rest: sumItems(rollDrop(HOARD, 2)) }
}

function addStars(player: Player, { ID }: AreaStage, earned: readonly number[]): void {
  const had = starsOf(records(player), ID)
  // Stars are merged and never lost. With [1, 2] on record, earning [1, 3] gives [1, 2, 3], which
  // also sets pass. Filtering the fixed list keeps them in order and without duplicates.
  const starList = [1, 2, 3].filter(star => had.includes(star) || earned.includes(star))
  records(player)[ID] = { starList, pass: starList.length === ALL_STARS }
}

/** The two groups of each ladder take turns by the day. */
function guards(player: Player): SecretAreaInfo['sTypeMap'] {
  const groups: SecretAreaInfo['sTypeMap'] = {}
  for (const [area, types] of Object.entries(DBMgr.secretareaGroup)) {
    groups[area] = {}
    for (const [type, stages] of Object.entries(types)) {
      const bosses = Object.values(DBMgr.data.SecretareaMonsterDB).filter(({ scID }) => scID === stages[0]?.ID)
      // With two bosses, type 1 meets index 0 on server day 5 and index 1 on day 6, while type 2
      // has them the other way round. Without bosses the remainder is NaN, so nothing is found and
      // the type is left out.
      const boss = bosses[(serverDay(player) + Number(type)) % bosses.length]
      if (boss) groups[area][type] = { randomGId: boss.group }
    }
  }
  return groups
}

export default defineFeature({
  notes: { secretArea: { hasFought: false, stages: {}, rewards: [], affixes: {} } },
  messages: {
    12301(player) {
      ensureUnlocked(player, Feature.CHAOS_SECRET_AREA)
      const { secretArea } = player.notes
      return {
        first: !secretArea.hasFought,
        secretareaMap: secretArea.stages,
        sTypeMap: guards(player),
        rewardIdList: secretArea.rewards,
        freeChallengeNum: freeAttempts.used(player),
        extFreeNum: FREE_ATTEMPTS,
        groupBuffMap: secretArea.affixes,
      }
    },

    12302(player, { id }) {
      const stage = openStage(player, id)
      // This only tests that an attempt could be covered; nothing is taken yet.
      ensure(freeAttempts.left(player, FREE_ATTEMPTS) > 0 || canPay(player, price(stage)), '秘境钥不足')
      const [loot, hoard] = [rollLoot(stage), rollHoard(stage)]
      player.notes.secretArea.hasFought = true
      // The hoard is stored with the fight because the closing request pays out from it. Without a
      // hoarder the key is left out altogether.
      beginFight(player, 'secretArea', { stageId: stage.ID, loot, ...(hoard && { hoard }) })
      const hidden = hoard && {
        idList: [hoard.wave],
        hideDrop1: { [hoard.wave]: hoard.bars },
        hideDrop2: { [hoard.wave]: hoard.rest },
      }
      return { dropItemInfo: { winItemMap: loot, ...hidden } }
    },

    12303(player, ask) {
      const { stageId, loot, hoard } = endFight(player, 'secretArea')
      const stage = row('SecretareaCheckpointsDB', stageId)
      const { remainhero, remainTime, hpDropNumMap, dieDropList } = fields(ask.challengeEndInfo)
      if (!flag(ask.isWin)) return { win: false, rewardItemMap: null, ...levelOf(player) }
      // The time is compared by what remains: if a stage allows 90 seconds and the star 30, at
      // least 60 must be left.
      const quick = whole(remainTime, -1) >= stage.time - STAR.seconds
      // The position decides the star. The victory itself is the first, so [true, false, true]
      // earns stars 1 and 3.
      const met = [true, whole(remainhero) >= STAR.heroes, quick]
      payAttempt(player, stage)
      addStars(
        player,
        stage,
        [1, 2, 3].filter((_, index) => met[index]),
      )
      progress(player, Goal.SECRET_AREA_FIGHT)
      // The client reports how many of the hoarder's bars were emptied. A count of 2 pays the
      // first two rolls, and a count above the number of bars pays no more than all of them. The
      // rest is added only if his wave is among the dead.
      const emptied = hoard ? (optional(hpDropNumMap, fields)?.[hoard.wave] ?? 0) : 0
      const found = hoard ? hoard.bars.slice(0, whole(emptied)) : []
      if (hoard && optional(dieDropList, ids)?.includes(hoard.wave)) found.push(hoard.rest)
      const { rewardMap } = grant(
        player,
        [loot, ...found].flatMap(items => Object.entries(items)),
      )
      return { win: true, rewardItemMap: rewardMap, ...levelOf(player) }
    },

    12304(player, { id }) {
      const reward = row('SecretareaRewardDB', id)
      ensure(beatenStages(records(player)) >= reward.par, '通关的关卡还不够多')
      claimOnce(player.notes.secretArea.rewards, reward.id)
      const { rewardMap, itemNumMap, shareResult } = grant(player, reward.Reward)
      return { id: reward.id, dropNumMap: rewardMap, itemNumMap, shareResult }
    },

    12305(player, { id, buffIdList }) {
      const stage = openStage(player, id)
      const chosen = ids(buffIdList, MAX_AFFIXES)
      // The row is looked up only to check the id; its content is not used.
      for (const affix of chosen) row('SecretareaGlossaryDB', affix)
      // The choice belongs to the whole area, not to the stage that was named, and replaces the
      // earlier one.
      player.notes.secretArea.affixes[stage.group] = chosen
      return {}
    },

    // Takes an attempt and counts towards the goal like a won fight, but rolls its loot on the
    // spot, without a hoard, and leaves the stars as they are.
    12306(player, { id }) {
      const stage = openStage(player, id)
      ensure(canQuickClear(records(player)[stage.ID]), '三星通关后才能速通')
      payAttempt(player, stage)
      progress(player, Goal.SECRET_AREA_FIGHT)
      const { rewardMap, shareResult } = grant(player, rollLoot(stage))
      return { freeChallengeNum: freeAttempts.used(player), rewardItemMap: rewardMap, shareResult }
    },
  },

  grow(player) {
    for (const stage of Object.values(DBMgr.data.SecretareaCheckpointsDB)) {
      // The last two digits of the id decide: ids ending in 01 and 02 get all stars, one ending in
      // 03 does not.
      if (stage.group === 1 && stage.ID % 100 <= GROWN_STAGES) addStars(player, stage, [1, 2, 3])
    }
  },
})
