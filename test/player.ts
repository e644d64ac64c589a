import type { LoginAdditionInfo } from '#model/LoginSnapshot.ts'
import { UserModel } from '#model/UserModel.ts'
import { features } from '#server/features.ts'
import { newPlayer } from '#server/newplayer.ts'
import { State } from '#server/State.ts'
import { Turn } from '#server/Turn.ts'

/** Logs a player in without a connection: a new one as the local server makes him, but for an empty bag and what is given. */
export function usePlayer(changes: Partial<LoginAdditionInfo> = {}, uId = 10001): LoginAdditionInfo {
  const turn = new Turn(new State())
  const player = turn.create(newPlayer(uId, 1, `test_${uId}`, turn.now))
  for (const feature of features) feature.enter?.(player, turn)
  UserModel.instance.logindata = player.replies[10001]
  return Object.assign(player.info, { itemNumMap: {} }, changes)
}
