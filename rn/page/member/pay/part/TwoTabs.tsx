/*
 * Draws two tabs of which the parent holds the active one: a press reports a place, and the look
 * changes only when `active` comes back changed. The active name is drawn in a separate layer
 * beside its tab.
 */
import { TwoTabStyles } from '@/styles/member/TwoTabStyles'

interface Props {
  names: readonly [string, string]
  /** The place of the one in front. */
  active: number
  /**
   * Gets 0 or 1, and only for the tab that is not in front: with `active` 0, a press on the left
   * does nothing.
   */
  onChange: (place: number) => void
}

const { Container, TabContainer, Tab, ActiveTab, Name, ActiveName } = TwoTabStyles

/** The halves of a pay sheet. */
export const TwoTabs = ({ names, active, onChange }: Props) => (
  <Container accessibilityRole="tablist" style={apart}>
    {names.map((name, place) => {
      const isActive = place === active
      return (
        <TabContainer key={place === 0 ? 'left' : 'right'}>
          <Tab
            accessibilityRole="tab"
            accessibilityLabel={name}
            accessibilityState={{ selected: isActive }}
            is_active={isActive}
            onPress={() => !isActive && onChange(place)}
          >
            {isActive ? null : <Name numberOfLines={1}>{name}</Name>}
          </Tab>
          {isActive ? (
            <ActiveTab is_right={place === 1}>
              <ActiveName numberOfLines={1}>{name}</ActiveName>
            </ActiveTab>
          ) : null}
        </TabContainer>
      )
    })}
  </Container>
)

const apart = { marginBottom: 12 }
