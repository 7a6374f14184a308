/*
 * Draws the row of three round buttons under a card. Skip and like go out as action names through
 * one handler, while the whisper button only calls its own, because words have to be written
 * before anything can be sent. A send under way dims the row and marks it busy but does not
 * disable the buttons.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import type { IconKind } from '@/components/icon/iconPictures'
import { makeParts } from '@/components/parts/makeParts'
import { touchable, view } from '@/components/parts/Part'
import { circle } from '@/components/scale/design750'

interface Props {
  isSending: boolean
  onAct: (action: string) => void
  onWhisper: () => void
}

const { Row, Round } = makeParts(tokens => ({
  Row: view(
    { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 28, marginTop: 16 },
    { busy: { opacity: 0.5 } },
  ),
  Round: touchable(
    { ...circle(52), alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(255, 255, 255, 0.16)' },
    { main: { ...circle(60), backgroundColor: tokens['common-main'] } },
  ),
}))

/**
 * The main button is larger, a circle of 60 with an icon of 28 against 52 and 22. The label is
 * there for screen readers, as only an icon is drawn.
 */
const Action = ({
  kind,
  label,
  main,
  onPress,
}: {
  kind: IconKind
  label: string
  main?: boolean
  onPress: () => void
}) => (
  <Round main={main} activeOpacity={0.7} accessibilityLabel={label} onPress={onPress}>
    <IconPicture kind={kind} size={main ? 28 : 22} color="#FFFFFF" />
  </Round>
)

export const SoulmateActions = ({ isSending, onAct, onWhisper }: Props) => (
  <Row busy={isSending} aria-busy={isSending}>
    <Action kind="close" label="跳过" onPress={() => onAct('skip')} />
    <Action kind="liked" label="喜欢" main onPress={() => onAct('like')} />
    <Action kind="comment" label="悄悄话" onPress={onWhisper} />
  </Row>
)
