/*
 * Draws a pressable row with an optional icon, title and description, and an optional line after
 * them. A missing or empty icon, title or description is not rendered at all.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { MemberCellStyles } from '@/styles/member/MemberCellStyles'

interface Props {
  /** Its address. */
  icon?: string
  title?: string
  desc?: string
  show_line?: boolean
  /**
   * Goes to the outer pressable, which also holds the line; `style` reaches the inner Cell with
   * the icon and texts.
   */
  wrapper_style?: StyleProp<ViewStyle>
  style?: StyleProp<ViewStyle>
  onPress?: () => void
}

const { CellWrapper, Cell, Left, CellIcon, Center, Title, Desc, Line } = MemberCellStyles

/** A row that leads somewhere. */
export const MemberCell = ({ icon, title, desc, show_line, wrapper_style, style, onPress }: Props) => (
  <CellWrapper style={wrapper_style} onPress={onPress}>
    <Cell style={style}>
      {icon ? (
        <Left>
          <CellIcon source={{ uri: icon }} />
        </Left>
      ) : null}
      <Center>
        {title ? <Title numberOfLines={1}>{title}</Title> : null}
        {desc ? <Desc numberOfLines={1}>{desc}</Desc> : null}
      </Center>
    </Cell>
    {show_line ? <Line /> : null}
  </CellWrapper>
)
