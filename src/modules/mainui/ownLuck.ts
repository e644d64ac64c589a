import { mayLinesRun } from '#common/runningLines.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { readValues } from '#managers/chat/format.ts'
import type { ChatLineRecord } from '#managers/chat/messages.ts'
import { onReturnToLogin } from '#model/featureState.ts'
import { UserModel } from '#model/UserModel.ts'

// The server tells everybody of a draw as soon as it is made. The player himself is still to see its cards.

const LOOK_MS = 200
/** From one popup to the next the screen may be clear for a moment. */
const CLEAR_LOOKS = 2

/** The news of the player's own luck, and what has come behind it, in their order. */
let waiting: (() => void)[] = []
let clearLooks = 0
let timer: ReturnType<typeof setTimeout> | undefined

export const isOwnLuck = ({ type = 0, chatExtData }: ChatLineRecord): boolean =>
  type > 0 && readValues(chatExtData).name1 === UserModel.instance.name

/** Runs `tell` at once, or behind what waits. Own luck waits until the player has seen it. */
export function tellInTurn(tell: () => void, isOwn = false): void {
  if (!isOwn && !waiting.length) {
    tell()
    return
  }
  waiting.push(tell)
  if (waiting.length === 1) look()
}

function look(): void {
  // what is still being asked or loaded may bring the cards
  const isClear = !Http.isBusy && !UIMgr.isLoading && mayLinesRun()
  clearLooks = isClear ? clearLooks + 1 : 0
  if (clearLooks < CLEAR_LOOKS) {
    timer = setTimeout(look, LOOK_MS)
    return
  }
  clearLooks = 0
  for (const tell of waiting.splice(0)) tell()
}

onReturnToLogin(() => {
  clearTimeout(timer)
  waiting = []
  clearLooks = 0
})
