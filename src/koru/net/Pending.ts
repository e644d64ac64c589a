import { type HttpRequest, platform } from '#engine'
import type { Call } from './Waiting.ts'

/** After such a silence a request is lost. */
const REPLY_TIMEOUT_MS = 15_000

interface Task {
  /** Who waits for it; nobody for what has no answer of its own. */
  call: Call | undefined
  abort(): void
}

/** Somebody who wants to know when these questions are no longer under way. */
interface Watcher {
  questions: ReadonlySet<string | undefined>
  ended(): void
}

/** Requests in flight and repeats to come. What is ended here never comes back. */
export class Pending {
  #tasks = new Set<Task>()
  #watchers = new Set<Watcher>()

  /** Whether somebody still waits for an answer. */
  get isBusy(): boolean {
    return [...this.#tasks].some(({ call }) => call)
  }

  request(call: Call | undefined, request: HttpRequest, done: (status: number, text: string) => void): void {
    const task: Task = { call, abort() {} }
    this.#tasks.add(task)
    const sent = platform.http.request({ ...request, timeout: REPLY_TIMEOUT_MS }, (status, text) => {
      this.#tasks.delete(task)
      try {
        done(status, text)
      } finally {
        this.#tellWatchers()
      }
    })
    task.abort = () => sent.abort()
  }

  /** The call waits for the returned function, which goes on with it unless it has been ended meanwhile. */
  hold(call: Call): (next: () => void) => void {
    const task: Task = { call, abort() {} }
    this.#tasks.add(task)
    return next => {
      if (!this.#tasks.delete(task)) return
      next()
      this.#tellWatchers()
    }
  }

  later(call: Call, delay: number, repeat: () => void): void {
    const goOn = this.hold(call)
    setTimeout(() => goOn(repeat), delay)
  }

  /** Ends what is under way for these calls, or everything. */
  end(which?: (call: Call) => boolean): void {
    for (const task of this.#tasks) {
      if (which && !(task.call && which(task.call))) continue
      this.#tasks.delete(task)
      task.abort()
    }
    // a repeat by hand ends the old request first, and sends the new one right after
    queueMicrotask(() => this.#tellWatchers())
  }

  /** Calls `ended` once nothing that `send` asked is in flight or waits for its repeat. */
  watch(send: () => void, ended: () => void): void {
    const before = new Set(this.#tasks)
    try {
      send()
    } finally {
      const begun = [...this.#tasks].filter(task => task.call && !before.has(task))
      this.#watchers.add({ questions: new Set(begun.map(task => task.call?.question)), ended })
      this.#tellWatchers()
    }
  }

  #tellWatchers(): void {
    for (const watcher of this.#watchers) {
      if ([...this.#tasks].some(task => watcher.questions.has(task.call?.question))) continue
      this.#watchers.delete(watcher)
      watcher.ended()
    }
  }
}
