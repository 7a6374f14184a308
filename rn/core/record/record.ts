import type { Shape, Shaped } from '@/core/record/Shape'

type Fields = Record<string, Shape<unknown>>

type Read<F extends Fields, Needed extends keyof F> = { [Name in Needed]: Shaped<F[Name]> } & {
  [Name in Exclude<keyof F, Needed>]?: Shaped<F[Name]>
}

/**
 * A record with its fields put right: `record({ like_cnt: number, imgs: listOf(image) })`. What is wrong in it is left
 * out, what it does not name stays as it came. Without the fields named last it is no record at all.
 */
export function record<F extends Fields, Needed extends keyof F & string = never>(
  fields: F,
  ...needed: Needed[]
): Shape<Read<F, Needed>> {
  const known = Object.entries(fields)

  return value => {
    if (!isRecord(value)) return undefined
    let right = value
    for (const [name, shape] of known) {
      const came = value[name]
      const read = came === undefined ? undefined : shape(came)
      if (read === came) continue
      // What the caller handed over stays as it is.
      if (right === value) right = { ...value }
      if (read === undefined) delete right[name]
      else right[name] = read
    }
    return needed.every(name => right[name] !== undefined) ? (right as Read<F, Needed>) : undefined
  }
}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

/** For the end of a request: `kel_get(path, params).then(readAs(feedEnvelope))`. */
export const readAs =
  <T>(shape: Shape<T>) =>
  (value: unknown): Partial<T> =>
    shape(value) ?? {}
