/*
 * Shows two blocks, jobs and studies, from one fetched profile. Visitors get a block only if it
 * has entries, while the owner gets both, with a prompt in place of an empty list. The add
 * handlers come from one hook and go either to the title of a filled block or to the prompt of an
 * empty one, so there is one way to add per block at a time.
 */
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { contact_detail_new_ping } from '@/page/person/contact_detail_new_ping'
import { useFetchBasic } from '@/page/person/data/useFetchBasic'
import { EduExpCard } from '@/page/profile/experience/EduExpCard'
import { EmptyExperience } from '@/page/profile/experience/EmptyExperience'
import { ExperienceBlock } from '@/page/profile/experience/ExperienceBlock'
import { useAddExperience } from '@/page/profile/experience/useAddExperience'
import { useOpener } from '@/page/profile/experience/useOpener'
import { WorkExpCard } from '@/page/profile/experience/WorkExpCard'
import { ProfileModule } from '@/page/profile/frame/ProfileModule'
import { useResumeGuides } from '@/page/profile/guide/resumeGuides'
import { WorkExpToDateReminder } from '@/page/profile/guide/WorkExpToDateReminder'

const { Blocks } = makeParts(() => ({ Blocks: view({ gap: 16 }) }))

/** Where the member has worked and studied. Owners see what is missing, too. */
export function ProfileExperienceSection() {
  const { data } = useFetchBasic()
  const { work_guide_type, edu_guide_type } = useResumeGuides()
  // A guide for either kind marks both add buttons as guided.
  const isGuided = Boolean(work_guide_type || edu_guide_type)
  const { addWorkExp, addEduExp } = useAddExperience(isGuided)
  const { from } = useOpener()
  // False until the profile has loaded, so nothing meant for the owner appears early.
  const isMe = Boolean(data?.isMe)
  // The defaults stand in for lists that are undefined, not for null.
  const { work_exp = [], education = [] } = data?.uinfo ?? {}
  // Has to stay below the hooks: React needs the same hooks in the same order on each render, also
  // on those that draw nothing.
  if (!data || (!isMe && work_exp.length + education.length === 0)) return null

  const empty = { isGuided, from }
  return (
    <ProfileModule name="profile_experience">
      <Blocks>
        {isMe || work_exp.length > 0 ? (
          <ExperienceBlock title="工作经历" onAdd={isMe && work_exp.length > 0 ? addWorkExp : undefined}>
            {isMe ? (
              <WorkExpToDateReminder
                workExps={work_exp.filter(({ end_date }) => !end_date)}
                ping={contact_detail_new_ping}
              />
            ) : null}
            {work_exp.map((job, place) => (
              <WorkExpCard key={job.id} job={job} isMe={isMe} isFirst={place === 0} />
            ))}
            {work_exp.length === 0 ? <EmptyExperience isWork {...empty} onAdd={addWorkExp} /> : null}
          </ExperienceBlock>
        ) : null}
        {isMe || education.length > 0 ? (
          <ExperienceBlock title="教育经历" onAdd={isMe && education.length > 0 ? addEduExp : undefined}>
            {education.map(studies => (
              <EduExpCard key={studies.id} studies={studies} isMe={isMe} />
            ))}
            {education.length === 0 ? <EmptyExperience {...empty} onAdd={addEduExp} /> : null}
          </ExperienceBlock>
        ) : null}
      </Blocks>
    </ProfileModule>
  )
}
