/**
 * Runs a task, given as a function or as an object with `gen` or `run`, in a timer and resolves
 * with its result; handles, deadlines and listeners are accepted but have no effect.
 */
type Task = (() => unknown) | { gen?: () => Promise<unknown>; run?: () => unknown }

const run = (task?: Task) => (typeof task === 'function' ? task() : (task?.gen ?? task?.run)?.())

/** Animations do not hold tasks up here: a task only waits for its turn. */
export const InteractionManager = {
  Events: { interactionStart: 'interactionStart', interactionComplete: 'interactionComplete' },

  runAfterInteractions(task?: Task) {
    let timer: ReturnType<typeof setTimeout>
    const done = new Promise(resolve => {
      timer = setTimeout(() => resolve(run(task)))
    })
    // After `cancel` the task does not run and the promise stays pending, so nothing should wait
    // for it.
    return Object.assign(done, { done: done.then.bind(done), cancel: () => clearTimeout(timer) })
  },

  createInteractionHandle: () => 1,
  clearInteractionHandle() {},
  setDeadline() {},
  addListener: () => ({ remove() {} }),
}
