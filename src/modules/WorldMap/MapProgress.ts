import { platform } from '#engine'
import { UserModel } from '#model/UserModel.ts'
import { num } from '#utils/num.ts'
import { isRecord } from '#utils/record.ts'

/** How far the map has shown the player his strongholds, as the device keeps it. It trails behind the server. */
export class MapProgress {
  readonly #key = `${UserModel.instance.uId}worldData`
  /** The last stronghold whose clouds have gone. */
  maxShId = 0
  /** The last one that the player was told is taken. */
  passMaxShId = 0

  constructor() {
    const saved = read(platform.storage.get(this.#key))
    this.maxShId = num(saved.maxShId)
    this.passMaxShId = num(saved.passMaxShId)
  }

  save(): void {
    this.maxShId = UserModel.instance.maxShId
    this.passMaxShId = UserModel.instance.getWorldPassMaxShId
    platform.storage.set(this.#key, JSON.stringify({ maxShId: this.maxShId, passMaxShId: this.passMaxShId }))
  }
}

function read(text: string | null | undefined): Partial<Record<'maxShId' | 'passMaxShId', number>> {
  try {
    const saved: unknown = JSON.parse(text || '{}')
    return isRecord(saved) ? saved : {}
  } catch {
    return {}
  }
}
