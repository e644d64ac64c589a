import { platform } from '#engine'
import { UserModel } from '#model/UserModel.ts'
import { storedRecord } from '#utils/storedRecord.ts'

/** How far the map has shown the player his strongholds, as the device keeps it. It trails behind the server. */
export class MapProgress {
  readonly #key = `${UserModel.instance.uId}worldData`
  /** The last stronghold whose clouds have gone. */
  maxShId = 0
  /** The last one that the player was told is taken. */
  passMaxShId = 0

  constructor() {
    const saved = storedRecord(this.#key)
    this.maxShId = Number(saved.maxShId) || 0
    this.passMaxShId = Number(saved.passMaxShId) || 0
  }

  save(): void {
    this.maxShId = UserModel.instance.maxShId
    this.passMaxShId = UserModel.instance.getWorldPassMaxShId
    platform.storage.set(this.#key, JSON.stringify({ maxShId: this.maxShId, passMaxShId: this.passMaxShId }))
  }
}
