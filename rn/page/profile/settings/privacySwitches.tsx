import { SwitchItem } from '@/components/choice/SwitchItem'
import { isOn, settingCourses } from '@/page/person/settings/settingCourses'

/** Whether the member cannot be found by the phone's number. */
export const NumberSwitch = ({ no_mb_search }: { no_mb_search?: number }) => (
  <SwitchItem title="不允许通过手机号搜索到我" isOn={isOn(no_mb_search)} course={settingCourses.no_mb_search} />
)

interface ColleagueProps {
  rec_co_exco?: number
  onSwitch?: () => void
  onSaved?: (isOn: boolean) => void
}

/** Whether the member is kept from being shown to colleagues. */
export function ColleagueSwitch({ rec_co_exco, onSwitch, onSaved }: ColleagueProps) {
  const course = settingCourses.rec_co_exco
  const save = async (isHidden: boolean) => {
    await course.save(isHidden)
    onSaved?.(isHidden)
  }
  return (
    <SwitchItem
      title="不把我推荐给同事、前同事"
      isOn={isOn(rec_co_exco, 2)}
      course={{ ...course, save }}
      onSwitch={onSwitch}
    />
  )
}
