import { makeParts } from '@/components/parts/makeParts'
import { touchable, view } from '@/components/parts/Part'

/** A row that wraps, of which no more is shown than its height allows, and the button that gives it more. */
export const ExpandRowStyles = makeParts(tokens => ({
  Container: view({
    position: 'relative',
    flexDirection: 'row',
    flexWrap: 'wrap',
    paddingRight: 38,
    overflow: 'hidden',
  }),
  ExpandButton: touchable({
    position: 'absolute',
    top: 0,
    right: 0,
    alignItems: 'center',
    justifyContent: 'center',
    width: 30,
    height: 30,
    borderRadius: 15,
    backgroundColor: tokens['bg-card'],
  }),
}))
