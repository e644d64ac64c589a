/*
 * Opens the stronghold window in three states of a fighting duel: a rival stronghold with stars
 * left, a rival one without stars, and one of the player's own side. Each case lists the text
 * expected at given node paths.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { GuildDuelModel } from '#modules/guild/guiildDuel/GuildDuelModel.ts'
import { Side } from '#modules/guild/guiildDuel/messages.ts'
import { inDuel } from '#src/dev/duels.ts'
import type { Sample } from '#src/dev/sample.ts'

const player = { level: 30, checkpoint: 601 }

/** The first stronghold of a side that some holder with or without stars has. */
const showSide =
  (dir: Side, isTaken = false) =>
  () => {
    // Read when the sample opens, not when the module loads, because showSide only returns a
    // function for inDuel to take. Without duel data both lists are undefined.
    const { rivalSHList, selfSHList } = GuildDuelModel.mutualInfo ?? {}
    const line = (dir === Side.RIVAL ? rivalSHList : selfSHList) ?? []
    // With isTaken false this finds the first holder whose starNum is not 0, with true the first
    // at 0. If none fits it takes the first holder, and for an empty list id 0.
    const { uId: id = 0 } = line.find(({ starNum }) => (starNum === 0) === isTaken) ?? line[0] ?? {}
    UIMgr.dispatch(UIEnums.GUILDDUELINFO, 'GUILDDUELINFO', { id, dir })
  }

export default [
  {
    name: 'rival',
    player,
    open: inDuel('fighting', showSide(Side.RIVAL)),
    reads: {
      'layout1/lab7': '5.5万',
      'layout2/lab8': '6.4万',
      'layout3/lab9': '7.4万',
      lab4: '挑战积分+100',
      lab5: '挑战积分+200',
      lab6: '挑战积分+300',
      lb_1: '剩余进攻次数: 3/3',
      btn4: '',
      lab10: '',
    },
  },
  {
    name: 'taken',
    player,
    open: inDuel('fighting', showSide(Side.RIVAL, true)),
    reads: { btn1: '', btn2: '', btn3: '', souguaReward: '35 3500', lab10: '挑战积分+40', lab4: '' },
  },
  { name: 'ally', player, open: inDuel('fighting', showSide(Side.OWN)), reads: { btn1: '', btn3: '', btn4: '' } },
] satisfies Sample[]
