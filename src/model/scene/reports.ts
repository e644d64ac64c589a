/*
 * Builds the payloads for dungeon entries, finished fights, mop-ups and top-up offers, and hands
 * them to the platform's event call. Fight reports go from team numbers to team records and then
 * to three card entries per team, filled from the lent heroes or from the player's own records.
 * The two top-up functions share SceneModel.qiangtan_id: chargeEvt sets it, and chargeCmpEvt reads
 * it later to name the offer in its own event.
 */
import { platform } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import { Global } from '#src/Global.ts'
import type { Num } from '#types'
import { int, sameId } from '#utils/num.ts'
import type { ById, TeamRecord } from '../LoginSnapshot.ts'
import { SceneModel } from '../SceneModel.ts'
import { UserModel } from '../UserModel.ts'

// What the channel learns of fights and payments. The members are named as it wants them.

/** Kinds of play: 1 main line, 2 daily dungeon, 3 Guixu tower, ... */
type Dungeon = number

/**
 * Without a platform the optional call does nothing, so callers need no check of their own.
 */
const report = (event: string, payload: object) => Global.platform?.event(event, payload)

const dungeon = (type: Dungeon, battle: string, id: Num, name: string) => ({
  dungeon_type: type,
  battle_type: battle,
  dungeon_id: id,
  dungeon_level: 1,
  dungeon_name: name,
})

export function postEnter(type: Dungeon, battle: string, id: Num, name: string): void {
  report('dungeon_enter', dungeon(type, battle, id, name))
}

export function postFight(
  type: Dungeon,
  teams: readonly number[],
  battle: string,
  id: Num,
  name: string,
  success: boolean,
  damage: number,
  duration: number,
  star = 0,
  overpowered = false,
  auto = false,
): void {
  // A missing team number defaults to 0 and gives an empty list. With teams [2], team 2 fills
  // card_detail and the other two lists stay empty.
  const cards = (team = 0) => cardsOf(team > 0 ? UserModel.instance.getTeam(team) : undefined)
  report('dungeon_completed', {
    ...dungeon(type, battle, id, name),
    card_detail: cards(teams[0]),
    second_card_info: cards(teams[1]),
    third_card_info: cards(teams[2]),
    damage_amount: damage,
    duration,
    star,
    is_success: success,
    is_overpowered: overpowered,
    is_auto: auto,
  })
}

/** A stage was cleared without a fight. */
export function postMopUp(type: Dungeon, id: Num, count: number, cost: ById<Num>, gain: ById<Num>): void {
  const items = (map: ById<Num>) => Object.entries(map).map(([item_id, item_num]) => ({ item_id, item_num }))
  report('dungeon_speed_pass', {
    dungeon_type: type,
    dungeon_id: id,
    dungeonbattle_num: count,
    cost_items: items(cost),
    get_items: items(gain),
  })
}

/**
 * An existing team always gives three entries, even with fewer heroes. For '101,,103' position 2
 * has no card_id, but still carries the team's pet and treasure.
 */
function cardsOf(team: TeamRecord | undefined): object[] {
  if (!team) return []
  const heroes = team.teamHeroIdList.split(',')
  return [1, 2, 3].map(position => {
    const hero = heroes[position - 1] || undefined
    // The lent values replace the player's own ones entirely; the two are not mixed. Negative pet
    // and treasure ids are reported as 0.
    return {
      card_position: position,
      card_id: hero,
      ...((hero && lentCard(hero)) || ownCard(hero)),
      is_leader: sameId(team.leaderHeroId, hero),
      pet_id: Math.max(0, team.creaturId),
      ancient_treasure: Math.max(0, team.gubaoId),
    }
  })
}

const NO_SOULS = [0, 0, 0, 0, 0, 0]

/** Heroes of the expedition fight with what they have there. */
function lentCard(hero: string): object | undefined {
  const lent = SceneModel.penglaixianjing && SceneModel.penglaiHerolist[hero]
  return (
    lent && {
      card_star: lent.starLv,
      card_level: lent.lv,
      equip: [],
      magic_weapon: weaponOf(lent.roleId, lent.weaponStarLv),
      magic_weapon_level: 0,
      card_god_soul_set: NO_SOULS,
    }
  )
}

function ownCard(hero = ''): object {
  const { info, heroEquipMap, weaponMap, soulMap } = UserModel.instance
  const owned = info.heroMap[hero]
  const weapon = weaponMap[hero]
  const souls = UserModel.instance.getHeroSoul(hero)
  // Souls take two lookups: the slot, counted from 1, gives the id of an owned soul, and soulMap
  // gives its item. A gap at either step leaves 0, so the list keeps six places, whereas equip
  // drops empty places and may be shorter.
  return {
    card_star: owned?.starLv ?? 1,
    card_level: owned?.lv ?? 1,
    equip: Object.values(heroEquipMap[hero] ?? {}).flatMap(({ itemId = 0 }) => (itemId > 0 ? [itemId] : [])),
    magic_weapon: weapon ? weaponOf(hero, weapon.starLv) : 0,
    magic_weapon_level: weapon?.lv ?? 0,
    card_god_soul_set: NO_SOULS.map((none, slot) => soulMap[souls?.[slot + 1]?.itemId ?? 0]?.itemId ?? none),
  }
}

function weaponOf(hero: Num, star = 0): number {
  // The star is the index into weaponID, so star 0 takes the first entry; an unknown hero or a
  // star past the end gives 0.
  return DBMgr.data.RoleDB[hero]?.weaponID[star] ?? 0
}

/** An offer to top up was shown. */
export function chargeEvt(recharge: Num | undefined, offer: Num | undefined): void {
  if (!recharge || !offer) return
  // Stored before the report, so that a later payment is tied to the latest offer.
  SceneModel.qiangtan_id = offer
  report('qiangtanchufa', { recharge_id: recharge, qiangtan_id: offer })
}

/** The player paid: reported when all his payments reach another step of the first top-up's rewards. */
export function chargeCmpEvt(): void {
  const { qiangtan_id } = SceneModel
  if (qiangtan_id === '') return
  const { payTotalNum, uId } = UserModel.instance
  // Takes the last row within the total, which relies on Payment rising in the table's order. With
  // steps 6, 30 and 98, a total of 50 gives 30.
  const amount = Object.values(DBMgr.data.FirstChargeDB).findLast(({ Payment }) => Payment <= payTotalNum)?.Payment ?? 0
  const key = `locamount${uId}`
  // The stored step is kept per player. A total that grows from 50 to 60 in that example stays on
  // step 30 and sends nothing more.
  if (int(platform.storage.get(key), -1) === amount) return
  report('qiangtan_buy', { recharge_id: '1', qiangtan_id, pay_amount: amount })
  platform.storage.set(key, String(amount))
}
