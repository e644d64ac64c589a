import { createHash, randomBytes } from 'node:crypto'
import type { Session, Shared } from './types.ts'

/** Under which a session is kept: its key itself is known to the client alone. */
export function sessionId(key: string): string {
  return createHash('sha256').update(key).digest('base64url')
}

/** Makes a session and answers its key. The last one of the same account or role ends. */
export function newSession(shared: Shared, session: Session): string {
  for (const [id, { openId, uId }] of Object.entries(shared.sessions)) {
    if (openId === session.openId && uId === session.uId) delete shared.sessions[id]
  }
  const key = randomBytes(24).toString('base64url')
  shared.sessions[sessionId(key)] = session
  return key
}
