/*
 * Turns what the server finds lacking in a profile into tasks with texts, an icon and a goto that
 * opens the right editor. createProp looks up the maker by the entry's guide_type, skips kinds
 * that have no key here, and calls it with the entry and the profile. Nothing opens while a task
 * is made; navigation waits for goto. A new kind therefore needs a key that equals the server's
 * name exactly.
 */
import type { ImageSourcePropType } from 'react-native'
import { openNodePage } from '@/core/navigation/openers/openNodePage'
import { openRNPage } from '@/core/navigation/openSchema'
import { currentPage } from '@/core/page/currentPage'
import { getResourceUri } from '@/core/share/getResourceUri'
import handleEditBusinessCard from '@/page/person/card/handleEditBusinessCard'
import type { CompletionContextEntry } from '@/page/person/data/ProfileBasicData'
import type { UInfo } from '@/page/person/data/UInfo'
import { openEditEduExp, openEditWorkExp } from '@/page/person/editExperience'
import { openWorkExpJudgePage } from '@/page/person/openJudgePage'
import { jobForTags } from '@/page/person/tag/jobForTags'
import verified from '@/resource/kit/member/verifiedPosition.png'
import school from '@/resource/profile/experience/school.png'
import work from '@/resource/profile/experience/work.png'
import person from '@/resource/profile/showcase/talent.png'

/** One thing that a profile lacks. */
export interface ProfileCompletionItem {
  /** The kind of the task. */
  key: string
  /** Of the button. */
  txt?: string
  titleIcon?: string
  suggestion?: string
  suggestionTitle?: string
  /** A short name of the task. */
  abbreviation?: string
  /** Opens what completes it. What is given wins over the task's own parameters. */
  goto: (overrides?: object) => void
  /**
   * Set by createProp when the server's texts replace those written here; the makers leave it out.
   */
  guide_type?: string
}

/**
 * Runs as a task is made, not when the module loads.
 */
const icon = (url: ImageSourcePropType) => getResourceUri({ url })

type MakeTask = (entry: CompletionContextEntry, uinfo: UInfo) => ProfileCompletionItem

/**
 * Cuts at the first full-width comma and drops it: in '补全青鸟的经历，让人看到' it stands at index 7, so the
 * first seven characters stay. Without one indexOf gives -1, which Math.max lifts to 0, so the
 * result is ''; a bare -1 would cut off just the last character.
 */
const beforeComma = (title: string) => title.slice(0, Math.max(0, title.indexOf('，')))

/** The tags of the job that the member's card shows. The page saves them itself. */
function chooseTags({ work_exp_id = 0 }: CompletionContextEntry, { work_exp }: UInfo, overrides?: object) {
  // The first job marked as current supplies the tags and the fields for the page. With none the
  // empty object stands in, and tags becomes ''. The work_exp_id comes from the entry instead, and
  // is 0 where that names none.
  const job = work_exp?.find(({ cur }) => cur) ?? {}
  openRNPage(currentPage, 'SelectTag', {
    ...jobForTags(job, job.profession2, job.major2),
    tags: (job.tags ?? []).join(','),
    source: 'editWorkExpHOC',
    from: 'contact_detail_grade',
    editMode: 0,
    progressFlag: 1,
    work_exp_id,
    ...overrides,
  })
}

/** By the kind that the server names. */
export const completionTasks: Readonly<Record<string, MakeTask>> = {
  profile_completion_for_baseinfo: (_entry, uinfo) => ({
    key: 'CreateCard',
    txt: '完善',
    suggestion: '完善基本资料',
    suggestionTitle: '',
    abbreviation: '职场名片',
    titleIcon: icon(person),
    // The profile goes along as data, from which the editor's headline is taken. The other fields
    // pass through handleEditBusinessCard into the page's query.
    goto: overrides =>
      handleEditBusinessCard({
        data: { uinfo },
        showBirthday: true,
        showHometown: true,
        from: 'contact_detail_grade',
        ...overrides,
      }),
  }),

  profile_completion_for_education: () => ({
    key: 'EditEdu',
    txt: '添加',
    suggestion: '添加教育背景，',
    suggestionTitle: '让同窗校友轻松找到你',
    abbreviation: '教育经历',
    titleIcon: icon(school),
    // Opens the page with id 0, for studies that are not there yet; compare the task for
    // incomplete ones, where the entry's edu_exp_id becomes the id.
    goto: overrides => openEditEduExp(0, { from: 'contact_detail_grade_a', edu_id: -1, ...overrides }),
  }),

  profile_completion_for_company_verification: () => ({
    key: 'CertificationWork',
    txt: '认证',
    suggestion: '认证职业身份，',
    suggestionTitle: '职业经历更可信',
    abbreviation: '认证经历',
    titleIcon: icon(verified),
    goto: overrides => openWorkExpJudgePage({ exp: { cur: 1 }, from: 'contact_detail_grade_a', ...overrides }),
  }),

  profile_completion_for_idcard_verification: () => ({
    key: 'Identity',
    txt: '认证',
    suggestion: '认证实名身份，',
    suggestionTitle: '提升影响力',
    abbreviation: '认证经历',
    titleIcon: icon(person),
    goto: overrides => {
      // Overrides reach the query alone; the title in the last argument stays as it is.
      const query = { page: 'facepp_2', title: '职业身份认证', from: 'contact_detail_grade_a', ...overrides }
      openNodePage('contact/auth_identity', query, { title: '职业身份记录' })
    },
  }),

  profile_completion_for_non_exp: () => ({
    key: 'AddEditWork',
    txt: '添加',
    suggestion: '添加工作经历，',
    suggestionTitle: '发现机遇、人脉',
    abbreviation: '新增经历',
    titleIcon: icon(work),
    // Here -1 reaches the page as its id, since there is no job to name yet.
    goto: overrides =>
      openEditWorkExp(-1, { showTips: false, from: 'contact_detail_grade', component: 'EditWorkExp', ...overrides }),
  }),

  profile_completion_for_invalid_date: ({ work_exp_id: exp_id }) => ({
    key: 'WorkExpTime',
    txt: '完善',
    suggestion: '完善在职时间，',
    suggestionTitle: '留下职业发展足迹',
    abbreviation: '经历时间',
    titleIcon: icon(work),
    // With undefined as the first argument the page takes its id from exp_id: an entry with
    // work_exp_id 7 opens job 7. The two other tasks about an existing job work the same way.
    goto: overrides => openEditWorkExp(undefined, { from: 'contact_detail_grade_time', exp_id, ...overrides }),
  }),

  profile_completion_for_tags: (entry, uinfo) => {
    // The defaults step in for undefined, not for an empty text. The default title has exactly 13
    // characters, so the cut at 13 below leaves all of it in suggestion and '' in suggestionTitle.
    // A longer title runs over into the second text.
    const { button = '补充', title = '补充更符合你能力的3个标签' } = entry
    return {
      key: 'EditWorkTag',
      txt: button,
      suggestion: title.slice(0, 13),
      suggestionTitle: title.slice(13),
      abbreviation: '经历标签',
      titleIcon: icon(work),
      goto: overrides => chooseTags(entry, uinfo, overrides),
    }
  },

  profile_completion_for_tags_and_desc: ({ work_exp_id: exp_id }) => ({
    key: 'TagsAndDesc',
    txt: '完善',
    suggestion: '补充更符合你能力的技能标签',
    suggestionTitle: '或经历描述',
    abbreviation: '完善标签和描述',
    titleIcon: icon(work),
    goto: overrides =>
      openEditWorkExp(undefined, { from: 'profile_completion_for_tags_and_desc', exp_id, ...overrides }),
  }),

  // The default title ends in the comma that beforeComma looks for; without it the suggestion
  // would be empty.
  profile_completion_for_incomplete_work_exp: ({ work_exp_id: exp_id, title = '完善工作经历，' }) => ({
    key: 'CompleteEditWork',
    txt: '完善',
    suggestion: beforeComma(title),
    suggestionTitle: '发现机遇、人脉',
    abbreviation: '补充经历',
    titleIcon: icon(work),
    goto: overrides =>
      openEditWorkExp(undefined, { from: 'profile_completion_for_incomplete_work_exp', exp_id, ...overrides }),
  }),

  // Has no texts or icon of its own; a button text comes from the server's entry, when createProp
  // lays that over the task.
  profile_completion_for_work_exp_certified: (_entry, { id: dstu }) => ({
    key: 'UpdateWorkExp',
    goto: overrides =>
      openNodePage('profile/auth', { from: 'profile_completion', dstu, ...overrides }, { title: '我的认证记录' }),
  }),

  profile_completion_for_incomplete_edu_exp: ({ edu_exp_id: edu_id, title = '完善教育经历，' }) => ({
    key: 'CompleteEditEdu',
    txt: '完善',
    suggestion: beforeComma(title),
    suggestionTitle: '让同窗校友轻松找到你',
    abbreviation: '补充经历',
    titleIcon: icon(work),
    goto: overrides => openEditEduExp(0, { from: 'profile_completion_for_incomplete_edu_exp', edu_id, ...overrides }),
  }),

  profile_completion_for_avatar: (_entry, { avatar, figure }) => ({
    key: 'AddAvatar',
    txt: '去设置',
    suggestion: '完善头像',
    suggestionTitle: '让好友轻松找到你',
    abbreviation: '补充头像',
    titleIcon: icon(work),
    // Hands over the two fields of the profile and nothing from the caller.
    goto: () => openRNPage(currentPage, 'EditSelfAvatar', { avatar, figure }),
  }),
}
