/*
 * Draws a row with a small cross at its right and hands the tap to `onClose`; it holds no state of
 * its own.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'

/**
 * The height of 32 less the paddings of 14 and 6 leaves 12, just the size of the cross.
 */
const { Row, Close } = makeParts(() => ({
  Row: view({ alignItems: 'flex-end', height: 32, paddingTop: 14, paddingRight: 14, paddingBottom: 6 }),
  Close: touchable({}),
}))

/** The head of a popup without a title: its cross alone. */
export const CloseRow = ({ onClose }: { onClose: () => void }) => (
  <Row>
    <Close accessibilityLabel="关闭" activeOpacity={1} hitSlop={12} onPress={onClose}>
      <IconPicture kind="close" size={12} color={useTheme().tokens['common-primary']} />
    </Close>
  </Row>
)
