/*
 * Draws a fixed notice that the network is gone, with advice and a button to refresh. It keeps no
 * state and loads nothing itself: a tap goes straight to `loadData`, and the caller has to take
 * the notice away. Without `loadData` the button is still drawn.
 */
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import offline from '@/resource/kit/state/offline.png'

/**
 * The button's radius of 22 is half its height of 44, which rounds its ends fully; change the two
 * together.
 */
const { Column, PictureBlock, Picture, Title, Advice, Refresh, Label } = makeParts((tokens, isDark) => ({
  Column: view({ alignItems: 'center' }),
  PictureBlock: view({ marginTop: 22 }),
  Picture: image({ width: 160, height: 160 }),
  Title: text({
    marginTop: 32,
    textAlign: 'center',
    fontSize: 17,
    color: isDark ? tokens['common-primary'] : '#333333',
  }),
  Advice: text({ marginTop: 12, textAlign: 'center', fontSize: 13, color: '#999999' }),
  Refresh: touchable({
    width: 128,
    height: 44,
    marginTop: 32,
    marginBottom: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: tokens['tag-gray-bg'],
  }),
  Label: text({ fontSize: 14, fontWeight: '500', color: tokens['common-primary'] }),
}))

/** For callers who name it: stands in the place of what needs the network. `BlockLoader` is the usual one. */
export const NoNetworkView = ({ loadData }: { loadData?: () => void }) => (
  <Column>
    <PictureBlock>
      <Picture source={offline} />
    </PictureBlock>
    <Title>喏～没网了</Title>
    <Advice>请检查网络状态后刷新重试</Advice>
    <Refresh activeOpacity={0.5} onPress={loadData}>
      <Label>点击刷新</Label>
    </Refresh>
  </Column>
)
