/*
 * Tests which attributes a fighter has once it is placed, and when the special kinds of fighter
 * die. Values that matter to a fighter's first state are set on it before it is placed or
 * initialised, since that is when they are read. Rates are in ten-thousandths, so 5000 is a half.
 * The expected figures are worked out by hand or taken from AttMgr.
 */
import { describe, expect, test } from 'vitest'
import { CampEnums } from '#enums/CampEnums.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { CreaturRecord } from '#model/LoginSnapshot.ts'
import { Enemy } from '#scene/Enemy.ts'
import { Pet } from '#scene/Pet.ts'
import { Player } from '#scene/Player.ts'
import { PassiveKind } from '#scene/passives/kinds.ts'
import type { FighterData } from '#scene/vos/FighterData.ts'
import { game } from '#test/game.ts'
import { damage, heard, hero, hit, monster, passive, place, steps } from './arena.ts'
import { condition, newId, role, skill } from './rows.ts'

const OWN = CampEnums.SELFCAMP

describe('attributes before the fight', () => {
  test("a monster's grow with its level, and with a player's lack of power", () => {
    // The second entry of each list is the one that applies; the 9s would show up if the first
    // were taken.
    const supress = {
      id: 1,
      index: 1,
      BattlePowerPer: [1, -1],
      AttritubePer: [9, -2000],
      AttritubePlus1: [9, 50],
      AttritubePlus2: [9, 300],
      skillID: [0, 0],
    }
    // Ten levels above the first turn 100 health into 125. Attack loses 2000 ten-thousandths: 1005
    // * 0.8 = 804. The 300 is added to a hit of 10,000 and a crit of 0.
    const { vo } = monster({ hp: 100, hp_grow: 250, atk: 1005 }, { lv: 11, supress })
    expect([vo.curHp, vo.atk, vo.redPer, vo.hit, vo.crit]).toEqual([125, 804, 50, 10_300, 300])
  })

  test("a hero's come from the server or else from the panel, which can fill gaps, and may be raised", () => {
    const build = (heroAttmap?: Record<string, number>, more: Partial<FighterData> = {}) =>
      place(Player.create(), { roleId: 1001, lv: 10, star: 3, camp: OWN, heroAttmap, extraAtt: { hp: '5' }, ...more })
        .vo
    const panel = AttMgr.panelAtt('atk', 1001, 3, 10)
    // A 0 from the server is a value like any other and is kept.
    expect([build().atk, build({ hp: 100, atk: 0 }).atk]).toEqual([panel, 0])
    // With gaps allowed, the same 0 is filled from the panel. Health gets a tenth and the extra 5,
    // which is given as text: 100 + 10 + 5 = 115.
    const { atk, hp } = build({ hp: 100, atk: 0 }, { heroAttmapHasGaps: true, attributeRates: { hp: 1000 } })
    expect([atk, hp]).toEqual([panel, 115])
  })

  test("a creature has its own, and gives the heroes a share of that share; the server's figures count once", () => {
    const aptitudes = {
      qualityHp: 9000,
      qualityAtk: 9000,
      qualityPhysicsDef: 0,
      qualityMagicDef: 0,
      qualityPhysicsDefPen: 0,
      qualityMagicDefPen: 0,
    }
    const creatur: CreaturRecord = {
      id: 1,
      creaturNo: 101,
      creaturGroup: 1,
      quality: 1,
      star: 1,
      talentSkillList: [],
      specificId: 0,
      sex: 1,
      workState: 0,
      ...aptitudes,
    }
    DBMgr.data.CreaturroleDB[101]!.multiplying[0] = 5000
    const pet = place(new Pet(), { ...creatur, camp: OWN }).vo
    expect([pet.hp, pet.hit]).toEqual([AttMgr.GetCreaturAttByStarLv('hp', 1, 9000, 1), 10_000])
    // A hero has 10,000 health without a creature. Of the creature's own health he gets a quarter,
    // in which the 5000 set above is one of two halves.
    expect(hero({}, { creatur }).vo.hp).toBe(10_000 + Math.floor(pet.hp / 4))
    // The server's 800 is halved once only, which adds 400.
    expect(hero({}, { creatur, creaturAttr: { hp: 800 } }).vo.hp).toBe(10_400)
  })

  test('of the skills on two ornaments only the best of each type counts', () => {
    const ids = [
      [1, 1],
      [1, 3],
      [1, 3],
      [2, 1],
    ].map(([type = 0, Grade = 0]) => {
      const { skillID } = skill([{ when: condition(PassiveKind.Dodge), effects: [] }])
      const texts = { name: '', icon: '', describe: '', skillScore: 0, coolingTime: 0 }
      DBMgr.data.ornamentsSkillDB[skillID] = { id: skillID, type, Grade, skillId: skillID, ...texts }
      return skillID
    })
    const wearer = Player.create()
    wearer.vo.heroEquip = { 5: { itemId: 1 }, 6: { itemId: 2 } }
    // The equipped item ids 1 and 2 lead to these entries. The first ornament has grades 1 and 3
    // of type 1, the second another grade 3 of type 1 and the only skill of type 2.
    wearer.vo.ornamentMap = { 1: { skillList: ids.slice(0, 2).join() }, 2: { skillList: ids.slice(2).join() } }
    place(wearer, { roleId: role({ objectType: CampEnums.PLAYER }), camp: OWN, heroAttmap: { hp: 1 } })
    // Of the two skills with grade 3 the earlier one stays, so a tie doesn't give both.
    expect(wearer.vo._passiveSkills[PassiveKind.Dodge]?.map(row => row.skillID)).toEqual([ids[1], ids[3]])
  })

  test('a role without a row is no fighter, and is named once', () => {
    const data = { roleId: newId(), camp: CampEnums.ENEMYCAMP }
    // The array is evaluated from left to right, so the warnings are taken after both attempts.
    expect([Enemy.create().init(data), Enemy.create().init(data), game.takeWarnings().length]).toEqual([
      false,
      false,
      1,
    ])
  })
})

test("a team's stand-in has the sum of its living heroes, and outlives thorns", () => {
  for (const hp of [1000, 2000]) hero({ hp })
  hero({ hp: 400 }).die()
  const team = new Player()
  // Has to be set before init, which then adds up the team: 1000 + 2000, without the 400 of the
  // dead hero.
  team.isAll = true
  team.init({ roleId: 1001, lv: 1, camp: OWN })
  monster({ reboundValuePer: 5000 }).addBuff(damage(100), team)
  expect([team.vo.hp, team.isDie]).toEqual([3000, false])
})

test('a clone has a share of its host, and goes with him', () => {
  const [host, clone, gone] = [hero({ atk: 1001, crit: 700 }), Player.create(), heard('CLEARCLONE')]
  // The nine seconds are far from over after one step, so it is the host's death that ends the
  // clone.
  Object.assign(clone.vo, { isImage: true, imageHost: host, imagePer: 5000, imageTime: 9 })
  place(clone, { ...host.vo.data, camp: OWN })
  // Attack is halved and not rounded; crit is taken over whole.
  expect([clone.vo.atk, clone.vo.crit]).toEqual([500.5, 700])
  // Takes all the health a hero has by default. The clone notices at its own next step.
  hit(monster(), host, 10_000)
  steps(clone, 1)
  expect([clone.valid, gone.length]).toEqual([false, 1])
})

test.each([
  [0.5, 6],
  [1, 11],
  [2, 20],
])('a summoned fighter with %f seconds dies at step %i', (lifetime, last) => {
  const summoned = monster()
  summoned.vo.lifetime = lifetime
  // Checking the step before as well pins the exact count. The counts are not in proportion to the
  // seconds, so don't derive new rows by multiplying.
  steps(summoned, last - 1)
  expect(summoned.isDie).toBe(false)
  steps(summoned, 1)
  expect(summoned.state === summoned.dieState).toBe(true)
})

test('a second of the passives takes eleven steps', () => {
  const bearer = hero()
  const ticks = passive(bearer, PassiveKind.Period, [1000])
  // Ticks fall on steps 11 and 22, and the third would come at 33. Seconds of ten steps would
  // already give three.
  steps(bearer, 32)
  expect(ticks()).toBe(2)
})

test('a monster of the idle strip dies after its number of hits', () => {
  const [enemy, hits] = [Enemy.create(), heard('HANGUPHIT')]
  Object.assign(enemy.vo, { isHangUp: true, hanguplife: 2 })
  place(enemy, { roleId: role({ objectType: CampEnums.MONSTER }), camp: CampEnums.ENEMYCAMP })
  const dead = [1, 2, 3].map(() => {
    enemy.vo.hangUpHurt()
    return enemy.isDie
  })
  // The second hit kills, and a hit on the dead monster is still announced.
  expect([dead, hits.length]).toEqual([[false, true, true], 3])
})
