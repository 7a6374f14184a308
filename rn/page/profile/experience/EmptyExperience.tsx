import { getResourceUri } from '@/core/share/getResourceUri'
import { ExpEmptyGuideAddView } from '@/page/profile/guide/ExpEmptyGuideAddView'
import { ResumeExpEmptyGuide } from '@/page/profile/guide/ResumeExpEmptyGuide'
import school from '@/resource/profile/experience/school.png'
import work from '@/resource/profile/experience/work.png'

interface Props {
  isWork?: boolean
  /** The server asks the member to complete the page. */
  isGuided: boolean
  /** Where the profile was opened. */
  from?: string
  /** Opens the editor. It is told which card led there. */
  onAdd: (clickType: string) => void
}

const kinds = {
  work: {
    picture: work,
    plain: '最新工作经历',
    clickType: 'profile_work_exp_guide',
    guide: {
      guideText: '添加当前公司与职位，大幅提升曝光机会',
      title: '添加工作经历',
      subTitle: '更快找到好机会',
      buttonText: '添加职位',
    },
  },
  education: {
    picture: school,
    plain: '毕业院校',
    clickType: 'profile_edu_exp_guide',
    guide: {
      guideText: '添加毕业院校，获得校友内推人脉',
      title: '添加毕业院校',
      subTitle: '轻松找到同窗校友',
      buttonText: '添加教育经历',
    },
  },
}

/** What owners see where they have no job, or no studies, yet. */
export function EmptyExperience({ isWork = false, isGuided, from, onAdd }: Props) {
  const { picture, plain, clickType, guide } = kinds[isWork ? 'work' : 'education']
  const picUrl = getResourceUri({ url: picture })
  // Who came for a job has been asked for one already.
  const jobEduFrom = isGuided && isWork && from === 'job_edu'
  if (isGuided && !jobEduFrom) {
    return <ResumeExpEmptyGuide {...guide} picUrl={picUrl} onPress={() => onAdd(clickType)} />
  }
  return (
    <ExpEmptyGuideAddView
      title={plain}
      buttonText="添加"
      picUrl={picUrl}
      jobEduFrom={jobEduFrom}
      onPress={() => onAdd('empty_hint')}
    />
  )
}
