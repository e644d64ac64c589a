import { platform } from '#engine'
import { Http } from '#koru/net/Http.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { finishedGuidesKey } from '#managers/GuideMgr.ts'
import type { PlayerSetup } from '#model/gm.ts'
import { applyGameSettings } from '#modules/mainui/settings.ts'

/** Puts story, tutorial and side guides behind a player who has just logged in, but for what is to be `ahead` of him. */
export async function passGuides(ahead: PlayerSetup['guides'], quiet: () => Promise<void>): Promise<void> {
  if (ahead === 'all') return
  // the requests below are encrypted
  applyGameSettings()
  const guides = Object.values(DBMgr.data.GuideDB)
  const story = Object.values(DBMgr.data.DramaplotDB)
  if (ahead !== 'side')
    platform.storage.set(finishedGuidesKey(), [...new Set(guides.map(({ type }) => type))].join('-'))
  Http.send(10401, { num: Math.max(0, ...guides.map(({ group }) => group)) })
  Http.send(10402, { num: Math.max(0, ...story.map(({ Plot }) => Plot)) })
  await quiet()
}
