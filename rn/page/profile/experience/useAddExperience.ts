/*
 * Builds the two handlers that open an editor for a new job or for new studies. Both report the
 * tap first and then open the editor with the id -1, which stands for an entry that does not exist
 * yet. The options they share are made from the opener and the button tapped.
 */
import { useTapOnce } from '@/core/util/useTapOnce'
import { useContactDetailPing } from '@/page/person/contact_detail_new_ping'
import { openEditEduExp, openEditWorkExp } from '@/page/person/editExperience'
import { joined, useOpener } from '@/page/profile/experience/useOpener'

/** The ways to a new job and to new studies. They are told which button it was. */
export function useAddExperience(isGuided: boolean) {
  const { component, from, trackParams } = useOpener()
  const ping = useContactDetailPing({ event_name: 'profile_experience_section' })
  // With the component 'ContactDetail', from becomes 'ContactDetail_profile_new'; without one it
  // is just 'profile_new'.
  const optionsOf = (clickType: string) => ({
    showTips: false,
    from: joined(component, 'profile_new'),
    srcFrom: joined(from, 'ContactDetailNewExp'),
    clickType,
    // The key of both kinds.
    work_guide_type: isGuided ? clickType : '',
  })

  const addWorkExp = useTapOnce((clickType: string) => {
    ping({ ping_type: 'add_work_exp', clickType, component, from, trackParams })
    openEditWorkExp(-1, { ...optionsOf(clickType), trackParams })
  })
  const addEduExp = useTapOnce((clickType: string) => {
    ping({ ping_type: 'add_edu_exp', clickType, component, from })
    const look = { isProfile: 1, subTitle: '让同窗校友找到你', useWhiteStyle: 1, _inWorkflow_: 1 }
    openEditEduExp(-1, { ...optionsOf(clickType), ...look })
  })
  return { addWorkExp, addEduExp }
}
