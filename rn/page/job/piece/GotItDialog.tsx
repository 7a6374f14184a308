/*
 * Shows a centred message in a popup with a cross and one wide button. The cross, the button and
 * the popup itself all get the same `onClose`, so the caller is not told which of them was used.
 */
import { PopupModal } from '@/components/overlay/PopupModal'
import { makeParts } from '@/components/parts/makeParts'
import { touchable, text as words } from '@/components/parts/Part'
import { boldStyle } from '@/components/scale/boldStyle'
import { CloseRow } from '@/page/job/piece/CloseRow'

interface Props {
  text: string
  visible: boolean
  /** The caller takes `visible` back. */
  onClose: () => void
}

/**
 * The radius of 22 is half the height of 44, which makes the ends of the button round; change them
 * together. The text part is imported as `words`, because the dialog has a prop named `text`.
 */
const { Message, Done, DoneText } = makeParts((tokens, isDark) => ({
  Message: words({
    marginHorizontal: 32,
    fontSize: 16,
    lineHeight: 26,
    textAlign: 'center',
    color: tokens['common-primary'],
  }),
  Done: touchable({
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'center',
    width: 200,
    height: 44,
    marginVertical: 32,
    borderRadius: 22,
    backgroundColor: isDark ? tokens['common-main'] : '#1963FF',
  }),
  DoneText: words({ fontSize: 16, fontWeight: boldStyle('600'), color: tokens['common-text-white'] }),
}))

/** Tells one thing, which the member has read. */
export const GotItDialog = ({ text, visible, onClose }: Props) => (
  <PopupModal visible={visible} showTitle={false} footer={null} closable={false} onClose={onClose}>
    <CloseRow onClose={onClose} />
    <Message>{text}</Message>
    <Done activeOpacity={1} onPress={onClose}>
      <DoneText>知道了</DoneText>
    </Done>
  </PopupModal>
)
