/*
 * Shows one record of studies as a card, deriving the title, lines and marks from the record and
 * leaving the layout to ExpCard. Presses on the card, the title, the edit entry and the guide all
 * end in one edit function, which pings and opens the editor by the record's id. For visitors the
 * card gets no edit press and no prompt for a missing end date.
 */
import { getEduDegree } from '@/core/member/degrees'
import type { EduExp } from '@/core/member/EduExp'
import { getEduExpCellDateRangeText } from '@/core/member/experiences'
import { openNodePage } from '@/core/navigation/openers/openNodePage'
import { usePageContext } from '@/core/page/PageContext'
import { getResourceUri } from '@/core/share/getResourceUri'
import { useTapOnce } from '@/core/util/useTapOnce'
import { useContactDetailPing } from '@/page/person/contact_detail_new_ping'
import { openEditEduExp } from '@/page/person/editExperience'
import { EduExpCardTitle } from '@/page/profile/experience/EduExpCardTitle'
import { ExpCard } from '@/page/profile/experience/ExpCard'
import { guideWords } from '@/page/profile/experience/guideWords'
import { joined, useOpener } from '@/page/profile/experience/useOpener'
import { ExpResumeGuide } from '@/page/profile/guide/ExpResumeGuide'
import { fillEduEndDate } from '@/page/profile/guide/fillEndDate'
import { useEduExpGuide } from '@/page/profile/guide/useEduExpGuide'
import schoolPicture from '@/resource/profile/experience/school.png'

export function EduExpCard({ studies, isMe }: { studies: EduExp; isMe: boolean }) {
  const page = usePageContext()
  const { component, from } = useOpener()
  const ping = useContactDetailPing({ event_name: 'profile_edu_exp_card' })
  const { resumeTypeJudge, isCompleteGuide, edu_guide_type } = useEduExpGuide(studies.id, isMe)
  const { school, sid, degree, department, start_date, end_date, alumni_card } = studies
  // Wider than showSus, which looks at the school alone: a department under review stops editing,
  // yet the link to the alumni circle stays.
  const newSus = Boolean(studies.sus_school || studies.sus_department || studies.sus_description)

  // The flag only decides which click is recorded; the same editor opens either way.
  const edit = useTapOnce((isGuide: boolean) => {
    // The card and the title keep their press handler during a review, so the refusal sits here,
    // ahead of the ping.
    if (newSus) return
    ping({ ping_type: isGuide ? 'guide_click' : 'edit_click', edu_guide_type })
    openEditEduExp(studies.id, { from: joined(component, 'profile_exp_card_click'), srcFrom: from })
  })
  const fillEnd = useTapOnce(() => fillEduEndDate(studies, page))
  const handleAlumniPress = useTapOnce(() => {
    const org_id = alumni_card?.org_id
    ping({ ping_type: 'alumni_click', sid: sid ?? 0, org_id })
    // A missing sid goes out as 0 in both the ping and the query, while a missing org_id stays
    // undefined in the ping and becomes an empty string here.
    const query = { fr: 'contact_detail', sid: sid ?? 0, org_id: org_id ?? '' }
    openNodePage('contact/alumni_networks/landing', query, { title: '校友圈', data: '' })
  })
  const pressCard = isMe ? () => edit(false) : undefined
  // An absent degree or department is filtered out, so no lone dot is left in the line. If no
  // range text comes back, the year is cut from the start date: '2018-09' gives '2018年'.
  return (
    <ExpCard
      guide={
        resumeTypeJudge && (
          <ExpResumeGuide {...guideWords(edu_guide_type)} isCompleteGuide={isCompleteGuide} handleEditExp={edit} />
        )
      }
      joins={resumeTypeJudge && isCompleteGuide}
      logo={getResourceUri({ url: schoolPicture })}
      title={
        <EduExpCardTitle
          school={school}
          isMe={isMe}
          newSus={newSus}
          showSus={Boolean(studies.sus_school)}
          showEditTag={isMe && Boolean(studies.refill_school || studies.refill_department || studies.refill_desc)}
          isSchoolOpenAlumniCircle={Boolean(alumni_card)}
          handleAlumniPress={handleAlumniPress}
          onTitlePress={pressCard}
          handleEditExp={edit}
        />
      }
      line={[getEduDegree(degree), department].filter(Boolean).join(' · ')}
      dates={getEduExpCellDateRangeText(start_date, end_date) || (start_date ? `${start_date.slice(0, 4)}年` : '')}
      fill={isMe && !end_date ? { text: ' 补充毕业时间', onPress: fillEnd } : undefined}
      description={studies.description}
      tags={studies.tags}
      onPress={pressCard}
    />
  )
}
