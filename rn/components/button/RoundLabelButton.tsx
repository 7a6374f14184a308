import type { TextProps } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'

interface Props extends TextProps {
  label: string
}

const { Pill } = makeParts(() => ({
  Pill: text({
    alignSelf: 'center',
    height: 44,
    paddingHorizontal: 43,
    borderRadius: 22,
    overflow: 'hidden',
    lineHeight: 44,
    fontWeight: 'bold',
    color: '#15161f',
    backgroundColor: 'white',
  }),
}))

/** For callers who name it: one text drawn as a pill. `Button` is the usual one. */
export const RoundLabelButton = ({ label, ...props }: Props) =>
  label ? (
    <Pill accessibilityRole="button" numberOfLines={1} {...props}>
      {label}
    </Pill>
  ) : null
