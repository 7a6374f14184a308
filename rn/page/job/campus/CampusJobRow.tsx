/*
 * Draws one job as a `StudentJobCard`, with its publishing text and a star beneath. Company and
 * industry are joined by "·", and an empty one is left out together with its dot. The row keeps no
 * state: the star follows `job.is_saved`, so a save shows only once the caller hands in a changed
 * job.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import type { CampusJob } from '@/page/job/campus/campusRecords'
import { SaveStar } from '@/page/job/campus/SaveStar'
import { StudentJobCard } from '@/page/job/campus/StudentJobCard'

interface Props {
  job: CampusJob
  onOpen: () => void
  onSave: () => void
}

const { Bottom, Published } = makeParts(tokens => ({
  Bottom: view({ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginTop: 10 }),
  Published: text({ fontSize: 12, lineHeight: 17, color: tokens['common-tertiary'] }),
}))

/** A job for graduates. */
export const CampusJobRow = ({ job, onOpen, onSave }: Props) => (
  <StudentJobCard
    title={job.title}
    salary={job.salary_text}
    logo={job.company_logo}
    company={[job.company_name, job.industry].filter(Boolean).join('·')}
    facts={[job.city, job.degree, job.graduate_text]}
    onPress={onOpen}
  >
    <Bottom>
      <Published>{job.publish_text}</Published>
      <SaveStar isSaved={job.is_saved} onSave={onSave} />
    </Bottom>
  </StudentJobCard>
)
