/*
 * Lets a player win functions by a fight. 13509 checks the conditions and notes the row's id as
 * the fight's ticket; 13510 takes that ticket back, checks again, and on a victory lists the
 * function and grants its reward. 13520 then records a won row in the reply kept for 13501.
 */
import { Feature } from '#enums/Feature.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import {
  beginFight,
  defineFeature,
  endFight,
  ensure,
  ensureUnlocked,
  flag,
  grant,
  type Player,
  row,
} from '#server/kit.ts'

// Features that are won by a fight on the world map.

declare module '#server/types.ts' {
  interface Fights {
    worldFunction: { id: number }
  }
}

const wonBy = ({ info }: Player) => {
  info.unLockFunctionList ??= []
  return info.unLockFunctionList
}

/** Refuses the request unless the fight for it can be had now. */
function openFunction(player: Player, id: unknown): Row<'WorldfunctionDB'> {
  ensureUnlocked(player, Feature.WORLD_MAP)
  const prize = row('WorldfunctionDB', id)
  const { name } = row('strongholdDB', prize.unlock)
  // `unlock` must lie below `maxShId`, which counts as 1 when absent: an `unlock` of 5 needs 6 or
  // more.
  ensure(prize.unlock < (player.info.maxShId ?? 1), DBMgr.getLang(1739 /* 攻下据点{0}后开启 */, name))
  ensure(!wonBy(player).includes(prize.function), '该功能已开启')
  return prize
}

export default defineFeature({
  messages: {
    13509(player, ask) {
      beginFight(player, 'worldFunction', { id: openFunction(player, ask.functionId).id })
      return {}
    },

    13510(player, ask) {
      // A defeat uses up the ticket too, and checking again keeps a function from being listed and
      // rewarded twice.
      const prize = openFunction(player, endFight(player, 'worldFunction').id)
      if (!flag(ask.isWin)) return { win: false, awardMap: null }
      wonBy(player).push(prize.function)
      return { win: true, awardMap: grant(player, prize.reward).rewardMap }
    },

    13520(player, ask) {
      const prize = row('WorldfunctionDB', ask.configId)
      ensure(wonBy(player).includes(prize.function), '该功能尚未开启')
      const { recordList } = player.replies[13501]
      if (!recordList?.includes(prize.id)) recordList?.push(prize.id)
    },
  },

  // Lists every row as won and recorded, without granting the rewards.
  grow(player) {
    const prizes = Object.values(DBMgr.data.WorldfunctionDB)
    player.info.unLockFunctionList = prizes.map(prize => prize.function)
    player.replies[13501].recordList = prizes.map(({ id }) => id)
  },
})
