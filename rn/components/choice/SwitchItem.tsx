import { SwitchRow } from '@/components/choice/SwitchRow'
import type { SettingCourse } from '@/core/form/Setting'
import { useSetting } from '@/core/form/useSetting'

interface Props {
  title: string
  desc?: string
  /** What the page's record says; undefined while nobody knows. */
  isOn: boolean | undefined
  course: SettingCourse<boolean>
  /** Hears of each tap. */
  onSwitch?: (isOn: boolean) => void
}

/**
 * A setting that can be on. It shows a state only when the server has it, and until then that it is at work. The last tap
 * counts; at a refusal it goes back and says why; when the answer is lost, the server is asked how it stands.
 *
 * `course.tell` mostly sends a broadcast, which the page's record follows: open pages agree.
 */
export function SwitchItem({ title, desc, isOn, course, onSwitch }: Props) {
  const { value, wished, isAtWork, choose, retry } = useSetting(isOn, { title, ...course })
  const change = () => {
    onSwitch?.(!wished)
    choose(!wished)
  }
  const isKnown = value !== undefined
  return (
    <SwitchRow
      title={title}
      desc={desc}
      isOn={value}
      wished={isAtWork ? wished : undefined}
      isAsking={isAtWork}
      onPress={isKnown ? change : retry}
    />
  )
}
