/** A shared thing in use; `give` it back once. */
export class Lease<T> {
  readonly value: T
  users = 0
  /** Sweeps since its last user left. */
  idle = 0

  constructor(value: T) {
    this.value = value
  }

  give(): void {
    this.users--
  }

  /** For one more user. */
  share(): this {
    this.users++
    return this
  }
}

const all: Pick<Pool<unknown>, 'renew' | 'sweep' | 'size'>[] = []

/** All pools at once. */
export const pools = {
  renew: () => all.forEach(pool => void pool.renew()),
  sweep: () => all.forEach(pool => void pool.sweep()),
  /** How many things are kept. */
  get size(): number {
    return all.reduce((sum, pool) => sum + pool.size, 0)
  },
}

/** Things that several users share: made for the first of them, ended some time after the last. */
export class Pool<T> {
  readonly #leases = new Map<string, Lease<T>>()
  #outdated: Lease<T>[] = []
  readonly #end: (value: T) => void
  readonly #maxIdleSweeps: number

  /** What is wanted again soon need not be made again. */
  constructor(end: (value: T) => void, maxIdleSweeps: number) {
    this.#end = end
    this.#maxIdleSweeps = maxIdleSweeps
    all.push(this)
  }

  /** What takes long to make may ask whether anybody still uses it. */
  take(key: string, make: (isUsed: () => boolean) => T): Lease<T> {
    let lease = this.#leases.get(key)
    if (!lease) {
      const made: Lease<T> = new Lease(make(() => made.users > 0))
      this.#leases.set(key, made)
      lease = made
    }
    lease.users++
    lease.idle = 0
    return lease
  }

  /** Nothing that was made so far is handed out again. */
  renew(): void {
    this.#outdated.push(...this.#leases.values())
    this.#leases.clear()
  }

  /** Ends what nobody has used for a while. Called once a second. */
  sweep(): void {
    for (const [key, lease] of this.#leases) {
      if (lease.users || lease.idle++ < this.#maxIdleSweeps) continue
      this.#leases.delete(key)
      this.#end(lease.value)
    }
    this.#outdated = this.#outdated.filter(lease => {
      if (!lease.users) this.#end(lease.value)
      return lease.users
    })
  }

  get size(): number {
    return this.#leases.size + this.#outdated.length
  }
}
