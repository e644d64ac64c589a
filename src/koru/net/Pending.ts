import { type HttpRequest, platform } from '#engine'
import type { Call } from './Waiting.ts'

interface Task {
  /** Who waits for it; nobody for what has no answer of its own. */
  call: Call | undefined
  abort(): void
}

/** Requests in flight and repeats to come. What is ended here never comes back. */
export class Pending {
  #tasks = new Set<Task>()

  request(call: Call | undefined, request: HttpRequest, done: (status: number, text: string) => void): void {
    const task: Task = { call, abort() {} }
    this.#tasks.add(task)
    const sent = platform.http.request(request, (status, text) => {
      this.#tasks.delete(task)
      done(status, text)
    })
    task.abort = () => sent.abort()
  }

  later(call: Call, delay: number, repeat: () => void): void {
    const timer = setTimeout(() => {
      this.#tasks.delete(task)
      repeat()
    }, delay)
    const task: Task = { call, abort: () => clearTimeout(timer) }
    this.#tasks.add(task)
  }

  /** Ends what is under way for these calls, or everything. */
  end(which?: (call: Call) => boolean): void {
    for (const task of this.#tasks) {
      if (which && !(task.call && which(task.call))) continue
      this.#tasks.delete(task)
      task.abort()
    }
  }
}
