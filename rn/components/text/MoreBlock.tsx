/*
 * Draws a centred entry with a label and an arrow, which leads to the target of the record's
 * `more`. Without `more` it draws nothing. The read flag turns label and arrow grey together: the
 * label through its variant, the arrow through a colour passed to it.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { HrefLink } from '@/components/touch/HrefLink'

interface Props {
  data?: { more?: { text?: string; target?: string } | null } | null
  /** Whoever was here before finds it grey. */
  read?: boolean
  /**
   * Goes to the outer block, not to the row that is pressed.
   */
  style?: StyleProp<ViewStyle>
}

const { Block, Entry, Label } = makeParts(tokens => ({
  Block: view({ alignItems: 'center' }),
  Entry: view({ flexDirection: 'row', alignItems: 'center', height: 40, paddingHorizontal: 12 }),
  Label: text(
    { fontSize: 13, color: tokens['common-secondary'], marginRight: 2 },
    { read: { color: tokens['common-tertiary'] } },
  ),
}))

/** The way from a record to more of its kind. */
export function MoreBlock({ data, read = false, style }: Props) {
  const { tokens } = useTheme()
  if (!data?.more) return null
  // An empty text falls back to the standard label as a missing one does. Without a target,
  // HrefLink hands back the row as it is, and a press goes to what lies around.
  const { text, target } = data.more
  return (
    <Block style={style}>
      <HrefLink href={target}>
        <Entry>
          <Label read={read}>{text || '查看更多'}</Label>
          <IconPicture kind="right" size={12} color={tokens[read ? 'common-tertiary' : 'common-secondary']} />
        </Entry>
      </HrefLink>
    </Block>
  )
}
