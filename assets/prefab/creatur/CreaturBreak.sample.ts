/*
 * Opens the breakthrough window for a creature at its level cap and states the values expected
 * before and after.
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
    open() {
      // Written before the window is shown, under the player's own id. Level 10 gives the expected
      // 10/10 and a next cap of 11/15.
      UserModel.instance.info.creaturFeedMap[UserModel.instance.uId] = { lv: 10, exp: 0 }
      UIMgr.show(UIEnums.CREATURBREAK)
    },
    reads: {
      'cap/now': '10/10',
      'cap/after': '11/15',
      'attributes/hp/now': '600',
      'attributes/hp/after': '900',
      'attributes/atk/now': '60',
      'attributes/atk/after': '90',
      'attributes/magicDefPen/after': '15',
      'price/targetLbl': '/10',
    },
  },
] satisfies Sample[]
