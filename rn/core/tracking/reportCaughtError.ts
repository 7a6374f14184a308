import { checkErrorIsIgnore, rewriteBundlePaths } from '@/core/tracking/errorReport'
import { ping_catch_error } from '@/core/tracking/ping'

/** Reports what failed while something was drawn, under the name of the place where it was caught. */
export async function reportCaughtError(error_from: string, error: unknown, fields?: object) {
  const { message = String(error), stack = '' } = Object(error) as Partial<Error>
  if (checkErrorIsIgnore({ message, stack })) return
  ping_catch_error({ ...fields, error_from, e: { message, stack: await rewriteBundlePaths(stack) } })
}
