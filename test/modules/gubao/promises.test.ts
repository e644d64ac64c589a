/*
 * Checks that the bonuses of treasures reach the numbers that count: a hero's panel, the values he
 * carries into a fight, and the player's total power. The first test changes the client's model
 * directly and compares panels before and after. The others go through the server, once into a
 * real fight and once through a reload.
 */
import { expect, test } from 'vitest'
import type { Attribute } from '#db/AttritubeDB.ts'
import { TreasureKind } from '#enums/TreasureKind.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { ownGains } from '#managers/att/gains.ts'
import { panelOf } from '#managers/att/panel.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { game } from '#test/game.ts'
import { fight } from '#test/scene/fight.ts'
import { loginWith } from './treasures.ts'

// What the windows of treasures promise has to arrive in the heroes' panels, in the power and in fights.

const valuesOf = (read: (key: Attribute) => number) =>
  Object.fromEntries((Object.keys(AttMgr.attName) as Attribute[]).map(key => [key, read(key)]))

/** Fighters have these, but no formula reads them. */
const IDLE: Attribute[] = ['damagePer_Giant', 'redPer_Giant']

test('every skill of an ancient treasure and every step of a suite raises the panel of some hero', async () => {
  await game.login({ grown: true })
  const { heroMap, gubaoMap, gubaoSkillMap, gubaoSuiteMap } = UserModel.instance
  const panels = () =>
    Object.keys(heroMap).map(hero => {
      const panel = panelOf(hero, 1, 30, 0, ownGains(hero))
      // Idle attributes are held at 0, so a skill that raises nothing else counts as having no
      // effect and fails.
      return valuesOf(key => (IDLE.includes(key) ? 0 : panel(key)))
    })
  for (const { id, skill, name } of DBMgr.gubaoTypeMap[TreasureKind.ANCIENT] ?? []) {
    gubaoMap[id] = { id, lv: 0, starLv: 1 }
    // A count of 0 also switches off a skill that has no condition.
    gubaoSkillMap[skill] = { effectNum: 0 }
    // Taken with the treasure already in place and its skill at 0, so the difference comes from
    // the skill alone and not from the treasure's own values.
    const before = panels()
    if (DBMgr.data.GubaoSkillDB[skill]?.conditionType) gubaoSkillMap[skill] = { effectNum: 5 }
    else delete gubaoSkillMap[skill]
    expect(panels(), name).not.toEqual(before)
  }
  for (const { id, suitename, suiteLevel } of DBMgr.gubaoSuiteArr) {
    for (const star of suiteLevel) {
      // The previous step is still set here, so a step that adds nothing beyond the one before it
      // fails.
      const before = panels()
      gubaoSuiteMap[id] = { suiteId: id, star }
      expect(panels(), `${suitename} ${star}`).not.toEqual(before)
    }
  }
})

test('heroes enter a fight with all that treasures, skills, suites and the shared level add to their panels', async () => {
  await game.login({}, { main: true })
  await game.edit(({ info }) => {
    for (const id of [101, 102, 103, 109, 115]) info.gubaoMap[id] = { id, lv: 2, starLv: 6 }
    info.gubaoSuiteMap = { 1: { suiteId: 1, star: 6 } }
    info.activeGubaoMap[1] = { id: 1, star: 4 }
    info.activeGubaoLv = 5
  })
  await fight.start()
  // The panel outside the fight is the measure, attribute by attribute, so a bonus missing on
  // either side shows under its own key.
  for (const { vo } of fight.heroes)
    expect(valuesOf(key => vo.prewarAtt(key))).toEqual(valuesOf(key => AttMgr.myHerePanelAtt(vo.roleId, key)))
})

test('the power follows at once when a deed makes a skill count once more', async () => {
  await loginWith({ 109: 8 })
  const before = AttMgr.totalFight
  await game.edit({ level: 50 })
  const after = AttMgr.totalFight
  expect(after).toBeGreaterThan(before)
  // A reload builds the power anew from the saved player. Equality shows that the update during
  // play left out nothing and added nothing twice.
  await game.reload()
  expect(AttMgr.totalFight).toBe(after)
})
