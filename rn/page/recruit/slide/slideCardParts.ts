import { Platform } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { setSpText } from '@/components/scale/design750'

/** The frame of a talent's slide, and what stands at its top. */
export const { CardWrapper, CardHeader, CardHeaderText } = makeParts(tokens => ({
  CardWrapper: touchable({
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: tokens['bg-card'],
    ...Platform.select({ android: { flexGrow: 1, marginBottom: 60 } }),
  }),
  CardHeader: view({
    flexDirection: 'row',
    marginTop: 15,
    marginHorizontal: 12,
    borderBottomWidth: 0.5,
    borderBottomColor: tokens['common-border'],
  }),
  CardHeaderText: text({
    marginBottom: 12,
    fontSize: setSpText(24),
    color: tokens['common-secondary'],
  }),
}))
