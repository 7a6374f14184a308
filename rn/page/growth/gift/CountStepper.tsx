/*
 * Shows a count between a minus and a plus button. It keeps no number itself: a press hands the
 * next count to `onChange`, and the display changes only when the caller passes that count back
 * in.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'

interface Props {
  count: number
  /**
   * The highest count that can be reached, itself included.
   */
  most: number
  onChange: (count: number) => void
}

const { Stepper, Step, Sign, Count } = makeParts(tokens => ({
  Stepper: view({ flexDirection: 'row', alignItems: 'center' }),
  Step: touchable({
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    borderRadius: 16,
    backgroundColor: tokens['tag-gray-bg'],
  }),
  Sign: text(
    { fontSize: 18, lineHeight: 24, color: tokens['common-primary'] },
    { off: { color: tokens['common-disabled'] } },
  ),
  Count: text({
    minWidth: 36,
    fontSize: 16,
    lineHeight: 22,
    fontWeight: '600',
    textAlign: 'center',
    color: tokens['common-primary'],
  }),
}))

/** How many: one at least. */
export function CountStepper({ count, most, onChange }: Props) {
  // Draws one button for the count it would lead to, so both ends share one check.
  const step = (label: string, sign: string, next: number) => {
    // With a `most` of 99, minus is off at 1 because 0 is below one, and plus is off at 99 because
    // 100 is above the most.
    const isOff = next < 1 || next > most
    return (
      <Step
        accessibilityLabel={label}
        accessibilityState={{ disabled: isOff }}
        hitSlop={6}
        onPress={() => !isOff && onChange(next)}
      >
        <Sign off={isOff}>{sign}</Sign>
      </Step>
    )
  }
  return (
    <Stepper>
      {step('减少', '−', count - 1)}
      <Count accessibilityLabel={`${count} 件`}>{count}</Count>
      {step('增加', '+', count + 1)}
    </Stepper>
  )
}
