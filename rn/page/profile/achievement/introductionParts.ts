import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'

/** Of the self-introduction: the invitation to write one, and the way to change it. */
export const {
  AddEntryWrap,
  AddEntryContent,
  AddTipIcon,
  AddTipText,
  EditWrap,
  EditContent,
  OverHeightText,
  EditIcon,
  EditText,
  CalculateView,
  SelfEditText,
} = makeParts(tokens => ({
  AddEntryWrap: touchable({}),
  AddEntryContent: view({ flexDirection: 'row', alignItems: 'center' }),
  AddTipIcon: image({ width: 14, height: 14, marginRight: 5 }),
  AddTipText: text({ flexShrink: 1, fontSize: 12, lineHeight: 18, color: tokens['common-tertiary'] }),
  EditWrap: touchable({ flex: 1, overflow: 'hidden' }),
  EditContent: view({ flexDirection: 'row', overflow: 'hidden' }),
  OverHeightText: text({
    marginLeft: 16,
    fontSize: 13,
    lineHeight: 16,
    fontWeight: '300',
    color: tokens['common-tertiary'],
  }),
  EditIcon: image({ width: 12, height: 12, marginTop: 3, marginRight: 4 }),
  EditText: text({ flexShrink: 1, fontSize: 12, lineHeight: 18, color: tokens['common-tertiary'] }),
  CalculateView: view({
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    zIndex: 2,
    backgroundColor: tokens['bg-card'],
  }),
  SelfEditText: text({ color: tokens['common-link'] }),
}))
