import { SlideSwitch } from '@/components/choice/SlideSwitch'
import { circleStyle, SwitchItemStyles, switchContainerStyle } from '@/components/choice/SwitchItemStyles'

export interface SwitchRowProps {
  title: string
  desc?: string
  isOn: boolean
  onPress: () => void
}

const { Item, Words, ItemTitle, ItemDesc } = SwitchItemStyles

export const SwitchRow = ({ title, desc, isOn, onPress }: SwitchRowProps) => (
  <Item>
    <Words>
      <ItemTitle>{title}</ItemTitle>
      {desc ? <ItemDesc>{desc}</ItemDesc> : null}
    </Words>
    <SlideSwitch
      accessibilityLabel={title}
      switchOn={isOn}
      containerStyle={switchContainerStyle}
      circleStyle={circleStyle}
      pressThrottle={500}
      onPress={onPress}
    />
  </Item>
)
