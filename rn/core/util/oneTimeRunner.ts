import { forRun } from '@/core/storage/runMemory'

const seen = forRun(() => new Set<string>())

/** Runs the function unless one like it has run. The released app keeps no sources: give it a function with a name. */
export function oneTimeRunner(run?: () => void) {
  if (!run) throw new Error('getOneTimeRunFun 方法参数错误')
  const source = String(run).slice(-50)
  if (seen().has(source)) return
  seen().add(source)
  run()
}
