import { isPlainObject } from 'es-toolkit'
import type { MapOf } from 'immutable'
import type { UserV3 } from '@/core/member/UserV3'
import { createReducer } from '@/core/store/createReducer'
import type { TagOption } from '@/page/profile/edit/check/changeSets'

/** What the server offers for a form. */
export interface Samples {
  /** Descriptions that others have written. */
  examples?: readonly { text: string }[]
  [field: string]: unknown
}

/** What an editor shows and changes. Its values are plain records, and each change makes new ones. */
export interface EditorState<Exp> {
  status: string
  error_msg?: string
  data: object
  myInfo: UserV3
  tags: readonly TagOption[]
  /** As it is being edited, and as it was. */
  exp: Exp
  oldExp: Exp
  variables: Record<string, unknown>
  subMajorData: readonly object[]
  showSubMajorGuideTip: boolean
  samples?: Samples
  abtest?: unknown
  [field: string]: unknown
}

type Fields = Record<string, unknown>

/** Records are merged field by field. A list takes the place of the one before it, or it would hold everything twice. */
function merged(value: unknown, change: Fields): Fields {
  const next = { ...(value as Fields) }
  for (const [field, to] of Object.entries(change)) {
    next[field] = isPlainObject(next[field]) && isPlainObject(to) ? merged(next[field], to as Fields) : to
  }
  return next
}

const initial: EditorState<object> = {
  status: 'loading',
  data: {},
  myInfo: {},
  tags: [],
  exp: {},
  oldExp: {},
  variables: {},
  subMajorData: [],
  showSubMajorGuideTip: false,
}

/** The store of an editor, under the name by which its page and the forms of others know it. */
export function experienceReducer(name: 'work_exp' | 'edu_exp') {
  type Slice = MapOf<Fields>
  const change =
    <Payload>(apply: (state: Slice, payload: Payload) => Slice) =>
    (state: Slice, { payload }: { payload: Payload }) =>
      apply(state, payload)

  return createReducer(initial as Fields, {
    [`${name}_updateInfo`]: change((state, { exp }: { exp: Fields }) =>
      state.set('exp', merged(state.get('exp'), exp)),
    ),
    [`${name}_replace`]: change((state, { exp }: { exp: Fields }) =>
      state.set('exp', { ...(state.get('exp') as Fields), ...exp }),
    ),
    [`${name}_init`]: change((state, fields: Fields) =>
      Object.entries(fields).reduce((s, [k, v]) => s.set(k, v), state),
    ),
    [`${name}_changeListStatus`]: change((state, status: string) => state.set('status', status).set('error_msg', '')),
    [`${name}_updateSamples`]: change((state, samples: Fields) => state.set('samples', samples)),
    [`${name}_updateSamplesFiled`]: change((state, samples: Fields) =>
      state.set('samples', merged(state.get('samples'), samples)),
    ),
    [`${name}_abtest`]: change((state, abtest: unknown) => state.set('abtest', abtest)),
    [`${name}_updateTags`]: change((state, tags: readonly TagOption[]) => state.set('tags', tags)),
  })
}

export const work_exp = experienceReducer('work_exp')
export const edu_exp = experienceReducer('edu_exp')
