import type { Hono } from 'hono'
import type { ApiEnv } from './ApiEnv'

export interface Family {
  /** Its file, such as `content/feed`. */
  name: string
  router: Hono<ApiEnv>
}

// The tests keep what they have read of a file, unless it has these very words with a bracket behind.
const files: Record<string, unknown> = import.meta.glob(['./*/*.ts', '!./**/*.test.ts'], { eager: true })
const isRouter = (value: unknown): value is Hono<ApiEnv> => value instanceof Object && 'routes' in value

/** The routers that the files of all areas export. */
export const families: Family[] = Object.entries(files).flatMap(([file, exported]) =>
  Object.values(exported as object)
    .filter(isRouter)
    .map(router => ({ name: file.slice('./'.length, -'.ts'.length), router })),
)

/** What a family answers, as `GET /open/feed/v5/like`. */
export const pathsOf = ({ router }: Family) =>
  router.routes.filter(({ method }) => method !== 'ALL').map(({ method, path }) => `${method} ${path}`)
