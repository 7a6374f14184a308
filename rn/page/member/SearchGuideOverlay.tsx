/*
 * Lays a modal with one or two pictures over the page, provided that there is a first picture and
 * useShownInFront agrees. A tap does not change any state here: it calls onClose, and the parent
 * decides what follows.
 */
import { Modal } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { netImage, text, touchable, view } from '@/components/parts/Part'
import { vwv } from '@/components/scale/design750'
import { STATUS_BAR_HEIGHT } from '@/components/theme/textStyles'
import { useShownInFront } from '@/core/page/useShownInFront'

interface Props {
  /** The addresses of its pictures. */
  pictures: readonly string[]
  /**
   * Called for a tap on the layer and also for the back button on Android, through onRequestClose.
   */
  onClose: () => void
}

/**
 * The modal reaches under the status bar, so Frame adds that bar's height to its own margin.
 * Button is a plain view without a handler: a tap on it is taken by Layer, which wraps everything.
 */
const { Layer, Frame, Search, Tips, Button, Label } = makeParts(() => ({
  Layer: touchable({ flex: 1, alignItems: 'center', backgroundColor: 'rgba(51, 51, 51, 0.8)' }),
  Frame: view({
    marginTop: vwv(86) + STATUS_BAR_HEIGHT,
    width: vwv(726),
    height: vwv(180),
    borderRadius: vwv(16),
    overflow: 'hidden',
    backgroundColor: '#f4f5fa',
  }),
  Search: netImage({ width: '100%', height: '100%' }),
  Tips: netImage({ width: vwv(484), height: vwv(116), marginTop: vwv(4) }),
  Button: view({
    position: 'absolute',
    bottom: vwv(318),
    alignItems: 'center',
    justifyContent: 'center',
    width: vwv(300),
    height: vwv(88),
    borderWidth: vwv(2),
    borderColor: '#fff',
    borderRadius: vwv(44),
    backgroundColor: 'rgba(255, 255, 255, 0.1)',
  }),
  Label: text({ fontSize: vwv(28), fontWeight: '500', color: '#fff' }),
}))

/** Shows a new member how people are searched for. A tap anywhere closes it. */
export function SearchGuideOverlay({ pictures: [search, tips], onClose }: Props) {
  // The first picture decides. An empty list gives undefined and keeps the modal closed, even a
  // second picture cannot open it alone, and entries after the second are ignored.
  const isShown = useShownInFront(Boolean(search))
  return (
    <Modal visible={isShown} transparent statusBarTranslucent animationType="fade" onRequestClose={onClose}>
      <Layer activeOpacity={1} accessibilityLabel="关闭引导" onPress={onClose}>
        <Frame>{search ? <Search source={{ uri: search }} resizeMode="cover" /> : null}</Frame>
        {tips ? <Tips source={{ uri: tips }} resizeMode="contain" /> : null}
        <Button>
          <Label>我知道了</Label>
        </Button>
      </Layer>
    </Modal>
  )
}
