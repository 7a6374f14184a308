import { RightButton } from '@/components/bar/RightButton'

/** Gives a title bar's `renderRight` that draws a text button. */
export const getRenderRightText = (text?: string, onPress?: () => void) => () => (
  <RightButton onPress={onPress}>{text}</RightButton>
)
