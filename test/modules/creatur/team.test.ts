/*
 * Checks that the numbers shown for a creature are the ones that count: its power in the team
 * editor and its life on a hero in a fight. The hero's life is measured once without and once with
 * the creature, so the difference is its contribution. Finally the creature is released, and the
 * team must forget it.
 */
import { expect, test } from 'vitest'
import { TeamEnums } from '#enums/TeamEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { editor } from '#test/modules/embattle/editor.ts'
import { fight } from '#test/scene/fight.ts'
import { at, cells } from './screen.ts'

const { CREATURLIST: LIST, EMBATTLECREATUR: PICKER } = UIEnums
/** A red creature's share, which counts twice. */
const SHARE = 0.4 * 0.4
/**
 * Holds 0 for a team without a creature, and undefined if the team itself does not exist.
 */
const teamCreature = () => UserModel.instance.getTeam(TeamEnums.PVE)?.creaturId

/**
 * Reloads first, so the fight starts from what the server has stored and not from leftovers on the
 * client.
 */
async function heroLife(): Promise<number> {
  await game.reload()
  await fight.start()
  return fight.heroes[0]!.vo._prewarAtt.hp!
}

test('the power and the life that the list shows reach the team and its fight, until the creature is released', async () => {
  await game.login({ grown: true }, { main: true })
  // Talents are emptied so that they cannot add to the values being compared.
  await game.edit(({ info }) => {
    for (const creature of Object.values(info.creaturMap ?? {})) creature.talentSkillList = []
  })
  await game.open(LIST)
  const power = Number(client.read(cells(LIST, 'content/scrollView')[0]!.need('valueLbl')))
  const life = Number(client.read(at(LIST, 'content/details/attributes/hp/value')))
  const lifeAlone = await heroLife()

  await game.reload()
  await editor.open({ type: TeamEnums.PVE, save: true })
  const powerAlone = SceneModel.curFight
  await editor.tap('right/btnCreatur')
  await game.tap(cells(PICKER, 'ScrollView')[0]!.need('btnUp'))
  expect(SceneModel.curFight - powerAlone).toBe(power)
  await game.tap(at(PICKER, 'pulic_btn_close'))
  await editor.fight()
  // With a share of 0.16, a creature showing 1000 life adds 160 to the hero.
  expect((await heroLife()) - lifeAlone).toBeCloseTo(life * SHARE)

  await game.reload()
  await game.open(LIST)
  await game.tap(at(LIST, 'content/details/btnRelease'))
  expect(at(UIEnums.CREATURRELEASETIP, 'teamState').active).toBe(true)
  await game.tap(at(UIEnums.CREATURRELEASETIP, 'btnConfirm'))
  expect(teamCreature()).toBe(0)
})
