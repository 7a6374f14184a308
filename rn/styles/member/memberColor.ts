/** The gold of everything about memberships, the same in light and dark. */
export const memberColor = {
  /** Titles, and texts on gold. */
  brown: '#573300',
  /** Further texts, and pills. */
  gold: '#AD6500',
  /** Buttons and bars. */
  champagne: '#EDCD9F',
  /** The ground of tags, and texts on gold pills. */
  cream: '#F7E3C6',
}
