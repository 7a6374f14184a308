/*
 * Maps each piece of news to a function that opens the fitting editor with its own titles and
 * source. They share one argument type, Opener, and pick out what they need. work_up alone first
 * asks for the member's profile, since it edits the current job.
 */
import { getMyInfoPromise } from '@/core/member/getMyInfoPromise'
import type { PageContextValue } from '@/core/page/PageContext'
import { openEditEduExp, openEditWorkExp } from '@/page/person/editExperience'
import { hasLeft } from '@/page/profile/chain/hasLeft'
import { openEditProjectAchieve } from '@/page/profile/edit/achievement/openAchievement'

interface Opener extends Pick<PageContextValue, 'react_id' | 'auth_info'> {
  /** Handed on to the editors. */
  scene?: string
  guideType?: string
  /** Where the member works, as far as that is known. */
  company?: string
}

/**
 * jumpType only marks the source: 'goWork' gives from 'ExpUpdateGuide_goWork', and the editor is
 * otherwise opened the same way.
 */
const addWork =
  (jumpType: string) =>
  ({ scene, guideType }: Opener) =>
    openEditWorkExp(undefined, {
      scene,
      guideType,
      title: '添加工作经历',
      subTitle: '获取更多优质人脉和机遇',
      submitButtonText: '提交',
      headerShowBgImage: true,
      guideCompleteWorkExpType: 'work_add',
      from: `ExpUpdateGuide_${jumpType}`,
    })

/** What opens for each piece of news. Where nothing can be opened, the answer is false. */
export const jumps = {
  goWork: addWork('goWork'),
  change_work: addWork('change_work'),

  async work_up({ react_id, scene, guideType, company }: Opener) {
    const own = await getMyInfoPromise('ExpUpdateGuide')
    // The page may have been left while the profile was loading; an editor opened then would come
    // up over whatever the member went to.
    if (!own || hasLeft(react_id)) return false
    const current = own.work_exp?.find(({ cur }) => cur)
    // The company from the route wins; an empty or absent one falls back to the current job, and
    // with neither the subtitle names no place.
    const place = company || current?.company
    openEditWorkExp(current?.id, {
      scene,
      guideType,
      firstWorkExp: 1,
      title: '恭喜晋升',
      subTitle: place ? `开启你在${place}的一段新经历，赶快记录下这一刻吧` : '开启一段新经历，赶快记录下这一刻吧',
      submitButtonText: '提交',
      isShowPositionItem: 1,
      from: 'ExpUpdateGuide_work_up',
      headerShowBgImage: true,
      guideCompleteWorkExpType: 'work_up',
    })
  },

  new_project: ({ auth_info }: Opener) =>
    openEditProjectAchieve({ uid: auth_info.u, from: 'ExpUpdateGuide_new_project' }),

  goOnEducation: ({ scene, guideType }: Opener) =>
    openEditEduExp(0, {
      scene,
      guideType,
      from: 'ExpUpdateGuide_goOnEducation',
      title: '添加教育经历',
      subTitle: '让同窗校友找到你',
    }),
} satisfies Record<string, (opener: Opener) => unknown>

/**
 * Derived from the keys, so a jumpType without an opener does not compile.
 */
export type JumpType = keyof typeof jumps
