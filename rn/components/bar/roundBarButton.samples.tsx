/*
 * Sets out the buttons of title bars one by one, without a bar around them. Some are components,
 * others plain functions that are called here and return elements. The round ones lie over a
 * gradient, from which their circle stands out.
 */
import { BackButton } from '@/components/bar/BackButton'
import { BarOptions } from '@/components/bar/BarOptions'
import { NAVI_BAR_V6_LEFT_CLOSE_ICON_URL } from '@/components/bar/barPictures'
import { DefaultIcons } from '@/components/bar/DefaultIcons'
import { overPicture } from '@/components/bar/overPicture'
import { RightButton } from '@/components/bar/RightButton'
import {
  getRenderTwoIcons,
  getV6LeftButtonWithIconUrl,
  getV6RightButtonWithIconUrl,
} from '@/components/bar/roundBarButton'
import type { Samples } from '@/components/sample/Samples'
import { getResourceUri } from '@/core/share/getResourceUri'
import info from '@/resource/kit/bar/infoLight.png'

const callback = () => {}

const samples: Samples = {
  name: 'Buttons of title bars',
  alsoCalled: [
    'BackButton',
    'RightButton',
    'getRenderRightText',
    'getV6LeftButtonWithIconUrl',
    'getV6RightButtonWithIconUrl',
    'getRenderTwoIcons',
    'DefaultIcons',
    'NAVI_BAR_V6_LEFT_BACK_ARROW_ICON_URL',
  ],
  inline: true,
  states: {
    返回: <BackButton />,
    文字: <RightButton>全部权益</RightButton>,
    左侧圆钮: overPicture(getV6LeftButtonWithIconUrl()),
    右侧圆钮: overPicture(getV6RightButtonWithIconUrl({ icon: NAVI_BAR_V6_LEFT_CLOSE_ICON_URL, label: '关闭' })),
    两个图标: getRenderTwoIcons({
      // The first call fixes pictures and names; the second passes what a bar hands over as it
      // draws, here an opacity of 1. With no `onPress1` or `onPress2`, taps on these icons do
      // nothing.
      getIcon1: () => DefaultIcons.share,
      label1: '分享',
      getIcon2: () => DefaultIcons.more,
      label2: '更多',
    })(true, 1, callback),
    图标操作: (
      <BarOptions menuOptions={[{ code: 'close', imageUri: getResourceUri({ url: info }), callback, label: '说明' }]} />
    ),
  },
}
export default samples
