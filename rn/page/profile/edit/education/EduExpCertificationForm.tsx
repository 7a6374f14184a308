/*
 * Reports that the certification page was shown, once on mount, and then draws the usual form. No
 * `guided` is passed, so only degree and school are checked before saving.
 */
import { useEffect } from 'react'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { EditEduExpForm } from '@/page/profile/edit/education/EditEduExpForm'
import type { EducationFormProps } from '@/page/profile/edit/education/EditEduExpHOC'

/** The same form on the way to a verification. */
export function EduExpCertificationForm(form: EducationFormProps) {
  const track = useEffectEvent(() => form.ping('profile_edit_edu_exp_certification_page', { ping_type: 'show' }))
  useEffect(() => track(), [])
  return <EditEduExpForm {...form} />
}

EduExpCertificationForm.pingClassName = 'EduExpCertificationForm'
