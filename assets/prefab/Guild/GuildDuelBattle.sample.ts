/*
 * Opens the duel battlefield in the fighting phase and expects all three attacks left and a little
 * under four hours on the clock, with the seconds left out of the match.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { inDuel } from '#src/dev/duels.ts'
import type { Sample } from '#src/dev/sample.ts'

const show = () => UIMgr.show(UIEnums.GUILDDUELBATTLE)

export default [
  {
    name: 'fighting',
    player: { level: 30, checkpoint: 601 },
    open: inDuel('fighting', show),
    reads: { 'top/time': /^剩余时间:03:59:/, 'bottom/lab': '剩余进攻次数: 3/3' },
  },
] satisfies Sample[]
