/*
 * Checks that what an artifact and a race totem add to a hero on the panel also reaches him in a
 * fight. The life is measured bare, then armed, then with the totem, and after a reload the
 * fighter must start with the same value as the panel.
 */
import { expect, test } from 'vitest'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { starRowOf } from '#modules/yibao/rules.ts'
import { stages } from '#src/dev/stages.ts'
import { game } from '#test/game.ts'
import { fight } from '#test/scene/fight.ts'

const HOUYI = 1001
const life = () => AttMgr.myHerePanelAtt(HOUYI, 'hp')

test('after a reload a hero fights with the life of his artifact and his race totem, and with the artifact’s skills', async () => {
  await game.login({ checkpoint: 610, team: [HOUYI, 1002, 1003], stars: { [HOUYI]: 12 } }, { main: true })
  const race = DBMgr.data.RoleDB[HOUYI]!.racialType
  const bare = life()
  await game.edit(({ info }) => Object.assign(info.weaponMap[HOUYI]!, { lv: 8, starLv: 3 }))
  const armed = life()
  await game.edit(({ info }) => Object.assign(info, { raceLvMap: { [race]: 3 } }))
  await game.reload()
  await fight.start({ heroes: [HOUYI], scene: { checkpoint: 0, copy: stages.copy() } })

  const { vo } = fight.heroes[0]!
  expect([armed > bare, life() > armed, vo.hp]).toEqual([true, true, life()])
  const passives = Object.values(vo._passiveSkills).flatMap(skills => skills?.map(({ skillID }) => skillID) ?? [])
  // The row for six stars names three skills. With starLv 3 the first two must be among the
  // passives and the third must not.
  const isHeld = starRowOf(HOUYI, 6)!.SkillID.map(id => passives.includes(id))
  expect(isHeld).toEqual([true, true, false])
})
