/*
 * Lays the choice of a country over the whole screen: a bar with a close button, the name of the
 * current country and the list of all. The parent decides through `visible` whether it is open;
 * the close button, the system's back request and a choice ask it to close through `onClose`.
 */
import { Modal } from 'react-native'
import { DefaultIcons } from '@/components/bar/DefaultIcons'
import { ImageIcon } from '@/components/bar/ImageIcon'
import { TitleBar } from '@/components/bar/TitleBar'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { px2dpBy393 as px } from '@/components/scale/px2dpBy393'
import { CountryList } from '@/page/content/feed/pages/overseas/CountryList'
import type { Country } from '@/page/content/feed/pages/overseas/overseasRequests'

interface Props {
  visible: boolean
  onClose: () => void
  onSelectCountry: (country: Country['id']) => void
  countrys: readonly Country[]
  curCountry?: Partial<Country>
  saveCountry: (country: Country['id']) => void
}

/**
 * `Frame` paints the background, since the modal itself is transparent.
 */
const { Frame, Current, Label, Name } = makeParts(tokens => ({
  Frame: view({ flex: 1, backgroundColor: tokens['bg-page'] }),
  Current: view({ flexDirection: 'row', marginTop: px(36), marginBottom: px(20), paddingHorizontal: px(16) }),
  Label: text({ fontSize: 14, fontWeight: 'bold', color: tokens['common-secondary'] }),
  Name: text({ flex: 1, fontSize: 14, fontWeight: 'bold', color: tokens['common-primary'] }),
}))

/**
 * Icon and margins together take 20 + 2 × 8 = 36 each way, before scaling.
 */
const closeIcon = { width: px(20), height: px(20), margin: px(8) }

/** All countries, over the whole screen. */
export function CountrySwitchModal({ visible, onClose, onSelectCountry, countrys, curCountry, saveCountry }: Props) {
  // The list calls this after `saveCountry`, so one tap saves, closes and then loads, in that
  // order.
  const select = (country: Country['id']) => {
    // Closing does not depend on the load: the screen goes away even if the posts of the new
    // country fail to come.
    onClose()
    onSelectCountry(country)
  }
  return (
    <Modal
      visible={visible}
      animationType="slide"
      transparent
      hardwareAccelerated
      statusBarTranslucent
      onRequestClose={onClose}
    >
      <Frame>
        <TitleBar
          title="切换国家"
          leftComponent={<ImageIcon source={DefaultIcons.close} iconStyle={closeIcon} label="关闭" onPress={onClose} />}
        />
        <Current>
          <Label>当前国家：</Label>
          <Name numberOfLines={1}>{curCountry?.name}</Name>
        </Current>
        <CountryList countrys={countrys} curCountry={curCountry} saveCountry={saveCountry} onSelect={select} />
      </Frame>
    </Modal>
  )
}
