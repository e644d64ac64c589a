import { Global } from '#src/Global.ts'

/** Where the game can be shared for a reward, with the number by which that is claimed. */
export const E_SHAREPLATFORM_GETREWARD_CODE = {
  OSTRASHARETYPE_WECHAT: 1,
  OSTRASHARETYPE_QQ: 2,
  TAPTAP: 3,
} as const

export type ShareTarget = keyof typeof E_SHAREPLATFORM_GETREWARD_CODE

/** The server's flags that sharing there pays. They have no badges of their own. */
export const SHARE_FLAGS = {
  OSTRASHARETYPE_WECHAT: 151,
  OSTRASHARETYPE_QQ: 152,
  TAPTAP: 153,
} as const satisfies Record<ShareTarget, number>

/** Only official channels share the game, and the one for development. */
export function canShare(): boolean {
  return Global.platform?.isOfficial === true || Global.platform?.name === 'local'
}
