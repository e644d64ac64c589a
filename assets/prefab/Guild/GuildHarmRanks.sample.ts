/*
 * Opens the damage ranking of one boss during a fighting duel and checks a power value and a rank.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { inDuel } from '#src/dev/duels.ts'
import type { Sample } from '#src/dev/sample.ts'

/**
 * Uses dispatch rather than show because the window needs to be told whose ranking to list.
 */
const show = () => UIMgr.dispatch(UIEnums.GUILDHARMRANKS, 'GUILDHARMRANKS', 55301)

export default [
  {
    name: 'fighting',
    player: { level: 30, checkpoint: 601 },
    open: inDuel('fighting', show),
    reads: { 'scrollView/view/content/0/fight/power': '42644', 'scrollView/view/content/3/rankLbl': '4' },
  },
] satisfies Sample[]
