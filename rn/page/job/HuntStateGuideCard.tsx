import { observer } from 'mobx-react-lite'
import type { StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { usePageContext } from '@/core/page/PageContext'
import { watchRecord } from '@/core/store/sharedRecord'
import { CollectButton } from '@/page/job/card/CollectButton'
import { HuntStateGuide } from '@/page/job/card/HuntStateGuide'
import { JobCardBody } from '@/page/job/card/JobCardBody'
import { jobCardPing, logoErrorOf } from '@/page/job/card/jobCardPing'
import { type JobOpening, openJob } from '@/page/job/card/openJob'
import { fixedReasons } from '@/page/job/feedback/feedbackReasons'
import { JobFeedbackEntrance } from '@/page/job/feedback/JobFeedbackEntrance'
import type { JobCardRecord } from '@/page/job/JobCardRecord'
import type { JobPing } from '@/page/job/jobPing'

interface Props {
  value?: JobCardRecord
  cardIndex?: number
  /** The list's own way to record. */
  ping?: JobPing
  /** The source code of the list. */
  from?: string
  sid?: string
  traceid?: string
  dataType?: string
  updateIsNewJob?: JobOpening['updateIsNewJob']
  /** Asks below the job how open the member is for other work. */
  showHuntStateGuide?: boolean
  huntStateId?: number
  handleCloseHuntStateGuide?: () => void
  /** The list hides the job at this place. */
  removeJobCard?: (cardIndex?: number) => void
  /** Without a width and a ground of its own. */
  isSearchCollegeJob?: boolean
  style?: StyleProp<ViewStyle>
}

const { Block, Corner } = makeParts(tokens => ({
  Block: view(
    { width: '100%', backgroundColor: tokens['bg-card'] },
    { free: { flex: 1, width: 'auto', backgroundColor: 'transparent' } },
  ),
  Corner: view({ flexDirection: 'row', alignItems: 'center', gap: 16 }),
}))

/** A job that was searched for. */
export const HuntStateGuideCard = observer(function HuntStateGuideCard({ value, ...props }: Props) {
  return value ? <SearchedJob value={value} {...props} /> : null
})

const SearchedJob = observer(function SearchedJob({ value, ...props }: Props & { value: JobCardRecord }) {
  const { cardIndex, from = '', showHuntStateGuide, isSearchCollegeJob } = props
  const page = usePageContext()
  const job = watchRecord(value)
  const ping = jobCardPing(job, props, {
    scene: 'JobSearch',
    stags_list_cnt: job.stags_list?.length ?? 0,
    showHuntStateGuide,
    from,
  })
  if (job.hidden && !showHuntStateGuide) return null

  const open = () => openJob(job, { ...props, page, ping, from, clickEvents: [], query: { useAcceptTalk: 1 } })
  return (
    <Block free={isSearchCollegeJob && !job.hidden} style={props.style}>
      {job.hidden ? null : (
        <JobCardBody
          job={job}
          corner={
            <Corner>
              <CollectButton job={job} />
              <JobFeedbackEntrance
                job={job}
                ping={ping}
                items={fixedReasons}
                success="反馈成功！"
                onTaken={() => props.removeJobCard?.(cardIndex)}
              />
            </Corner>
          }
          onLogoError={() => ping('job_card_clogo_error', logoErrorOf(job, props))}
          onPress={open}
          style={wide}
        />
      )}
      {showHuntStateGuide ? (
        <HuntStateGuide ping={ping} huntStateId={props.huntStateId} onClose={props.handleCloseHuntStateGuide} />
      ) : null}
    </Block>
  )
})

// On the ground of the block, if that has one.
const wide = {
  marginHorizontal: 0,
  marginBottom: 0,
  paddingHorizontal: 16,
  borderRadius: 0,
  backgroundColor: 'transparent',
}

interface JobCardProps extends Omit<Props, 'from'> {
  /** The source code of the list. */
  fr?: string
}

/** The same by the name of the search. */
export const JobCard = ({ fr, ...props }: JobCardProps) => <HuntStateGuideCard from={fr} {...props} />

/** For jobs of graduates. */
export const CampusJobCard = (props: Props) => <HuntStateGuideCard isSearchCollegeJob {...props} />
