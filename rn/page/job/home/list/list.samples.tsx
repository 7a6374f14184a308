/*
 * Sample props for the two empty views: `EmptyJobs` with filters and without, `NoMoreJobs` with
 * and without a second line. The places include one whole city and one district, so both forms of
 * a place name can be seen.
 */
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { toast } from '@/core/message/toast'
import { EmptyJobs } from '@/page/job/home/list/EmptyJobs'
import { NoMoreJobs } from '@/page/job/home/list/NoMoreJobs'

const ways = { clearOption: () => toast('去掉条件'), onBtnClick: () => toast('求职偏好') }

export default [
  samplesOf(EmptyJobs, {
    有筛选: {
      ...ways,
      options: ['杭州', '15k~30k', '本科', '房地产业/建筑业'].map(name => ({
        name,
        type: 'pr' as const,
        sourceData: name,
      })),
    },
    没有筛选: {
      ...ways,
      options: [],
      places: [
        { province: '北京', city: '全部' },
        { province: '上海', city: '浦东' },
      ],
    },
  }),
  samplesOf(NoMoreJobs, {
    平常: { emptyStyle: { paddingTop: 24 } },
    两行: { subtext: '换个条件试试', emptyStyle: { paddingTop: 24 } },
  }),
] satisfies Samples[]
