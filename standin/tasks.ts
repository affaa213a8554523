import { randomUUID } from 'node:crypto'
import type { TaskState } from '#engines/sync/answers.ts'

/** How long a finished task can still be asked for, in milliseconds. */
const kept = 10 * 60 * 1000

/** Long work: the starting call answers with a task's id at once, the app then asks until the task has ended. */
export class Tasks {
  private readonly states = new Map<string, TaskState & { begun: number }>()

  start(work: () => unknown): { TaskID: string } {
    const TaskID = randomUUID()
    const state: TaskState & { begun: number } = { Passed: null, begun: Date.now() }
    for (const [id, { begun }] of this.states) if (Date.now() - begun > kept) this.states.delete(id)
    this.states.set(TaskID, state)
    Promise.resolve()
      .then(work)
      .then(
        (result) => Object.assign(state, { Passed: true, Result: JSON.stringify(result) }),
        (error) => {
          console.error(error)
          Object.assign(state, { Passed: false, Exception: 'The service could not finish this task.' })
        },
      )
    return { TaskID }
  }

  state(id: string): TaskState {
    const state = this.states.get(id)
    if (!state) return { Passed: false, Exception: 'The service does not know this task.' }
    const { begun, ...answer } = state
    return answer
  }
}
