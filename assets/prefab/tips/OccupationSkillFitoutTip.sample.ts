/*
 * Four cases for OCCUPATIONSKILLFITOUTTIP, all for hero 1004, from a player without changes to a
 * long list. The payload getters write into the user's data first, so the tip finds the skills
 * there when it opens.
 */
import { sendTouch } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Sample } from '#src/dev/sample.ts'

/**
 * Gives the user skill 11 at level 2 and skill 12 at level 1, and has the hero wear 12.
 */
const taken = () => {
  const { info } = UserModel.instance
  info.occupSkillMap[11] = { id: 11, lv: 2 }
  info.occupSkillMap[12] = { id: 12, lv: 1 }
  Object.assign(info.heroMap[1004] ?? {}, { spSkillId: 12 })
  return { heroId: 1004 }
}

export default [
  { name: 'new player', event: 'OCCUPATIONSKILLFITOUTTIP', payload: { heroId: 1004 } },
  {
    name: 'one taken',
    event: 'OCCUPATIONSKILLFITOUTTIP',
    get payload() {
      return taken()
    },
  },
  {
    name: 'a skill in detail',
    event: 'OCCUPATIONSKILLFITOUTTIP',
    get payload() {
      return taken()
    },
    // Touches the icon of the first row, so the list must hold at least one row by then.
    after: root => sendTouch(root.need('scrollview/view/content').children[0]!.need('icon')),
  },
  {
    name: 'many',
    event: 'OCCUPATIONSKILLFITOUTTIP',
    get payload() {
      const { info } = UserModel.instance
      Object.assign(info.heroMap[1004] ?? {}, { lv: 20 })
      const { OccupationSkillsDB, SkillDB } = DBMgr.data
      Object.assign(SkillDB[50111] ?? {}, { skillName: '东海流波山七千里外之夔牛鼓' })
      // Adds seven copies of row 11, with the ids 101 to 107. The odd ones, 101, 103, 105 and 107,
      // are also given to the user, so both kinds of row show up in the list.
      for (let id = 101; id < 108; id++) {
        OccupationSkillsDB[id] = { ...OccupationSkillsDB[11]!, id }
        if (id % 2) info.occupSkillMap[id] = { id, lv: 1 }
      }
      return { heroId: 1004 }
    },
  },
] satisfies Sample[]
