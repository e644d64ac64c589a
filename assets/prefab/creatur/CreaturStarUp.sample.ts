/*
 * Previews the star page for a grown player, with a level that is too low, at full stars and with
 * nothing owned. The readings show health growing by 600 a star, with the next gain in brackets.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Sample } from '#src/dev/sample.ts'

const player = { grown: true }

export default [
  {
    name: 'grown',
    player,
    reads: {
      'attributes/hp/hpLbl': '600+(600)',
      'attributes/atk/atkLbl': '60+(60)',
      'upGroup/consume/targetLbl': '/1',
    },
  },
  {
    name: 'level too low',
    player,
    open() {
      // Written before the page opens. Four stars give 4 × 600 = 2400 health, the next star needs
      // four materials, and the grey button names the level still required.
      UserModel.instance.creaturStarMap[101] = { star: 4 }
      UIMgr.show(UIEnums.CREATURSTARUP)
    },
    reads: {
      'attributes/hp/hpLbl': '2400+(600)',
      'upGroup/consume/targetLbl': '/4',
      'upGroup/btnGray/lb': '灵兽12级可升星',
    },
  },
  {
    name: 'full',
    player,
    open() {
      // With five stars health is 3000 and the reading has no bracket, as no further gain follows.
      UserModel.instance.creaturStarMap[101] = { star: 5 }
      UIMgr.show(UIEnums.CREATURSTARUP)
    },
    reads: { 'attributes/hp/hpLbl': '3000', upGroup: '' },
  },
  { name: 'locked' },
] satisfies Sample[]
