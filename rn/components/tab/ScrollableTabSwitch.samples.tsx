/*
 * Shows the switch in a tab view twice: with tabs of its own that carry pictures, and with plain
 * labels at a width of 240.
 */
import type { Samples } from '@/components/sample/Samples'
import { inTabView } from '@/components/tab/inTabView'
import { ScrollableTabSwitch } from '@/components/tab/ScrollableTabSwitch'
import { getResourceUri } from '@/core/share/getResourceUri'
import avatar from '@/resource/kit/people/avatar.png'
import photo from '@/resource/kit/people/photo.png'

/**
 * Two entries for the two pages '0' and '1'. They replace those labels, and a press still goes to
 * the page of the same index.
 */
const identities = [
  { label: '真实身份', icon: getResourceUri({ url: avatar }), listType: 'follow_me' },
  { label: '社区身份', icon: getResourceUri({ url: photo }), listType: 'follow_me_community' },
]

const samples: Samples = {
  name: 'ScrollableTabSwitch',
  states: {
    平常: inTabView(<ScrollableTabSwitch customTabs={identities} />, ['0', '1']),
    没有图标: inTabView(<ScrollableTabSwitch customContainerWidth={240} />),
  },
}
export default samples
