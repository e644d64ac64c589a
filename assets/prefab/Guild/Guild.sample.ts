/*
 * Sets up the guild screen for its samples, each a named state with a player, a way to open it
 * and, in all but the last, texts expected at given node paths. The state is put in place by
 * inGuild and by changes to the shared SceneModel and UserModel. Those changes come before open,
 * which hands the guild info over with its event.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { AWKWARD_GUILD, inGuild, GUILD_PLAYER as player } from '#src/dev/guilds.ts'
import type { Sample } from '#src/dev/sample.ts'
import { AWKWARD_NAME } from '#src/dev/social.ts'

const open = () => UIMgr.dispatch(UIEnums.GUILD, 'GUILDd', SceneModel.guildInfo ?? {})

/**
 * Overwrites three texts of the guild held by SceneModel in place, so the open call after it
 * passes the long values along. With no guild info the destructuring falls back to an empty
 * object, the assignment is skipped and the screen still opens.
 */
function openLong(): void {
  const { guild } = SceneModel.guildInfo ?? {}
  if (guild) Object.assign(guild, { name: AWKWARD_GUILD, notice: AWKWARD_NAME, cdrName: AWKWARD_NAME })
  open()
}

export default [
  {
    name: 'member',
    player,
    open: inGuild(open),
    reads: {
      'gonghui/btn1': '',
      'gonghui/condition': '0级',
      'scrollView/view/content/1/fight': '42644',
      'gonghui/lv': '等级：2',
      'gonghui/jingyan': '380/900',
      'gonghui/renshu': '7/22',
      'gonghui/huoyue/lab_huoyue': '380/2500',
      'scrollView/view/content/1/contribute': '80',
      'huobi/num2': '5000',
      'huobi/num3': '800',
    },
  },
  {
    name: 'founder',
    player,
    open: inGuild(open, true),
    reads: {
      'gonghui/jingyan': '0/400',
      'gonghui/renshu': '1/20',
      'gonghui/huoyue/lab_huoyue': '0/2000',
      'huobi/num1': '10万',
      'huobi/num2': '4700',
    },
  },
  {
    name: 'more places',
    player,
    open: inGuild(() => {
      const user = UserModel.instance
      const skills = { 2: { activate: 1, schedule: 80 }, 8: { activate: 0, schedule: 20 } }
      // Builds a new map with entries 2 and 8 spread last, so they replace entries under those
      // keys while others stay. It must be assigned before open for the 7/24 below.
      user.guildSkillMap = { ...user.guildSkillMap, ...skills }
      open()
    }),
    // 22 of its level and 2 of the one skill that is complete
    reads: { 'gonghui/renshu': '7/24' },
  },
  { name: 'long', player, open: inGuild(openLong) },
] satisfies Sample[]
