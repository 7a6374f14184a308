import { readRoute } from '@/core/config/routeFields'
import { currentPage } from '@/core/page/currentPage'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { forRun } from '@/core/storage/runMemory'
import { getVariables, type VariableDefaults, type VariableValue } from '@/core/variables/getVariables'

const route = record({ uid: text })

/** How long a variable is taken for current, from the start of its request. */
export const freshFor = 600_000

const memory = forRun(() => ({
  cached: new Map<string, { value: VariableValue; expire: number }>(),
  pending: new Map<string, Promise<VariableValue>>(),
}))

/** One remote variable, asked for once by all who want it. An empty text when the server has none. */
export async function getVariableCached(name: string) {
  const { cached, pending } = memory()
  const known = cached.get(name)
  if (known && Date.now() < known.expire) return known.value

  const asked = pending.get(name) ?? ask(name)
  pending.set(name, asked)
  return asked
}

/** What is known of the variable, however old. */
export const getVariableCachedUnsafe = (name: string) => memory().cached.get(name)?.value

async function ask(name: string) {
  const { cached, pending } = memory()
  const expire = Date.now() + freshFor
  // Before the login only the route says who it is about.
  const { uid } = readRoute(currentPage.req, route)
  const extra = !currentPage.auth_info.u && uid ? { u: uid } : {}

  const variables = await getVariables<VariableDefaults>({ [name]: '' }, extra)
  for (const [key, value] of Object.entries(variables)) cached.set(key, { value, expire })
  pending.delete(name)
  return variables[name] ?? ''
}
