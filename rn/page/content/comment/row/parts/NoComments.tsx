import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable } from '@/components/parts/Part'
import quiet from '@/resource/kit/state/quiet.png'

const { Place, Picture, Words, FilteredNote } = makeParts(tokens => ({
  Place: touchable({ alignItems: 'center', paddingVertical: 40 }),
  Picture: image({ width: 140, height: 140 }),
  Words: text({ marginTop: 8, fontSize: 14, color: tokens['common-secondary'] }),
  FilteredNote: text({
    paddingVertical: 12,
    fontSize: 12,
    textAlign: 'center',
    color: tokens['common-tertiary'],
    backgroundColor: tokens['bg-card'],
  }),
}))

/** Ends a list from which improper comments were left out. */
export { FilteredNote }

/** Nobody has said anything yet: a tap begins. */
export const NoComments = ({ onPress }: { onPress: () => void }) => (
  <Place activeOpacity={1} onPress={onPress}>
    <Picture source={quiet} />
    <Words>发布首条评论，沙发就是你的了</Words>
  </Place>
)
