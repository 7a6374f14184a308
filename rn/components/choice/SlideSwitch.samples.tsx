/*
 * Samples of the switch in both states, with its own colour and its own size. A press asks for the
 * opposite `switchOn`, as the switch does not turn itself.
 */
import { SlideSwitch } from '@/components/choice/SlideSwitch'
import { alive } from '@/components/sample/alive'
import { samplesOf } from '@/components/sample/Samples'

export default samplesOf(
  alive(SlideSwitch, (change, { switchOn }) => ({
    accessibilityLabel: '开关',
    onPress: () => change({ switchOn: !switchOn }),
  })),
  {
    关: { switchOn: false },
    开: { switchOn: true },
    自己的颜色: { switchOn: true, backgroundColorOn: '#14A66B', duration: 100 },
    自己的大小: {
      switchOn: true,
      containerStyle: { width: 36, height: 20, borderRadius: 10 },
      circleStyle: { width: 16, height: 16 },
    },
  },
  { inline: true },
)
