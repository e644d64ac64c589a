import { MINUTE_MS, SECOND_MS } from '#koru/utils/time.ts'
import type { ById, CreaturRecord } from '#model/LoginSnapshot.ts'
import type { Parent } from '#modules/creatur/breeding/messages.ts'
import { leasesLeft } from '#modules/creatur/rules.ts'
import { Counter, grant, isBot, type Player, pick, type Reward } from '#server/kit.ts'
import { botsAround, creaturesOf, nameOf, type Role } from './owners.ts'

declare module '#server/types.ts' {
  interface Notes {
    breeding: {
      /** The pair. Its members are copies, so that an egg outlasts its parents. */
      own?: Parent
      partner?: Parent
      pairId?: number
      /** When the incubation began, in milliseconds. */
      incubateTime?: number
    }
    lending: {
      agreesToAll: boolean
      /** How often each creature has been lent. */
      leases: ById<number>
      /** From when on a made-up player may apply again. */
      nextBotTime: number
    }
  }
  interface World {
    applications: { lastId: number; open: Application[] }
  }
}

/** A player's wish to breed with somebody else's creature. */
export interface Application {
  id: number
  applicant: number
  owner: number
  creaturId: number
  time: number
  isSeen: boolean
}

export interface Offer {
  owner: Role
  creature: CreaturRecord
  /** Its owner needn't be asked. */
  isFree: boolean
}

export const REWARDS_PER_DAY = 5
export const lendingRewards = new Counter('breeding.rewards', 'day')
const LENDING_REWARD = { 5001: 30, 5003: 1 }
const MAX_OFFERS = { real: 20, madeUp: 12 }
const BOT_ANSWER_MS = 20 * SECOND_MS
const BOT_APPLICATION_MS = 5 * MINUTE_MS
const MAX_BOT_APPLICATIONS = 4

export const applicationsTo = ({ world, uId }: Player) => world.applications.open.filter(({ owner }) => owner === uId)

export const applicationsOf = ({ world, uId }: Player) =>
  world.applications.open.filter(({ applicant }) => applicant === uId)

export function dropApplications(player: Player, isDropped: (application: Application) => boolean): void {
  if (!player.world.applications.open.some(isDropped)) return
  const applications = player.editWorld('applications')
  applications.open = applications.open.filter(application => !isDropped(application))
}

export function fileApplication(player: Player, applicant: number, owner: number, creaturId: number): Application {
  const applications = player.editWorld('applications')
  const application = { id: ++applications.lastId, applicant, owner, creaturId, time: player.now, isSeen: false }
  applications.open.push(application)
  return application
}

function canLend({ notes }: Role, creature: CreaturRecord): boolean {
  return leasesLeft(creature, notes.lending.leases[creature.id] ?? 0) > 0
}

/** Creatures of the other sex. Made-up players offer those of about the same quality, and must be asked for better ones. */
export function offersFor(player: Player, own: CreaturRecord): Offer[] {
  const others = player.turn.roles(player.sId).filter(({ uId }) => uId !== player.uId)
  const offers = others.flatMap(owner =>
    creaturesOf(owner)
      .filter(creature => creature.sex !== own.sex && canLend(owner, creature))
      .map(creature => {
        const isFree = isBot(owner.uId) ? creature.quality <= own.quality : owner.notes.lending.agreesToAll
        return { owner, creature, isFree }
      }),
  )
  const isAlike = ({ creature }: Offer) => Number(creature.creaturNo === own.creaturNo)
  offers.sort((one, other) => isAlike(other) - isAlike(one) || other.creature.quality - one.creature.quality)
  const madeUp = (quality: number) =>
    offers
      .filter(({ owner, creature }) => isBot(owner.uId) && creature.quality === quality)
      .slice(0, MAX_OFFERS.madeUp / 2)
  const real = offers.filter(({ owner }) => !isBot(owner.uId)).slice(0, MAX_OFFERS.real)
  return [...real, ...madeUp(own.quality), ...madeUp(own.quality + 1)]
}

/** Pairs the applicant's creature and rewards the owner, as far as they are real players. Answers the reward. */
export function agree(player: Player, { id, applicant, owner, creaturId }: Application): Reward | undefined {
  const { turn } = player
  const role = turn.role(owner)
  const creature = role && creaturesOf(role).find(one => one.id === creaturId)
  dropApplications(player, other => other.id === id || (other.applicant === applicant && !isBot(applicant)))
  if (!role || !creature) return undefined

  const breeding = turn.player(applicant)?.notes.breeding
  if (breeding) Object.assign(breeding, { partner: { ...creature, userName: nameOf(role) }, pairId: id })
  const lender = turn.player(owner)
  if (!lender) return undefined
  const { leases } = lender.notes.lending
  leases[creaturId] = (leases[creaturId] ?? 0) + 1
  if (!canLend(lender.record, creature)) dropApplications(player, other => other.creaturId === creaturId)
  if (!lendingRewards.left(lender, REWARDS_PER_DAY)) return undefined
  lendingRewards.use(lender)
  return grant(lender, LENDING_REWARD)
}

/** Made-up players agree after a while. */
export function hearFromBots(player: Player): void {
  const due = applicationsOf(player).find(({ owner, time }) => isBot(owner) && player.now >= time + BOT_ANSWER_MS)
  if (due) agree(player, due)
}

/** Now and then one of them asks for one of the player's creatures. */
export function letBotApply(player: Player): void {
  const { lending } = player.notes
  const waiting = applicationsTo(player).map(({ applicant }) => applicant)
  const lendable = creaturesOf(player.record).filter(creature => canLend(player.record, creature))
  if (player.now < lending.nextBotTime || waiting.length >= MAX_BOT_APPLICATIONS || !lendable.length) return
  lending.nextBotTime = player.now + BOT_APPLICATION_MS
  const bot = pick(botsAround(player).filter(({ uId }) => !waiting.includes(uId)))
  const application = fileApplication(player, bot.uId, player.uId, pick(lendable, ({ quality }) => quality).id)
  if (lending.agreesToAll) agree(player, application)
}
