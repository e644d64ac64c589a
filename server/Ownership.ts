import { randomUUID } from 'node:crypto'
import { existsSync, mkdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs'
import { hostname } from 'node:os'
import { join } from 'node:path'

/** How often every game looks after the note. */
const LOOK_MS = 250
/** For so many looks a newcomer waits. They are counted, not timed: the machine may sleep in between. */
const LOOKS = 12

/**
 * Two games on the same players would save over each other, so a note in the players' folder names the one that may save.
 * Who starts moves the note aside and waits three seconds. A game that runs puts it back, wherever it runs, and the
 * newcomer ends; a dead game doesn't. A game that was suspended while others had the players finds another name, or none:
 * it saves nothing more and ends.
 */
export class Ownership {
  #folder: string
  #note: string
  #aside: string
  /** What the note says of this game: where it runs, and a name that no other game has. */
  #own: string
  #stop: (reason: string) => never
  #guard: ReturnType<typeof setInterval> | undefined
  #released = false

  /** `stop` ends this game and tells the player why. */
  constructor(folder: string, address: string, stop: (reason: string) => never) {
    this.#folder = folder
    this.#note = join(folder, 'running')
    this.#aside = join(folder, 'running.aside')
    this.#own = `${address} on ${hostname()}\n${randomUUID()}`
    this.#stop = stop
  }

  /** Takes the players. There is no wait where no note is left, as in a new folder or after a game that ended well. */
  async claim(): Promise<void> {
    mkdirSync(this.#folder, { recursive: true })
    const mayRun = move(this.#note, this.#aside) || read(this.#aside) !== undefined
    const isTaken = mayRun && (await this.#isPutBack())
    if (this.#released) return
    // A dead game's note goes before the new one is there: a newcomer may move that one aside at once.
    if (mayRun && !isTaken) rmSync(this.#aside, { force: true })
    // Of several newcomers, one alone can create the note.
    if (isTaken || !create(this.#note, this.#own)) {
      this.#stop(
        `The game already runs at ${this.#holder()}. LOCAL_FOLDER names another folder for a second game beside it.`,
      )
    }
    this.#guard = setInterval(() => {
      try {
        this.ensure()
      } catch {
        // While the folder can't be read, no save gets through either.
      }
    }, LOOK_MS)
  }

  /** Ends this game if the players are no longer its own. */
  ensure(): void {
    if (this.#isOwn()) return
    const holder = this.#holder()
    if (holder) {
      this.#stop(
        `The game at ${holder} has the players now, so this one ends. Play on there, or end that game and start this one again.`,
      )
    }
    this.#stop(
      existsSync(this.#folder)
        ? 'Another game has had the players meanwhile, so this one ends. The next start goes on where that one stopped.'
        : `The folder ${this.#folder} is gone, so the game ends. The next start begins anew.`,
    )
  }

  /** The next game can start at once. */
  release(): void {
    this.#released = true
    if (!this.#guard) return
    clearInterval(this.#guard)
    if (this.#isOwn()) rmSync(this.#note, { force: true })
  }

  async #isPutBack(): Promise<boolean> {
    console.log('Making sure that no other game has the players...')
    for (let look = 0; look < LOOKS && !this.#released; look++) {
      await new Promise(done => setTimeout(done, LOOK_MS))
      if (read(this.#note) !== undefined) return true
    }
    return false
  }

  /** Puts the note back where a newcomer has moved it aside. */
  #isOwn(): boolean {
    while (read(this.#note) !== this.#own) {
      if (read(this.#aside) !== this.#own) return false
      move(this.#aside, this.#note)
    }
    return true
  }

  /** Where the game runs that has the players. Its note may just be on its way. */
  #holder(): string | undefined {
    const text = read(this.#note) ?? read(this.#aside)
    return text === '' ? 'another address' : text?.split('\n')[0]
  }
}

function read(file: string): string | undefined {
  return unless('ENOENT', () => readFileSync(file, 'utf8'))
}

/** Answers whether there was something to move. */
function move(from: string, to: string): boolean {
  return !!unless('ENOENT', () => [renameSync(from, to)])
}

/** Answers whether nobody else had created the file. */
function create(file: string, text: string): boolean {
  return !!unless('EEXIST', () => [writeFileSync(file, text, { flag: 'wx' })])
}

function unless<T>(code: string, act: () => T): T | undefined {
  try {
    return act()
  } catch (error) {
    if (error instanceof Error && 'code' in error && error.code === code) return undefined
    throw error
  }
}
