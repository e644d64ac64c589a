import { Http } from '#koru/net/Http.ts'
import type { ReplyData } from '#koru/net/protocol.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { HeroRecord } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { breakthroughCost } from './levelRules.ts'
import type { GrowthReply } from './messages.ts'

// The requests that make a hero grow. A reply is stored first, whatever has become of the window that asked.

type Done = (reply: GrowthReply) => void

/** A held button had better give up one try sooner than other requests. */
const LEVEL_UP_TRIES_USED = 1

export function requestLevelUp(heroId: number, done: Done): void {
  Http.send(10210, { heroId }, storing(heroId, done), LEVEL_UP_TRIES_USED)
}

/** Leads to the source of what is missing, in place of asking. */
export function requestBreakthrough(hero: HeroRecord, done: Done): void {
  const heroId = hero.roleId
  SceneModel.panelheroid = heroId
  if (TipMgr.checkItems(breakthroughCost(hero))) Http.send(10211, { heroId }, storing(heroId, done))
}

export function requestOneKey(heroId: number, targetLv: number, done: Done): void {
  Http.send(10220, { heroId, targetLv }, storing(heroId, done))
}

export function requestStarUp(heroId: number, done: (hero: HeroRecord) => void): void {
  Http.send(10202, { heroId }, reply => {
    store({ ...reply, updateHeroList: [reply.hero] })
    RedMgr.updateRed(RedMgr.HEROSTARUP, heroId)
    RedMgr.updateRed(RedMgr.HEROPILL, heroId)
    done(reply.hero)
  })
}

function storing(heroId: number, done: Done): (reply: GrowthReply & ReplyData) => void {
  return reply => {
    store(reply)
    RedMgr.updateRed(RedMgr.HEROUP, heroId)
    RedMgr.updateRed(RedMgr.HEROEQUIP, heroId)
    done(reply)
  }
}

function store({ dataChange, itemNumMap, updateHeroList }: GrowthReply & ReplyData): void {
  const user = UserModel.instance
  user.saveChangeData(dataChange)
  user.updateItem(itemNumMap)
  for (const hero of updateHeroList ?? []) user.heroMap[hero.heroId] = hero
  user.updateHeroList()
  AttMgr.updateFight(false)
}
