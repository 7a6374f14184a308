/*
 * Draws one titled form row whose value is a right-aligned switch; it keeps no state, so the
 * caller passes the position in and must change it on onPress.
 */
import { memo } from 'react'
import { SlideSwitch } from '@/components/choice/SlideSwitch'
import { FormValueRow } from '@/page/profile/edit/form/FormValueRow'

interface Props {
  title: string
  isOn: boolean
  onPress: () => void
}

/** What is done with the job beside saving it. */
export const SwitchRow = memo(({ title, isOn, onPress }: Props) => (
  <FormValueRow
    title={title}
    noArrow
    value={
      <SlideSwitch
        accessibilityLabel={title}
        switchOn={isOn}
        onPress={onPress}
        containerStyle={{ alignSelf: 'flex-end' }}
      />
    }
  />
))
