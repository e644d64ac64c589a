/*
 * Each test plays a real fight and then compares the effect ids that SkillDB lists for a skill
 * with the ids that reached a fighter. A wrapper around addBuff writes these arrivals into the
 * module variable applied, which tests trim or empty between skills so that an earlier cast cannot
 * vouch for a later one. spar comes first and yields the hero, cast plays a clear of cards, and
 * provokePassives comes last because it leaves the hero at zero health.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { heroes } from '#assets/data/heroes/index.ts'
import { monuments, treasures } from '#assets/data/skills/treasures.ts'
import { suiteSkillId, suites, suiteType } from '#assets/data/souls.ts'
import { CampEnums } from '#enums/CampEnums.ts'
import { DamageEnums } from '#enums/DamageEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { heroSkills, weaponSkills } from '#managers/att/skills.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SuiteType } from '#modules/HeroSoul/kinds.ts'
import { RoleBase } from '#scene/RoleBase.ts'
import { stages } from '#src/dev/stages.ts'
import { game } from '#test/game.ts'
import { giveSouls, wholeSuite } from '#test/modules/souls/fixture.ts'
import { fight } from './fight.ts'

// The sample skills in real fights: every effect of every line arrives, and nothing warns.

const [MATE, OTHER_MATE] = [1003, 1009]
/**
 * The fields that do not depend on which creature fights. spar adds the id and derives the group
 * from it: 401 gives group 4.
 */
const CREATURE = {
  quality: 3,
  qualityHp: 600,
  qualityAtk: 50,
  qualityPhysicsDef: 0,
  qualityMagicDef: 0,
  qualityPhysicsDefPen: 0,
  qualityMagicDefPen: 0,
  talentSkillList: [],
  specificId: 0,
  sex: 1,
  workState: 0,
}
/**
 * Used both to hand out the suite and to look up its skill id, so the two stay in step.
 */
const SOUL_QUALITY = 4
/**
 * Spread over the monsters' attributes in spar; provokePassives deals this same hp as damage when
 * it wants a kill.
 */
const STURDY = { hp: 1e9, atk: 1, dodge: 0 }

/** Effect ids as they are applied, each with its bearer. */
let applied: { id: number; to: RoleBase }[] = []

beforeEach(() => {
  applied = []
  // Taken before the spy goes in, since the wrapper calls it; reading it from the prototype later
  // would make the wrapper call itself.
  const { addBuff } = RoleBase.prototype
  vi.spyOn(RoleBase.prototype, 'addBuff').mockImplementation(function (this: RoleBase, id, ...rest) {
    applied.push({ id: Number(id), to: this })
    addBuff.call(this, id, ...rest)
  })
})
// Puts back the real addBuff, so that the next beforeEach wraps the method and not an old wrapper,
// and frees Math.random from its fixed rolls.
afterEach(() => void vi.restoreAllMocks())

const effectsOf = (skill: number) => DBMgr.data.SkillDB[skill]!.effectID.flat()
/**
 * Returns the ids themselves and not a flag, so a failed expectation names the effects that did
 * not arrive.
 */
const missing = (skill: number) => effectsOf(skill).filter(id => !applied.some(effect => effect.id === id))

/** A fight against monsters that neither fall nor hurt, with a hero of the last star and order who leads it. */
async function spar(id: number, { treasure = 0, creature = 0, suite = 0 } = {}): Promise<RoleBase> {
  // The hero leads, and mates fill up to three without doubling him: 1001 gives [1001, 1003,
  // 1009], 1003 gives [1003, 1009, 1004].
  const team = [id, ...[MATE, OTHER_MATE, 1004].filter(mate => mate !== id)].slice(0, 3)
  await game.login({ grown: true, team, heroLevel: 60, stars: { [id]: DBMgr.getRoleStarMax(id) } }, { main: true })
  await game.edit(player => {
    const { info } = player
    if (suite) giveSouls(player, wholeSuite(suite, { quality: SOUL_QUALITY, wearer: id }))
    // Only heroes whose row names a weapon get one; the count of skills in the first test relies
    // on this.
    if (DBMgr.data.RoleDB[id]?.weaponID.length) info.weaponMap[id] = { heroId: id, lv: 1, starLv: 5, realmLv: 0 }
    if (treasure) info.activeGubaoMap[treasure] = { id: treasure, star: 5 }
    if (creature)
      info.creaturMap = {
        [creature]: { ...CREATURE, id: creature, creaturNo: creature, creaturGroup: Math.floor(creature / 100) },
      }
  })
  await fight.start({
    heroes: team,
    treasure,
    creature,
    scene: { checkpoint: 0, copy: { ...stages.copy(), time: 600 } },
  })
  await fight.until(() => fight.enemies.length)
  for (const { vo } of fight.enemies) {
    Object.assign(vo._prewarAtt, STURDY)
    // Refilled after the new attributes are in, so that current health starts from the hp that
    // holds now.
    vo.curHp = vo.hp
  }
  await fight.untilContact()
  return fight.heroes.find(({ vo }) => vo.roleId === id)!
}

/** Has a hero cast, as a clear of so many cards does, and waits until the skill is over. */
async function cast(hero: RoleBase, skillid: number, num: number, after = { pnum: 0, pid: 0 }): Promise<void> {
  // A hero still busy with another skill is waited for, so that casts follow one another.
  await fight.until(() => hero.isNormalAtk, 20)
  // Sent straight to the listeners, without cards on the strip. pnum and pid describe the clear
  // before this one: its number of cards and its hero.
  MsgMgr.emit('SKILLCLEAR', { type: 1, skillid, num, roleid: hero.vo.roleId, camp: CampEnums.SELFCAMP, ...after })
  await game.pass(2.5)
}

/** What passives wait for: crits, chances, parries, dodges, low health, a kill and the hero's own fall. */
async function provokePassives(hero: RoleBase): Promise<void> {
  const { vo } = hero
  const roll = vi.spyOn(Math, 'random')
  const [enemy] = fight.enemies
  // Uses the first effect of the enemy's first base skill. It passes through the wrapped addBuff
  // too, so it is recorded like the rest.
  const strike = () => hero.addBuff(effectsOf(enemy!.vo.baseData.baseSkillLvGroupId[0]!)[0]!, enemy!)
  // The rolls are pinned near one end and later near the other, so that passives behind a low roll
  // and those behind a high roll both get their turn.
  roll.mockReturnValue(0.01)
  await game.pass(4)
  for (let hits = 0; hits < 10; hits++) strike()
  roll.mockReturnValue(0.99)
  strike()
  vo.curHp = vo.hp / 10
  // The amount is negative because it is a loss, and it equals the full health given in spar, so
  // one blow is enough. It comes before the hero's own health is set to zero.
  enemy!.getHurt([DamageEnums.NOMAL, DamageEnums.REAL, -STURDY.hp, hero, enemy!])
  vo.curHp = 0
}

test.each(heroes)('all skills of $name arrive', async ({ id }) => {
  const hero = await spar(id)
  const { vo } = hero
  const { active, passive } = heroSkills(id, { lv: vo.lv, starLv: vo.star, realmLv: vo.realmLv })
  // The usual rolls make every hit land plainly.
  vi.spyOn(Math, 'random').mockReturnValue(0.5)

  for (const [slot, skill] of active.entries()) {
    // Drops just the records of this skill's effects. The others stay, because passives that fired
    // during these casts count in the last check.
    applied = applied.filter(({ id }) => !effectsOf(skill).includes(id))
    await cast(hero, skill, slot + 1, { pnum: 3, pid: 1 })
    expect(missing(skill), `${slot + 1} cards`).toEqual([])
    // However many objects a cast makes, nobody gets one of its own effects twice; a dash may bump twice.
    const own = applied.filter(({ id }) => Math.floor(id / 100) === skill)
    // An effect id is its skill's id followed by two digits, so 123405 belongs to skill 1234;
    // effects borrowed from other skills are not counted as own.
    const dashes = DBMgr.data.SkillVFXDB[DBMgr.data.SkillDB[skill]!.action]!.actionType
    // The set holds one entry for an effect and its bearer. Two effects on two fighters give 4 and
    // 4; one repeat makes the list 5 and the set still 4.
    if (!dashes) expect(new Set(own.map(({ id, to }) => `${id} ${to.vo.tempid}`)).size).toBe(own.length)
  }
  // A single card again, this time with pnum and pid at 0, for effects that depend on nothing
  // having been cleared before.
  await cast(hero, active[0]!, 1)

  await provokePassives(hero)

  const skills = [...vo.baseData.baseSkillLvGroupId, ...passive, ...(vo.weapon ? weaponSkills(vo.weapon) : [])]
  // Guards the next check, which would pass on an empty list: three skills without a weapon, six
  // with one.
  expect(skills).toHaveLength(vo.baseData.weaponID.length ? 6 : 3)
  expect(skills.flatMap(missing)).toEqual([])
})

test("Jiang Ziya's triples quicken the cards for a while, wherever he stands in the line-up", async () => {
  const hero = await spar(1015)
  const { _skillcell: cards } = fight.game
  // Index 2 holds the skill for three cards, as the index is the number of cards less one.
  await cast(hero, hero.vo.baseData.activeSkillLvGroupId[2]!, 3)
  expect(cards._creatscale).toBeLessThan(1)
  await game.pass(8)
  expect(cards._creatscale).toBe(1)
})

const skillSuites = suites.filter(suite => suiteType(suite) === SuiteType.SKILL)

test.each(skillSuites)('the skill of the soul suite $name fires for its wearer', async ({ id }) => {
  const hero = await spar(1001, { suite: id })
  const [single = 0, , triple = 0] = hero.vo.baseData.activeSkillLvGroupId
  // One check at the end serves all the suites, so the triple, the single and the provocations run
  // in turn, whichever of them sets a skill off.
  await cast(hero, triple, 3)
  await cast(hero, single, 1)
  await provokePassives(hero)
  expect(missing(suiteSkillId(id, SOUL_QUALITY))).toEqual([])
})

test('the skills of supreme treasures and monuments arrive when a team fires them', async () => {
  await spar(1001, { treasure: 1 })
  for (const { id } of [...treasures, ...monuments]) {
    applied = []
    // Puts the next skill on the button of the same fight, rested and with exactly the energy it
    // costs, so one fight serves the whole list.
    Object.assign(fight.game, { _skill1Id: id, _skill1cdtime: 0, _skill1energy: fight.game._skillconsume })
    fight.game.hud.powers.skill1Handler()
    await game.pass(2)
    expect(missing(id), `${id}`).toEqual([])
  }
})

test('all occupation skills arrive', async () => {
  for (const id of [1004, 1002, 1008, 1001, 1005]) {
    const hero = await spar(id)
    const talents = Object.values(DBMgr.data.OccupationSkillsDB).filter(
      row => row.occupation === hero.vo.baseData.occupation,
    )
    // A row may name several skills; they are cast one after another by a hero of that occupation.
    for (const skill of talents.flatMap(row => row.skillID)) {
      await cast(hero, skill, 1)
      expect(missing(skill), `${skill}`).toEqual([])
    }
  }
})

test.each([
  { treasure: 1, creature: 101 },
  { treasure: 2, creature: 201 },
  { treasure: 3, creature: 301 },
  { treasure: 1, creature: 401 },
  { treasure: 2, creature: 501 },
  { treasure: 3, creature: 601 },
  ...[4, 5, 6, 7, 8].map(treasure => ({ treasure, creature: 101 })),
])('treasure $treasure and creature $creature act at every use of their buttons', async order => {
  await spar(1001, order)
  const battle = fight.game
  const { powers } = battle.hud
  for (let use = 0; use < 2; use++) {
    await fight.until(() => battle._skill1cdtime <= 0 && battle._skill2cdtime <= 0)
    // Emptied at both uses, so the second press has to deliver the effects again.
    applied = []
    MsgMgr.emit('ADDGUBAOENERGY', 100)
    powers.skill1Handler()
    powers.skill2Handler()
    await game.pass(2)
    expect([battle._skill1Id, battle._skill2Id].flatMap(missing)).toEqual([])
  }
})
