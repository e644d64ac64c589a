/*
 * Opens the duel preview while guilds are being matched. The countdown is matched by pattern,
 * since its seconds depend on when the text is read.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { inDuel } from '#src/dev/duels.ts'
import type { Sample } from '#src/dev/sample.ts'

const show = () => UIMgr.show(UIEnums.GUILDDUELTIP)

export default [
  {
    name: 'matching',
    player: { level: 30, checkpoint: 601 },
    open: inDuel('matching', show),
    reads: { lab1: '公会活跃人数：7/5', lab2: /^00:19:\d\d后开启$/ },
  },
] satisfies Sample[]
