/*
 * Previews the level page while feeding, at a breakthrough, at the top level and without
 * creatures. The middle two write the feed state into the user model before opening the page.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Sample } from '#src/dev/sample.ts'
import { tapping } from '#src/dev/tapping.ts'

const player = { grown: true }

/**
 * In the first sample 20 of the 45 points are paid, so the button then asks for the remaining 25.
 */
export default [
  {
    name: 'fed',
    player: { grown: true, items: { 5001: 20 } },
    after: tapping('feedGroup/btnLvUp'),
    reads: { 'feedGroup/lvLbl': '8', 'feedGroup/gauge/expLbl': '20/45', 'feedGroup/btnLvUp/cost/num': '25' },
  },
  {
    name: 'breakthrough',
    player,
    open() {
      // The feed map is keyed by user id. Level 10 reads as 10/10, which puts the page into its
      // breakthrough state.
      UserModel.instance.info.creaturFeedMap[UserModel.instance.uId] = { lv: 10, exp: 0 }
      UIMgr.show(UIEnums.CREATURLVUP)
    },
    reads: { 'breakGroup/lvLbl': '10/10', 'breakGroup/btnBreak/cost/num': '10' },
  },
  {
    name: 'full',
    player,
    open() {
      // Level 30 stands for a creature level that cannot rise further.
      UserModel.instance.info.creaturFeedMap[UserModel.instance.uId] = { lv: 30, exp: 0 }
      UIMgr.show(UIEnums.CREATURLVUP)
    },
  },
  { name: 'empty' },
] satisfies Sample[]
