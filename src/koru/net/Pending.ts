import { type HttpRequest, platform } from '#engine'

interface Task {
  question: string
  abort(): void
}

/** Requests in flight and repeats to come. What is ended here never comes back. */
export class Pending {
  #tasks = new Set<Task>()

  request(question: string, request: HttpRequest, done: (status: number, text: string) => void): void {
    const task: Task = { question, abort() {} }
    this.#tasks.add(task)
    const sent = platform.http.request(request, (status, text) => {
      this.#tasks.delete(task)
      done(status, text)
    })
    task.abort = () => sent.abort()
  }

  later(question: string, delay: number, repeat: () => void): void {
    const timer = setTimeout(() => {
      this.#tasks.delete(task)
      repeat()
    }, delay)
    const task: Task = { question, abort: () => clearTimeout(timer) }
    this.#tasks.add(task)
  }

  /** Ends what is under way for the question, or everything. */
  end(question?: string): void {
    for (const task of this.#tasks) {
      if (question !== undefined && task.question !== question) continue
      this.#tasks.delete(task)
      task.abort()
    }
  }
}
