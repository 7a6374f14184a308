import { hasSubject } from '@/core/member/degrees'
import { BadInputInterceptType, type InterceptType } from '@/page/profile/edit/badInput'
import { getEduExpChangeSet, getWorkExpChangeSet } from '@/page/profile/edit/check/changeSets'
import type { Experience } from '@/page/profile/edit/editor/Experience'

const { Company, Position, WorkDepartment, WorkDesc, School, EduDepartment, EduDesc } = BadInputInterceptType

/** By what the editors of jobs and of studies differ, but for what they ask and where they lead. */
export const editorKinds = {
  work: {
    store: 'work_exp',
    /** The member's own record has the experiences here, and a path of the API answers them. */
    list: 'work_exp',
    path: 'user/v5/pfile/work_exp',
    /** The server and the records call it so. */
    short: 'work',
    /** Names the editor to the pages that it asks, in the records, and in those of its buttons. */
    source: 'editWorkExpHOC',
    pageType: 'EditWorkExpHOC',
    pageEvent: 'profile_work_exp_page',
    buttons: 'edit_work_exp',
    judged: [Company, Position, WorkDepartment, WorkDesc],
    usuallyChecked: [Company, Position, WorkDepartment, WorkDesc],
    /** Leaving asks first when one of these differs. */
    kept: [
      'company',
      'position',
      'start_date',
      'end_date',
      'description',
      'department',
      'freelance',
      'profession',
      'major',
      'subMajors',
      'lv3_code',
    ],
    keepsTags: true,
    getChangeSet: getWorkExpChangeSet,
  },
  education: {
    store: 'edu_exp',
    list: 'education',
    path: 'user/v5/pfile/education',
    short: 'edu',
    source: 'editEduExpHOC',
    pageType: 'EditEduExpHOC',
    pageEvent: 'profile_edu_exp_page',
    buttons: 'edit_edu_exp',
    judged: [School, EduDepartment, EduDesc],
    usuallyChecked: [],
    isAsked: {
      [EduDepartment]: (isSet, { degree }) => !isSet('hideDepart') && hasSubject(degree),
      [EduDesc]: isSet => !isSet('isHideDescriptionAndTagItem'),
    },
    kept: ['school', 'degree', 'department', 'start_date', 'end_date', 'description'],
    keepsTags: false,
    getChangeSet: getEduExpChangeSet,
  },
} as const satisfies Record<string, EditorKind>

export interface EditorKind {
  store: 'work_exp' | 'edu_exp'
  list: 'work_exp' | 'education'
  path: string
  short: string
  source: string
  pageType: string
  pageEvent: string
  buttons: string
  judged: readonly InterceptType[]
  /** What is judged when the form opens and names no fields. */
  usuallyChecked: readonly InterceptType[]
  /** Whether the form shows the field: else nobody could mend it. */
  isAsked?: Partial<Record<string, (isSet: (key: string) => boolean, exp: Experience) => boolean>>
  kept: readonly (keyof Experience)[]
  keepsTags: boolean
  getChangeSet: typeof getWorkExpChangeSet | typeof getEduExpChangeSet
}
