/*
 * Five cases for HEROINFOTIP whose payloads differ in shape: the hero's id comes as roleId, heroId
 * or id, and some carry a weapon or attributes while others don't. The last two are built when
 * read, from the user's own data and from the tables.
 */
import { DBMgr } from '#managers/DBMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Sample } from '#src/dev/sample.ts'

const weapon = { heroId: 1001, lv: 12, starLv: 3, realmLv: 1 }
const rival = { roleId: 1001, lv: 60, starLv: 12, realmLv: 5, weapon, spSkillId: 50412 }

export default [
  { name: 'rival', event: 'HEROINFOTIP', payload: rival, reads: { 'info/HeroView/lv': '60级' } },
  { name: 'made up', event: 'HEROINFOTIP', payload: { heroId: 1006, uId: -12, lv: 9, starLv: 5, weaponStarID: 0 } },
  { name: 'head', event: 'HEROINFOTIP', payload: { id: 1003, lv: 0, starLv: 0 } },
  {
    name: 'own',
    event: 'HEROINFOTIP',
    get payload() {
      // The user's uId is spread in last, so it wins over one in the hero's own entry.
      const { uId, info } = UserModel.instance
      return { ...info.heroMap[1004], uId }
    },
    reads: {
      'info/lb_att': '146',
      'info/lb_life': '1456',
      'info/lb_pDef': '50',
      'info/lb_mDef': '39',
      'info/skill1/skill2/lock/lv': '10级',
      'info/skill1/skill3/lock/lv': '20级',
    },
  },
  {
    name: 'long',
    event: 'HEROINFOTIP',
    get payload() {
      const { RoleDB, WeaponDB } = DBMgr.data
      const [role, form] = [RoleDB[1001], WeaponDB[10015]]
      // A copy under the new id 1 leaves the real row 10015 as it is for the other cases.
      if (form) WeaponDB[1] = { ...form, SkillID: [74013, 74023, 74053] }
      const words = { alias: '东海流波山七千里外之夔牛', heroSymbol: ['无视防御', '增加暴击', '群体治疗'] }
      // Role 1 names weapon 1 as its second weapon, so it needs the copied row from above.
      if (role) RoleDB[1] = { ...role, ...words, id: 1, weaponID: [10015, 1] }
      // Values from ten digits down to zero, to try both ends of the value column.
      const heroBaseAttr = { hp: 1_234_567_890, atk: 123_456_789, physicsDef: 12_345_678, magicDef: 0 }
      return { ...rival, roleId: 1, heroBaseAttr }
    },
  },
] satisfies Sample[]
