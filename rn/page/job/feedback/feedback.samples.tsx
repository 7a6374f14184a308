import { samplesOf } from '@/components/sample/Samples'
import { toast } from '@/core/message/toast'
import { JobFeedbackReasonSheet } from '@/page/job/feedback/JobFeedbackReasonSheet'

const sheet = {
  data: { city: '上海 · 张江', salary_str: '20k-35k/月' },
  changeShowType: (type: 0 | 2) => toast(type === 2 ? '写自己的原因' : '关闭'),
  onSelectClick: ({ text }: { text: string }) => toast(text),
}

export default samplesOf(JobFeedbackReasonSheet, {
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
})
