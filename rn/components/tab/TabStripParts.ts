import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'

/** A strip of tabs whose height goes by the platform. `wide` is how some screens have it. */
export const TabStripParts = makeParts(() => ({
  TabsView: view({ flexDirection: 'row', alignItems: 'flex-start' }),
  ContainerView: view(
    { height: 29, marginBottom: 8, marginHorizontal: -12 },
    { isAndroid: { height: 31 }, wide: { marginBottom: 10 } },
  ),
  TabView: view(
    {
      alignItems: 'center',
      justifyContent: 'flex-start',
      height: 28,
      paddingTop: 3,
      paddingBottom: 0,
      paddingHorizontal: 12,
    },
    { isAndroid: { height: 30 }, wide: { paddingHorizontal: 13 } },
  ),
}))
