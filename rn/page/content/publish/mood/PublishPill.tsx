/*
 * Draws the publish button of the title bar; while disabled it is dimmed to an opacity of 0.4. The
 * hitSlop of 8 on each side widens the area that takes a touch from 52 by 28 to 68 by 44.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'

interface Props {
  disabled: boolean
  onPress: () => void
}

const { Pill, Label } = makeParts(tokens => ({
  Pill: touchable(
    {
      alignItems: 'center',
      justifyContent: 'center',
      width: 52,
      height: 28,
      marginRight: 6,
      borderRadius: 14,
      backgroundColor: tokens['common-main'],
    },
    { disabled: { opacity: 0.4 } },
  ),
  Label: text({ fontSize: 12, fontWeight: '500', color: tokens['common-text-white'] }),
}))

export const PublishPill = ({ disabled, onPress }: Props) => (
  <Pill disabled={disabled} hitSlop={8} onPress={onPress}>
    <Label>发布</Label>
  </Pill>
)
