import { forRun } from '@/core/storage/runMemory'
import { getVariables, type RemoteVariables, type VariableDefaults } from '@/core/variables/getVariables'

const asked = forRun((): { answer?: Promise<RemoteVariables> } => ({}))

/** The remote variables of the member pages. The first call decides which: all others get its answer. */
export function getMemberVariables(defaults: VariableDefaults) {
  asked().answer ??= getVariables(defaults)
  return asked().answer as Promise<RemoteVariables>
}
