/*
 * Gives the sample list the reason sheet, the entrance to the feedback and the preference
 * suggestion, each with made-up data. The callbacks of the sheet and the suggestion answer with a
 * toast, so a tap shows what would be handed on.
 */
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { toast } from '@/core/message/toast'
import { fixedReasons } from '@/page/job/feedback/feedbackReasons'
import { JobFeedbackEntrance } from '@/page/job/feedback/JobFeedbackEntrance'
import { JobFeedbackReasonSheet } from '@/page/job/feedback/JobFeedbackReasonSheet'
import { PreferenceSuggestion } from '@/page/job/feedback/PreferenceSuggestion'
import { ping } from '@/page/job/jobPing'

/**
 * Shared by both samples of the sheet. It has no `configOptions`, so used alone it shows the sheet
 * without reasons. The keys of `data` must match the `field` of the options, or no fact stands
 * beside the reason.
 */
const sheet = {
  data: { city: '上海 · 张江', salary_str: '20k-35k/月' },
  changeShowType: (type: 0 | 2) => toast(type === 2 ? '写自己的原因' : '关闭'),
  onSelectClick: ({ text }: { text: string }) => toast(text),
}

/**
 * One job for both entrances, which differ in where their reasons come from and in what is said
 * after sending.
 */
const job = { ejid: 'job-62001', position: '后端工程师', city: '北京', salary_str: '25k-40k/月' }

const samples: Samples[] = [
  samplesOf(JobFeedbackReasonSheet, {
    平常: {
      ...sheet,
      configOptions: [
        { code: '1', text: '薪资', field: 'salary_str', mismatch: '薪资', choices: ['太低', '写得不清楚'] },
        { code: '2', text: '工作地点', field: 'city', mismatch: '工作地点', choices: ['太远', '不考虑这座城市'] },
        { code: '3', text: '不想去这家公司', mismatch: '不想去这家公司' },
        { code: '0', text: '其他原因' },
      ],
    },
    没有选项: sheet,
  }),
  samplesOf(
    JobFeedbackEntrance,
    { 服务器的原因: { job, ping }, 固定的原因: { job, ping, items: fixedReasons, success: '反馈成功！' } },
    { inline: true },
  ),
  samplesOf(PreferenceSuggestion, { 平常: { onAgree: () => toast('更新'), onClose: () => toast('关闭') } }),
]
export default samples
