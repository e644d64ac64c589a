/*
 * Gives a hero souls, reloads, and starts a fight to check that their life and suite skill reach
 * the hero on the field. The panel's life is measured before the souls are given, so the later
 * value can prove that it grew.
 */
import { expect, test } from 'vitest'
import { suiteSkillId } from '#assets/data/souls.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { stages } from '#src/dev/stages.ts'
import { game } from '#test/game.ts'
import { fight } from '#test/scene/fight.ts'
import { giveSouls, HOUYI, reached, wholeSuite } from './fixture.ts'

test('after a reload a hero fights with the life of his souls, and with the skill of his suite’s weakest soul', async () => {
  await game.login(reached(), { main: true })
  const bare = AttMgr.myHerePanelAtt(HOUYI, 'hp')
  const wearer = HOUYI
  // Slot 5 gets quality 3 and slot 6 quality 4, so the skill expected below is that of quality 3.
  const pair = [5, 6].map(slot => ({ suite: 8, slot, quality: slot - 2, wearer }))
  await game.edit(player => void giveSouls(player, [...wholeSuite(1, { lv: 9, wearer }), ...pair]))
  await game.reload()
  await fight.start({ heroes: [HOUYI], scene: { checkpoint: 0, copy: stages.copy() } })

  const { vo } = fight.heroes[0]!
  expect(AttMgr.myHerePanelAtt(HOUYI, 'hp')).toBeGreaterThan(bare)
  expect(vo.hp).toBe(AttMgr.myHerePanelAtt(HOUYI, 'hp'))
  const passives = Object.values(vo._passiveSkills).flatMap(skills => skills ?? [])
  expect(passives.map(({ skillID }) => skillID)).toContain(suiteSkillId(8, 3))
})
