/*
 * Draws the tappable rows of the newcomer form: a value or its placeholder, with an arrow at the
 * end. GrayFormCell and ItemCell share one Cell and differ in the arrow they pass to it, while
 * AvatarFormCell builds its own row to show a picture. The rows hold no form data; what is shown
 * comes in as props, and a tap goes out through onPress.
 */
import type { ReactNode } from 'react'
import { Avatar } from '@/components/avatar/Avatar'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { nameWith } from '@/core/util/nameWith'
import { useTapOnce } from '@/core/util/useTapOnce'
import { hintColor, useHintColor } from '@/page/profile/register/complete/hintColor'

const { Row, Value, Hint, Room } = makeParts((tokens, isDark) => {
  // The same choice as in useHintColor, made from the arguments given here, so text and arrow
  // match. A change to one needs the other.
  const hint = isDark ? tokens['common-tertiary'] : hintColor
  return {
    Row: touchable({ flexDirection: 'row', alignItems: 'center', height: 64 }),
    Value: text(
      { flex: 1, fontSize: 16, color: hint },
      { filled: { color: isDark ? tokens['common-primary'] : '#222222' }, missing: { color: '#FF4D3C' } },
    ),
    Hint: text({ flex: 1, fontSize: 18, color: hint }),
    Room: view({ flex: 1 }),
  }
})

interface CellProps {
  /**
   * Undefined, null and empty text all count as empty, and the placeholder is shown.
   */
  value?: string | null
  placeholder?: string
  /** What is empty is marked. */
  redCheck?: boolean
  /**
   * Taken out by the two exported wrappers, which then pass null as the arrow.
   */
  noArrow?: boolean
  onPress?: () => void
}

function Cell({ value, placeholder = '请输入', redCheck, onPress, arrow }: CellProps & { arrow: ReactNode }) {
  // Wrapped so that a row without onPress can be tapped and nothing happens.
  const press = useTapOnce(() => onPress?.())
  return (
    <Row activeOpacity={0.6} accessibilityLabel={nameWith(placeholder, value ?? '')} onPress={press}>
      <Value numberOfLines={1} filled={Boolean(value)} missing={redCheck && !value}>
        {value || placeholder}
      </Value>
      {arrow}
    </Row>
  )
}

/**
 * A component and not a ready element, because its colour comes from a hook and must be read while
 * drawing.
 */
const SmallArrow = () => <IconPicture kind="right" width={8.5} height={15} color={useHintColor()} />
const Arrow = () => <IconPicture kind="right" size={12} color={useHintColor()} />

/** A row whose value is chosen elsewhere. */
export const GrayFormCell = ({ noArrow, ...cell }: CellProps) => (
  <Cell {...cell} arrow={noArrow ? null : <SmallArrow />} />
)

export const ItemCell = ({ noArrow, ...cell }: CellProps) => <Cell {...cell} arrow={noArrow ? null : <Arrow />} />

export interface Pictured {
  avatar?: string
  /** Above 0 once there is a photo. */
  figure?: number
}

/**
 * The picture needs both an address and a figure other than 0: 'a.png' with figure 0 still shows
 * the placeholder.
 */
export function AvatarFormCell({
  avatar,
  figure,
  placeholder = '请选择',
  onPress,
}: Pictured & Pick<CellProps, 'placeholder' | 'onPress'>) {
  const press = useTapOnce(() => onPress?.())
  return (
    <Row activeOpacity={0.6} accessibilityLabel={placeholder} onPress={press}>
      {avatar && figure ? (
        <Room>
          <Avatar shape="round" uri={avatar} size={35} />
        </Room>
      ) : (
        <Hint>{placeholder}</Hint>
      )}
      <SmallArrow />
    </Row>
  )
}
