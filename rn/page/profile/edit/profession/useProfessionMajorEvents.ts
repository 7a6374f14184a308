import { useBroadcast } from '@/core/events/useBroadcast'
import type { Entry } from '@/core/member/professionPath'
import { majorAnswered, professionAnswered } from '@/page/profile/edit/profession/treeAnswers'

/** What a page's own store is to change. */
export type ProfessionEdit =
  | { type: 'profession'; profession: Entry[][] }
  | {
      type: 'major'
      major: Entry[][]
      hasSubMajor?: boolean | number
      subMajors?: { tag_name?: string; mj_code?: string }[]
    }

/** Hears what the member has chosen on the pages that this one has opened, which it knows by its `source`. */
export function useProfessionMajorEvents(apply: (edit: ProfessionEdit) => void, _key: unknown, source: string) {
  useBroadcast(professionAnswered, ({ source: asked, profession_id }) => {
    if (asked === source && profession_id) apply({ type: 'profession', profession: [profession_id] })
  })
  useBroadcast(majorAnswered, ({ source: asked, major_id = [], hasSubMajor }) => {
    if (asked !== source) return
    const [direction, finer] = major_id
    apply({
      type: 'major',
      hasSubMajor,
      major: direction?.code ? [[direction]] : [],
      subMajors: finer && [{ tag_name: finer.name, mj_code: finer.code }],
    })
  })
}
