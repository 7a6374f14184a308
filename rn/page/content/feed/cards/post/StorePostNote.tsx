/*
 * Shows the store's note in a row above the header, or nothing when show_note is off.
 */
import { Dimensions } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { part } from '@/components/parts/Part'
import type { PostCardStore } from '@/page/content/feed/cards/stores/PostCardStore'
import { CardNoteRow } from '@/page/post/blocks/text/CardNoteRow'

/**
 * The row also gets a width at each render: a window 360 wide leaves 360 - 2 * 16 - 40 = 288, and
 * longer text is cut in its middle.
 */
const { Note } = makeParts(() => ({ Note: part(CardNoteRow, { marginBottom: 12 }) }))

/** Why a post is shown, above its author. */
export const StorePostNote = ({ dataStore: { show_note, note, headerStore } }: { dataStore: PostCardStore }) =>
  show_note ? (
    <Note
      data={note}
      label={headerStore.show_label ? headerStore.label : undefined}
      ellipsizeMode="middle"
      style={{ width: Dimensions.get('window').width - 2 * 16 - 40 }}
    />
  ) : null
