/*
 * Provides the sample states for the guides about jobs: a job that lacks something, no job yet in
 * two looks, jobs without an end date, and jobs to take over. All share one picture, and the last
 * two share one list of jobs.
 */
import type { Samples } from '@/components/sample/Samples'
import { toast } from '@/core/message/toast'
import { getResourceUri } from '@/core/share/getResourceUri'
import { ExpEmptyGuideAddView } from '@/page/profile/guide/ExpEmptyGuideAddView'
import { ExpResumeGuide } from '@/page/profile/guide/ExpResumeGuide'
import { ExpSyncRow } from '@/page/profile/guide/ExpSyncRow'
import { ResumeExpEmptyGuide } from '@/page/profile/guide/ResumeExpEmptyGuide'
import { WorkExpToDateReminder } from '@/page/profile/guide/WorkExpToDateReminder'
import work from '@/resource/profile/experience/work.png'

const nothing = () => {}
const picUrl = getResourceUri({ url: work })
/**
 * It has no `end_date`, which suits the reminder and makes `ExpSyncRow` fall back to `toDate`.
 */
const job = { clogo: picUrl, company: '杭州慢递网络有限公司', position: '产品助理', start_date: '2019-07' }
/**
 * The ids must differ because they serve as React keys. The second company name is long, to show
 * how a one-line title is cut.
 */
const jobs = [
  { ...job, id: 1 },
  { ...job, id: 2, company: '一家名字长到谁也没能一口气念完的跨境供应链科技有限公司', position: '策划' },
]

/**
 * In the last state `index === 1` marks the second job as done, so an active and a disabled button
 * stand together; without `successRemove` the done row stays.
 */
const samples: Samples = {
  name: 'ExpResumeGuide',
  alsoCalled: ['ResumeExpEmptyGuide', 'ExpEmptyGuideAddView', 'WorkExpToDateReminder', 'ExpSyncRow'],
  states: {
    经历缺少内容: <ExpResumeGuide title="添加技能标签，让同行一眼认出你" button="添加标签" handleEditExp={nothing} />,
    还没有经历: (
      <ResumeExpEmptyGuide
        guideText="添加当前公司与职位，大幅提升曝光机会"
        title="添加工作经历"
        subTitle="更快找到好机会"
        buttonText="添加职位"
        picUrl={picUrl}
        onPress={nothing}
      />
    ),
    '还没有经历，不引导': (
      <ExpEmptyGuideAddView title="最新工作经历" buttonText="添加" picUrl={picUrl} onPress={nothing} />
    ),
    没有离职时间: <WorkExpToDateReminder workExps={jobs} ping={nothing} />,
    同步经历: (
      <>
        {jobs.map((data, index) => (
          <ExpSyncRow
            key={data.id}
            data={data}
            index={index}
            hasSync={index === 1}
            uploadInfo={({ company }) => toast(company)}
          />
        ))}
      </>
    ),
  },
}

export default samples
