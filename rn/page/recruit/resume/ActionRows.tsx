/*
 * Draws a scrolling column of tappable rows from a list of names and handlers, and leaves closing
 * the sheet to the handlers.
 */
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, text, touchable } from '@/components/parts/Part'

/**
 * The name is also the row's React key, so names within one list have to differ.
 */
interface Action {
  name?: string
  onPress: () => void
}

const { List, Row, Name } = makeParts(tokens => ({
  List: scrollView({ flexGrow: 0, flexShrink: 1, paddingBottom: 12 }),
  Row: touchable({ justifyContent: 'center', minHeight: 52, paddingHorizontal: 20 }),
  Name: text({ fontSize: 16, color: tokens['common-primary'] }),
}))

/** What can be chosen in a sheet, one below the other. */
export const ActionRows = ({ actions }: { actions: readonly Action[] }) => (
  <List>
    {actions.map(({ name, onPress }) => (
      <Row key={name} accessibilityRole="button" onPress={onPress}>
        <Name>{name}</Name>
      </Row>
    ))}
  </List>
)
