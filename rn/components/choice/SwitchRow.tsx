import { Button } from '@/components/button/Button'
import { SlideSwitch } from '@/components/choice/SlideSwitch'
import { circleStyle, SwitchItemStyles, switchContainerStyle } from '@/components/choice/SwitchItemStyles'

export interface SwitchRowProps {
  title: string
  desc?: string
  /** Unknown is not off: a way to ask again stands in the switch's place, and `onPress` takes it. */
  isOn: boolean | undefined
  /** What is on its way to be so. */
  wished?: boolean
  isAsking?: boolean
  onPress: () => void
}

const { Item, Words, ItemTitle, ItemDesc } = SwitchItemStyles

/** The row is as high as with a switch. */
const noTaller = { marginVertical: -4 }

export const SwitchRow = ({ title, desc, isOn, wished, isAsking, onPress }: SwitchRowProps) => (
  <Item>
    <Words>
      <ItemTitle>{title}</ItemTitle>
      {desc ? <ItemDesc>{desc}</ItemDesc> : null}
    </Words>
    {isOn === undefined ? (
      <Button type="button_s_exact_gray_round" sending={isAsking} onClick={onPress} style={noTaller}>
        重试
      </Button>
    ) : (
      <SlideSwitch
        accessibilityLabel={title}
        switchOn={isOn}
        wished={wished}
        containerStyle={switchContainerStyle}
        circleStyle={circleStyle}
        pressThrottle={500}
        onPress={onPress}
      />
    )}
  </Item>
)
