import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'

const besideUnwill = 27

/** A card with a header, a note, tags and how people feel about it. */
export const TaggedCardParts = makeParts(() => ({
  Container: view({ flexDirection: 'row' }),
  StyleWrap: view(
    { marginTop: 20, marginLeft: 16, marginRight: 16 },
    { showTopTen: { marginTop: 25, marginLeft: 0 }, styleWidth: (width: number) => ({ width }) },
  ),
  NoteWrap: view({}, { showUnwill: { marginRight: besideUnwill } }),
  HeaderWrap: view(
    {},
    // Under a note, the control stands beside the note.
    { showUnwill: { marginRight: besideUnwill }, showNote: { marginTop: 16, marginRight: 0 } },
  ),
  CardWrap: view(
    { marginBottom: 16 },
    { showHeader: { marginTop: 12 }, showNote: { marginTop: 12 }, showActionBar: { marginBottom: 0 } },
  ),
  TagWrapper: view({ flexDirection: 'row', flexWrap: 'wrap', maxHeight: 70, marginTop: 16, overflow: 'hidden' }),
  TagsAndAttitude: view({ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' }),
}))
