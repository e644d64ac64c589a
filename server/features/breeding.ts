/*
 * Breeds a young creature from one of the player's own and a partner borrowed from another owner.
 * The player chooses his creature, sees the offers for it and applies for one; once there is a
 * pair he starts the incubation, and later collects the young. All of this lives in
 * notes.breeding, where a set incubateTime means that there is an egg and fixes the pair until it
 * is collected. Clearing that note ends a pairing, and applications still open are dropped when
 * the chosen creature changes or is gone.
 */
import { SECOND_MS } from '#koru/utils/time.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { ChatNews } from '#managers/chat/news.ts'
import { CandidateState, type Parent } from '#modules/creatur/breeding/messages.ts'
import { CreaturModel } from '#modules/creatur/CreaturModel.ts'
import { incubationSeconds } from '#modules/creatur/rules.ts'
import { ensureRoom, giveCreature, isFamous, topQuality } from '#server/creatures/birth.ts'
import {
  agree,
  applicationsOf,
  dropApplications,
  fileApplication,
  hearFromBots,
  letBotApply,
  type Offer,
  offersFor,
} from '#server/creatures/lending.ts'
import { creaturesOf, nameOf, ownCreature } from '#server/creatures/owners.ts'
import {
  asPlayer,
  between,
  Counter,
  defineFeature,
  ensure,
  flag,
  type Player,
  pick,
  row,
  tellWorld,
  whole,
} from '#server/kit.ts'

const Badge = { PAIRED: 30, EGG_READY: 41, SLOT_EMPTY: 43 } as const
const breedings = new Counter('breeding.begun', 'day')
/** How an egg's quality strays from that of its parents. */
const LUCK = [
  { change: -1, weight: 10 },
  { change: 0, weight: 65 },
  { change: 1, weight: 25 },
]

export default defineFeature({
  notes: { breeding: {} },
  messages: {
    13464(player, { type }) {
      const { own, partner, pairId, incubateTime = 0 } = player.notes.breeding
      // Without the flag only the time is answered, and no bot gets a chance to apply.
      if (!flag(type)) return { incubateTime }
      letBotApply(player)
      return {
        applyId: pairId,
        creaturEggId: incubateTime && pairId,
        incubateTime,
        creaturList: [own ?? [], partner ?? []].flat(),
        bornNum: breedings.used(player),
      }
    },

    // The reply brings the badge of the finished egg.
    13472() {},

    13454(player, { creaturId }) {
      const { breeding } = player.notes
      const creature = ownCreature(player, creaturId)
      ensure(!breeding.incubateTime, '正在繁育，不能更换灵兽')
      // Before there is a partner his sex is undefined, so a creature of either sex passes.
      ensure(creature.sex !== breeding.partner?.sex, '需要一雄一雌才能繁育')
      // A copy, with the owner's name added. The pair holds its own record of the creature and not
      // the one in the bag.
      breeding.own = { ...creature, userName: nameOf(player.record) }
      // Open applications were made for the creature chosen before.
      withdrawApplications(player)
    },

    13455(player, { creaturId }) {
      // The strength is worked out inside asPlayer for the creature's owner, not for the player
      // who asks.
      const creaturList = offersFor(player, ownCreature(player, creaturId)).map(offer => ({
        ...offer.creature,
        userName: nameOf(offer.owner),
        currFightingValue: asPlayer(offer.owner, () => AttMgr.creaturFight(offer.creature)),
        autoState: stateOf(player, offer),
      }))
      return { creaturList }
    },

    13452(player, ask) {
      const { own, partner } = player.notes.breeding
      ensure(own?.id === whole(ask.creaturId), '请先选择己方灵兽')
      ensure(!partner, '已经有繁育对象了')
      // Searched anew among the present offers, so a creature that has been withdrawn since the
      // list was shown can't be applied for.
      const offer = offersFor(player, own).find(({ creature }) => creature.id === whole(ask.applyCreaturId))
      ensure(offer, '这只灵兽现在不能借用')
      ensure(stateOf(player, offer) !== CandidateState.APPLIED, '已经申请过了')
      const application = fileApplication(player, player.uId, offer.owner.uId, offer.creature.id)
      // A free offer needs no consent and is agreed to at once. Any other application stays on
      // file.
      if (offer.isFree) agree(player, application)
    },

    13456(player, { applyId }) {
      const { breeding } = player.notes
      ensure(breeding.pairId === whole(applyId) && !breeding.incubateTime, '现在不能开始繁育')
      // Must come before the next lines, which start the incubation and use up one of the day's
      // breedings.
      ensureRoom(player)
      breeding.incubateTime = player.now
      const bornNum = breedings.use(player, CreaturModel.creaturDailyLimit)
      return { incubateTime: player.now, creaturEggId: breeding.pairId, bornNum }
    },

    13457(player, { creaturEggId }) {
      const { own, partner, pairId } = player.notes.breeding
      ensure(own && partner && pairId === whole(creaturEggId) && isEggReady(player), '灵兽蛋还没有孵好')
      // The kind comes from one parent picked at random, the quality from both.
      const young = giveCreature(player, row('CreaturroleDB', pick([own, partner]).creaturNo), inherit(own, partner))
      const { creaturNo } = young
      if (isFamous(young)) tellWorld(player, ChatNews.CREATURE_OF_TWO, { name2: partner.userName, creaturNo })
      // Empties the slot for the next pair. It also makes a repeated request fail the check above,
      // so one egg gives one young.
      player.notes.breeding = {}
      return { creaturMap: { [young.id]: young } }
    },
  },

  beforeRequest: hearFromBots,

  /** A pair ends with the player's creature, unless there is an egg already. */
  afterRequest(player) {
    const { own, incubateTime } = player.notes.breeding
    // With an egg the pair stays even if the creature has left the bag, since hatching needs only
    // the copies in the note.
    if (!own || incubateTime || player.info.creaturMap?.[own.id]) return
    player.notes.breeding = {}
    withdrawApplications(player)
  },

  badges(player) {
    const { own, partner, incubateTime } = player.notes.breeding
    // Used up breedings put out the first two badges, but a finished egg is still announced.
    const mayBreed = creaturesOf(player.record).length > 0 && breedings.left(player, CreaturModel.creaturDailyLimit) > 0
    return {
      [Badge.SLOT_EMPTY]: mayBreed && !own,
      [Badge.PAIRED]: mayBreed && !!partner && !incubateTime,
      [Badge.EGG_READY]: isEggReady(player),
    }
  },
})

function withdrawApplications(player: Player): void {
  dropApplications(player, ({ applicant }) => applicant === player.uId)
}

function stateOf(player: Player, { creature: { id }, isFree }: Offer): number {
  // The order decides: the partner shows as chosen even if he is free, and a free offer never
  // shows as applied for.
  if (player.notes.breeding.partner?.id === id) return CandidateState.CHOSEN
  if (isFree) return CandidateState.SELECT
  return applicationsOf(player).some(({ creaturId }) => creaturId === id)
    ? CandidateState.APPLIED
    : CandidateState.APPLY
}

function isEggReady({ notes: { breeding }, now }: Player): boolean {
  // The start is in milliseconds and the duration in seconds: 3600 seconds become 3,600,000.
  return !!breeding.incubateTime && now >= breeding.incubateTime + incubationSeconds() * SECOND_MS
}

function inherit({ quality: one }: Parent, { quality: other }: Parent): number {
  // Starts between the parents' qualities, then shifts by the weights 10, 65 and 25: down in 10%
  // of cases, up in 25%. Parents of 3 and 5 may draw 4 and end at 5.
  const quality = between(Math.min(one, other), Math.max(one, other)) + pick(LUCK, ({ weight }) => weight).change
  // Keeps the shift inside the scale: two parents of quality 1 with a change of -1 would give 0,
  // which becomes 1.
  return Math.min(Math.max(quality, 1), topQuality())
}
