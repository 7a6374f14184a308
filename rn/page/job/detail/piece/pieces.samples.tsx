/*
 * Gathers the pieces of the job detail page as samples, each with named states to look at. Most
 * entries pair a component with sets of props through samplesOf; the two banners and the expired
 * view are put on a stage as finished elements. The records at the top are shared, and single
 * states spread them and change only what they are about.
 */
import { DefaultIcons } from '@/components/bar/DefaultIcons'
import { onStage } from '@/components/sample/onStage'
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { CountBadge } from '@/components/tag/CountBadge'
import { toast } from '@/core/message/toast'
import { getResourceUri } from '@/core/share/getResourceUri'
import { ButtonWithIcon } from '@/page/job/detail/piece/ButtonWithIcon'
import { CompetitivenessBanner } from '@/page/job/detail/piece/CompetitivenessBanner'
import { JobCreator } from '@/page/job/detail/piece/JobCreator'
import { JobDetailBottomButton } from '@/page/job/detail/piece/JobDetailBottomButton'
import { JobDetailTopTip } from '@/page/job/detail/piece/JobDetailTopTip'
import { JobEmptyNotice } from '@/page/job/detail/piece/JobEmptyNotice'
import { JobExpiredView } from '@/page/job/detail/piece/JobExpiredView'
import { JobSummary } from '@/page/job/detail/piece/JobSummary'
import { MemberGuideBanner } from '@/page/job/detail/piece/MemberGuideBanner'
import { SimilarJobsDialogHeader } from '@/page/job/detail/piece/SimilarJobsDialog'

/**
 * Used as position, company and name, to show how each piece wraps or cuts a text that is too
 * long.
 */
const long = '高级数据产品经理（增长方向，负责海外三个市场，常驻新加坡或者上海）'
/**
 * Holds worktime without work_time_str and no degree, so the summary takes its fallback for the
 * one and skips the other. Its facts come out as 上海·浦东 and 3-5年.
 */
const job = { position: '数据产品经理', province: '上海', city: '浦东', worktime: '3-5年', salary_str: '25k-38k/月' }
/**
 * Handed over beside the job, not within it; the state 不知道是谁 leaves it out.
 */
const creator = { id: 1003, name: '沈嘉禾', company: '鹿栈数据', position: '招聘负责人' }
/**
 * Answers with a toast, so that a tap on a sample can be seen to arrive.
 */
const onPress = () => toast('点击')
const chats = getResourceUri({ url: DefaultIcons.chats })
/**
 * The base of all three tips; the other two add their flags to it.
 */
const tip = { context: { react_id: '' }, ejid: 'job-1' }

/**
 * The banners take no props, so each has a single state. MemberGuideBanner picks its variant at
 * random, and another mount may show the other one.
 */
const banners: Samples[] = [MemberGuideBanner, CompetitivenessBanner].map(Banner => ({
  name: Banner.name,
  states: { 任一种: onStage(<Banner />) },
}))

export default [
  samplesOf(JobDetailBottomButton, {
    平常: { buttonText: '感兴趣', onPress },
    图标: {
      buttonText: '沟通',
      iconImage: getResourceUri({ url: DefaultIcons.share }),
      backgroundColor: '#EEEFF7',
      textColor: '#15161F',
      onPress,
    },
    不可用: { buttonText: '职位已关闭', disabled: true, backgroundColor: '#EEEFF7', onPress },
  }),
  samplesOf(
    ButtonWithIcon,
    {
      平常: { text: '沟通', icon: chats, onPress },
      角标: { text: '沟通', icon: chats, withTag: <CountBadge count={3} /> },
    },
    { inline: true },
  ),
  samplesOf(JobDetailTopTip, {
    求职者: tip,
    自己的职位: { ...tip, isMyJob: true },
    已开启过滤: { ...tip, isMyJob: true, isFilterOpened: true },
  }),
  samplesOf(JobSummary, { 平常: { job }, 很长: { job: { ...job, position: long, company: long } } }),
  samplesOf(JobCreator, {
    平常: { job: { ...job, user: { creator_login_time: '今日活跃' } }, creator, onPress },
    很长: {
      job: { ...job, user: { creator_login_time: '今日活跃' } },
      creator: { ...creator, name: long, position: long },
      onPress,
    },
    不知道是谁: { job: { ...job, company: '鹿栈数据' }, onPress },
  }),
  ...banners,
  samplesOf(SimilarJobsDialogHeader, { 平常: { title: '已表达兴趣', subTitle: '看过这个职位的人还看了' } }),
  samplesOf(JobEmptyNotice, {
    平常: { text: '没有更多职位了' },
    按钮: { text: '没有更多职位了', buttonText: '换一批', buttonOnPress: onPress },
  }),
  { name: 'JobExpiredView', states: { 平常: onStage(<JobExpiredView />, 420) } },
] satisfies Samples[]
