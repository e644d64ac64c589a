/*
 * Opens the report of one stronghold during a fighting duel, choosing a rival stronghold that has
 * no stars left.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { GuildDuelModel } from '#modules/guild/guiildDuel/GuildDuelModel.ts'
import { Side } from '#modules/guild/guiildDuel/messages.ts'
import { inDuel } from '#src/dev/duels.ts'
import type { Sample } from '#src/dev/sample.ts'

function show(): void {
  // The first rival at starNum 0 is taken. If there is none, or no duel data, the id sent below is
  // 0.
  const taken = GuildDuelModel.mutualInfo?.rivalSHList?.find(({ starNum }) => starNum === 0)
  UIMgr.dispatch(UIEnums.GUILDDUELNOTICE2, 'GUILDDUELNOTICE', { id: taken?.uId ?? 0, dir: Side.RIVAL })
}

export default [
  { name: 'attacked', player: { level: 30, checkpoint: 601 }, open: inDuel('fighting', show) },
] satisfies Sample[]
